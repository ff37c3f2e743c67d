/*
 * Drives the selector through the page as a customer would: opens the sheet, leaves it by its
 * header button, then opens a searchable one, searches and picks an option. The sheet is looked up
 * in the whole document, as it need not lie within the component's own element.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { provideTestTexts } from '#kit/testing/test-texts';

import { SelectorHubComponent } from './selector-hub.component';

it('takes the tapped option and closes; "Done" changes nothing; only a searchable list has a search icon', async () => {
  TestBed.configureTestingModule({ providers: [provideTestTexts(), provideHttpClientTesting()] });
  const fixture = TestBed.createComponent(SelectorHubComponent<{ text: string; value: string }, string>);
  const data = ['Oman', 'Jordan'].map((text) => ({ text, value: text.slice(0, 2) }));
  // Passes over a sheet inside a leaving element, so null means closed even if its markup is still
  // there.
  const sheet = () => document.querySelector<HTMLElement>('.qui-hub:not(.qui-leaving *)');
  // Each call sets a new model, so nothing chosen or typed earlier carries over. Without
  // `searchBy` the list cannot be searched.
  const open = async (searchBy = '') => {
    const model = new QuiAutocompleteFieldModel({ data, searchBy });
    fixture.componentRef.setInput('model', model);
    await fixture.whenStable();
    fixture.nativeElement.querySelector('qui-autocomplete-select-field').click();
    await fixture.whenStable();
    return model;
  };

  const model = await open();
  expect(sheet()!.querySelector('qui-icon')).toBeNull();
  sheet()!.querySelector<HTMLElement>('.qui-hub-generic-header [role=button]')!.click();
  expect([sheet(), model.value]).toEqual([null, undefined]);

  const searchable = await open('text');
  sheet()!.querySelector<HTMLElement>('qui-icon')!.click();
  await fixture.whenStable();
  const search = sheet()!.querySelector('input')!;
  expect(document.activeElement).toBe(search);
  search.value = 'jor';
  // Setting `value` from code fires no event, so the field would not notice the text without this.
  search.dispatchEvent(new Event('input'));
  await fixture.whenStable();
  sheet()!.querySelector<HTMLElement>('[role=option]')!.click();
  // "jor" leaves Jordan as the first option despite its small letter, and the model takes the
  // option's value "Jo", not its text.
  expect([sheet(), searchable.value]).toEqual([null, 'Jo']);
});
