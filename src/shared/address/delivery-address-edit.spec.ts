/*
 * Drives the edit view through its rendered sheets, with the real form and facade. The flow is a
 * plain object that records the names of events, and `HttpTestingController` answers the requests.
 * `open` sets this up and returns the tools to type, press and answer. A press acts on the sheet
 * in front, so the first one saves and the second confirms.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { ActiveFlow } from '#core/flows/active-flow';
import { provideConnection } from '#core/http/provide-connection';
import { provideTestTexts } from '#kit/testing/test-texts';

import { DeliveryAddressFacade } from './delivery-address.facade';
import { DeliveryAddressEditViewComponent } from './delivery-address-edit-view.component';

/**
 * The form has no fields for latitude and longitude, so they show whether an edit keeps the rest
 * of the address.
 */
const stored = {
  buildingNumber: '7421',
  city: 'Riyadh',
  latitude: 24.71,
  longitude: 46.67,
  neighborhood: '',
  postalCode: '12244',
  streetName: 'King Fahd Road',
};
const resource = '/api/private/v1/users/delivery_address';

async function open(isPermanentAddress?: boolean, current?: object) {
  const events: string[] = [];
  const activeFlow = {
    // Answers the same for whatever key is asked.
    getData: () => isPermanentAddress,
    sendEvent: ({ name }: { name: string }) => events.push(name),
  };
  TestBed.configureTestingModule({
    providers: [
      provideConnection(),
      provideHttpClientTesting(),
      provideTestTexts(),
      { provide: ActiveFlow, useValue: activeFlow },
    ],
  });
  const facade = TestBed.inject(DeliveryAddressFacade);
  const bank = TestBed.inject(HttpTestingController);
  // Set before the component is created, so that `findDeliveryAddress` finds it and asks the bank
  // for nothing; only without it is there a request to answer below.
  if (current) facade.currentDeliveryAddress = new DeliveryAddress(current);
  const fixture = TestBed.createComponent(DeliveryAddressEditViewComponent);
  await fixture.whenStable();
  if (!current) bank.expectOne(resource).flush(stored);
  await fixture.whenStable();
  // Looked up anew at each use, since the sheets take turns; one that is on its way out is passed
  // over.
  const sheet = () => document.querySelector('.qui-hub:not(.qui-leaving *)')!;
  // `place` counts the inputs from 0 in the order of `shownFields`: 1 is the building number, 4
  // the city. Setting `value` from a script fires no event, so the form learns of it only through
  // the one sent here.
  const type = async (place: number, text: string) => {
    const input = sheet().querySelectorAll('input')[place];
    input.value = text;
    input.dispatchEvent(new Event('input'));
    await fixture.whenStable();
  };
  const button = () => sheet().querySelector<HTMLButtonElement>('qui-button button')!;
  const press = async () => {
    await fixture.whenStable();
    button().click();
    await fixture.whenStable();
  };
  return { bank, button, events, facade, press, type };
}

it.each([
  ['an address of two letters more', [0, 'Olaya St'], true],
  ['no street', [0, ''], false],
  ['no neighbourhood', [2, ''], true],
  ['a postal code of four digits', [3, '1234'], false],
  ['a town with markup', [4, '<b>'], false],
] as const)('%s: can it be saved?', async (_case, [place, text], isValid) => {
  const { button, type } = await open();
  await type(place, text);
  // A button counts as disabled by either the native property or the ARIA attribute.
  expect(!button().disabled && button().getAttribute('aria-disabled') !== 'true').toBe(isValid);
});

it('keeps an edited address for the application under way, with its place on the map', async () => {
  const { bank, events, facade, press, type } = await open(undefined, { ...stored, streetName: 'Edited before' });
  await type(1, '9');
  await press();
  await press();
  expect(events).toEqual(['confirm']);
  // The street comes from the current address, the number from the form, and the coordinates have
  // come through unedited.
  expect(facade.currentDeliveryAddress?.json()).toEqual({
    ...stored,
    streetName: 'Edited before',
    buildingNumber: '9',
  });
  bank.expectNone(resource);
});

it('tells when the bank has not taken the address, and lets the customer try again', async () => {
  const { bank, events, facade, press } = await open(true);
  // The failure is expected, so the handler is silenced as well as watched.
  const told = vi.spyOn(TestBed.inject(ErrorHandler), 'handleError').mockImplementation(() => undefined);
  await press();
  await press();
  bank.expectOne({ method: 'PUT', url: resource }).flush({}, { status: 500, statusText: 'Broken' });
  // Waits, since the report need not come in the same turn as the answer.
  await vi.waitFor(() => expect(told).toHaveBeenCalledOnce());
  expect([events, facade.currentDeliveryAddress]).toEqual([[], undefined]);
  // The confirm sheet is still open with the same values, so a single press sends the request
  // again.
  await press();
  bank.expectOne({ method: 'PUT', url: resource }).flush({});
  expect([events, facade.currentDeliveryAddress?.city]).toEqual([['confirm'], 'Riyadh']);
});
