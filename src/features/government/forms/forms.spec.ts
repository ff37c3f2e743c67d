/*
 * Runs the service forms through real components and checks what reaches the facade. open() finds
 * the sector for a key, fakes the facade that the payment or refund step would supply, and returns
 * the live form model with a reader for the latest data handed over. The tests set values straight
 * on the model and then compare that data. The tables at the top hold the expected refund
 * parameters by service key.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import { CustomTypeChoice } from '#api/records/government/payments';
import { BillDetail } from '#api/records/sadad/bills';
import { QuiDateStruct, QuiGregorianDate } from '#kit/dates/values/date';
import { QuiDateFieldModel } from '#kit/forms/models/date-field.models';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { provideTestTexts } from '#kit/testing/test-texts';

import { GovernmentPaymentFacade } from '../payment/government-payment.facade';
import { GovernmentRefundFacade } from '../refund/government-refund.facade';
import { sectorOf } from './catalogue';
import { GovernmentFieldsComponent } from './government-fields.component';
import type { GovernmentFormData, GovernmentFormType } from './government-form-data';

/**
 * Body types reach position 28, so a list needs 29 choices, 0 to 28, to fill the highest one.
 * Codes are '00' to '09' and then '010' onwards; the tests pick from the first ten.
 */
const codes = (count: number) => ({
  customType: {
    choices: Array.from(
      { length: count },
      (_, at) => new CustomTypeChoice({ baseValue: `0${at}`, name: `Code ${at}` }),
    ),
  },
});
const customTypes = Array.from({ length: 18 }, () => codes(29));
const driver = new BillDetail({ nickname: 'Driver', subscription: '2000000014' });
const allKeys = Array.from({ length: 62 }, (_, key) => key);

/**
 * These services claim a refund by their first field, so the id stays empty and this one parameter
 * carries the claim.
 */
const claimedByVehicle = [
  { keys: [26, 27, 28, 29, 30, 31, 32, 44, 45, 49], param: { name: 'VehicleSequenceNumber', value: '123456789' } },
  { keys: [42, 43], param: { name: 'VehicleCustomCardNumber', value: '1234567890' } },
];
/** The parameters that a refund names without a value. Other refunds for a person send none. */
const emptyInRefunds: Partial<Record<number, string[]>> = {
  4: ['VisaDuration'],
  5: ['VisaDuration'],
  13: ['DependentCount'],
  14: ['DependentBirthDate'],
  17: ['EventDate'],
  18: ['EventDate'],
  19: ['EventDate'],
  22: ['LicenseType', 'LicenseDuration'],
  23: ['LicenseType', 'LicenseDuration'],
  24: ['LicenseType'],
  25: ['LicenseType', 'LicenseDuration'],
  58: ['AssociateID', 'FeeDurationEndDate'],
  59: ['FeeDurationEndDate'],
};

/** Shows the form of a service as its step does, and tells what it hands over. */
function open(key: number, type: GovernmentFormType, beneficiaries = [driver]) {
  const handed: GovernmentFormData[] = [];
  const facade = { draft: {}, setGovernmentFormData: (data: GovernmentFormData) => handed.push(data) };
  TestBed.configureTestingModule({
    providers: [
      provideTestTexts(),
      { provide: type === 'PAYMENT' ? GovernmentPaymentFacade : GovernmentRefundFacade, useValue: facade },
    ],
  });
  const fixture = TestBed.createComponent(sectorOf(key, type)!);
  // Inputs go in before the first change detection, because a required input throws when it is
  // read unset.
  for (const [name, value] of Object.entries({ billerServiceKey: key, type, beneficiaries, customTypes })) {
    fixture.componentRef.setInput(name, value);
  }
  fixture.detectChanges();
  // The fields component sits below the sector and the service's form, so it is found by its
  // element name.
  const fields = fixture.debugElement.query(({ name }) => name === 'app-government-fields');
  return { form: (fields.componentInstance as GovernmentFieldsComponent).form(), last: () => handed.at(-1)! };
}

describe('the forms of government services', () => {
  it('cover 52 services, and all but one can be claimed back', () => {
    expect(allKeys.filter((key) => !sectorOf(key, 'PAYMENT'))).toEqual([0, 33, 34, 46, 47, 50, 51, 55, 56, 61]);
    expect(sectorOf(60, 'REFUND')).toBeUndefined();
  });

  // Service 1 has no fields of its own: its params are null, and the optional chaining turns that
  // into undefined.
  it.each([
    [1, 'PAYMENT', undefined],
    [9, 'PAYMENT', ['EmployerId', 'IqamaDurationYrs', 'JobCategory']],
    [37, 'PAYMENT', ['PassportType', 'ValidityDuration']],
    [42, 'PAYMENT', ['VehicleCustomCardNumber', 'NewRegistrationType', 'BodyType']],
    [58, 'PAYMENT', ['AssociateID', 'FeeDurationEndDate']],
  ] as const)('service %i as a %s starts invalid, with the parameters %j', (key, type, names) => {
    const { last } = open(key, type);
    expect([last().valid, last().params?.map(({ name }) => name)]).toEqual([false, names]);
  });

  it('takes a typed id from a customer without beneficiaries, and nobody from their empty list', () => {
    const { form, last } = open(26, 'PAYMENT', []);
    form.controls[0].model.value = '123456789';
    // The id is typed after the choice, since a change of choice resets the typed field.
    form.choice.value = 'UNREGISTERED';
    form.typed.value = '1000000016';
    expect(last()).toEqual({
      id: '1000000016',
      valid: true,
      params: [{ name: 'VehicleSequenceNumber', value: '123456789' }],
    });

    form.choice.value = 'REGISTERED';
    expect(last()).toMatchObject({ id: '', valid: false });
    // Coming back does not restore the id typed earlier.
    form.choice.value = 'UNREGISTERED';
    expect(last()).toMatchObject({ id: '', valid: false });
  });

  it('sends a day that was chosen in the Gregorian calendar as a Hijri one', () => {
    const { form, last } = open(17, 'PAYMENT');
    const date = form.controls[0].model as QuiDateFieldModel;
    date.calendarType = 'gregorian';
    // The month counts from zero: 11 is December, and 28 December 2026 is 19 Rajab 1448.
    date.value = new QuiGregorianDate(null, new QuiDateStruct(2026, 11, 28));
    expect(last().params).toEqual([{ name: 'EventDate', value: '1448-07-19' }]);
  });

  it.each(allKeys.filter((key) => sectorOf(key, 'REFUND')))('claims the fee of service %i by one number', (key) => {
    const { form, last } = open(key, 'REFUND');
    const vehicle = claimedByVehicle.find(({ keys }) => keys.includes(key));
    expect(last().valid).toBe(false);

    // Service 1 offers no choice of kind, so the beneficiary is picked by hand; elsewhere choosing
    // REGISTERED is enough, as the first beneficiary is preset.
    if (vehicle) form.controls[0].model.value = vehicle.param.value;
    else if (key === 1) form.registered.value = driver.subscription;
    else form.choice.value = 'REGISTERED';

    const empty = emptyInRefunds[key]?.map((name) => ({ name, value: null })) ?? null;
    const expected = vehicle ? { id: '', params: [vehicle.param] } : { id: driver.subscription, params: empty };
    expect(last()).toMatchObject({ ...expected, valid: true });
  });

  // Counts follow the position table: '07' allows 9 to 28, which is 20, '08' skips only position 4
  // of the 29, and '04' has no entry.
  it.each([
    ['01', 1],
    ['07', 20],
    ['08', 28],
    ['04', 0],
  ])('registration type %s offers %i body types, and drops the one chosen before', async (code, count) => {
    const { form, last } = open(44, 'PAYMENT');
    const [vehicle, registration, body] = form.controls.map(({ model }) => model);
    form.choice.value = 'REGISTERED';
    vehicle.value = '123456789';
    registration.value = '02';
    body.value = '04';
    expect(last().valid).toBe(true);

    // Body type '04' was valid under '02', which allows positions 4 to 8; the change clears it,
    // and a list without a pick makes the form invalid.
    registration.value = code;
    expect(last().valid).toBe(false);
    expect(await firstValueFrom((body as QuiDropdownFieldModel).data$)).toHaveLength(count);
  });
});
