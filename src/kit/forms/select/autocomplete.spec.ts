/*
 * Tests the filter pipe by itself first, then the field and its list rendered side by side on one
 * shared model. The model is the only link between the two components: a tap in the list changes
 * it and the field shows the result. The host component writes what it hears from their outputs
 * into `told`, so a test can check both the content and the number of events. After each change
 * that has to show in the DOM, the tests wait for `whenStable`.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { ChangeDetectionStrategy, Component, Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { provideTestTexts } from '#kit/testing/test-texts';

import { QuiAutocompleteFieldModel, QuiSearchBy } from '../models/select-field.models';
import { QuiAutocompleteSelectFieldComponent } from './autocomplete-field.component';
import { QuiAutocompleteFilterPipe } from './autocomplete-filter.pipe';
import { QuiAutocompleteSelectFieldSelectorComponent } from './autocomplete-selector.component';
import { groupOptions } from './option-groups';

interface Country {
  name?: string;
  value: string;
  region: string;
}

const [saudiArabia, oman, jordan, nameless]: Country[] = [
  { name: 'Saudi Arabia', value: 'SA', region: 'Gulf' },
  { name: 'Oman', value: 'OM', region: 'Gulf' },
  { name: 'Jordan', value: 'JO', region: 'Levant' },
  { value: 'XX', region: 'Gulf' },
];
/**
 * Jordan stands before Oman here, unlike above, so a search for "an" must give Jordan first to
 * prove that the list's order is kept. The nameless entry checks that an option without the
 * searched property is passed over without an error.
 */
const countries = [saudiArabia, jordan, oman, nameless];

describe('autocompleteFilter', () => {
  const filter = new QuiAutocompleteFilterPipe();
  // Compares exactly, so "OM" finds Oman and "om" finds nothing: a function receives the text
  // unchanged.
  const byCode: QuiSearchBy<Country> = (items, text) => items.filter(({ value }) => value === text);

  it.each<[string, string | undefined, QuiSearchBy<Country>, Country[]]>([
    ['capital letters or small ones', 'SA', 'name', [saudiArabia]],
    ['any part of the name, in the order of the list', 'an', 'name', [jordan, oman]],
    ['nothing', '', 'name', countries],
    ['a text that a function compares as it was typed', 'OM', byCode, [oman]],
    ['the same text in small letters', 'om', byCode, []],
  ])('finds by %s', (_case, text, searchBy, found) => {
    expect(filter.transform(countries, text, searchBy)).toEqual(found);
  });

  it('keeps the labels of groups, whatever gives them, and drops groups without a match', () => {
    const groups = groupOptions(countries, ({ region }) => `In the ${region}`);
    // Saudi Arabia, Oman and the nameless entry share the Gulf; Jordan is alone in the Levant. The
    // search for "oman" then leaves one item in the first group and drops the second.
    expect(groups.map(({ items }) => items.length)).toEqual([3, 1]);
    expect(filter.transform(groups, 'oman', 'name', true)).toEqual([{ label: 'In the Gulf', items: [oman] }]);
    expect(filter.transform(undefined, 'oman', 'name')).toEqual([]);
  });
});

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiAutocompleteSelectFieldComponent, QuiAutocompleteSelectFieldSelectorComponent],
  template: `
    <qui-autocomplete-select-field [model]="model" (clicked)="told.push('clicked')">
      <ng-template #quiAutocompleteSelectedItem let-item>{{ item.name }}</ng-template>
    </qui-autocomplete-select-field>
    <qui-autocomplete-select-field-selector
      [model]="model"
      (selected)="told.push(model.value)"
      (searched)="told.push($event)"
    >
      <ng-template #quiAutocompleteItem let-item let-isSelected="isSelected">
        {{ item.name }}{{ isSelected ? '!' : '' }}
      </ng-template>
      <ng-template #quiNoMatchTemplate>No country</ng-template>
    </qui-autocomplete-select-field-selector>
  `,
})
class CountryComponent {
  /**
   * Gets "clicked" from the field, and from the list the model's value on a choice and the text on
   * a search.
   */
  readonly told: unknown[] = [];
  readonly model = new QuiAutocompleteFieldModel<Country, string>({
    label: 'Country',
    data: countries,
    searchBy: 'name',
    emptyText: 'Choose',
  });
}

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiAutocompleteSelectFieldComponent],
  template: `<qui-autocomplete-select-field [model]="model" />`,
})
class BareFieldComponent {
  /**
   * No template for the chosen option is given in this host, which is what makes
   * `ngAfterContentInit` throw.
   */
  readonly model = new QuiAutocompleteFieldModel();
}

describe('an autocomplete field and its list', () => {
  // An error thrown while the component is created or first rendered rejects this promise; the
  // last test relies on that.
  const create = async <T>(component: Type<T>) => {
    TestBed.configureTestingModule({ providers: [provideTestTexts(), provideHttpClientTesting()] });
    const fixture = TestBed.createComponent(component);
    await fixture.whenStable();
    const host: HTMLElement = fixture.nativeElement;
    return { fixture, page: fixture.componentInstance, find: (selector: string) => host.querySelector(selector)! };
  };

  it('holds the value of a tapped option before anybody hears of it', async () => {
    const { page, fixture, find } = await create(CountryComponent);
    (find('[role=option]:nth-of-type(2)') as HTMLElement).click();
    await fixture.whenStable();
    // The handler of `selected` records `model.value`, not the option it is given. "JO" in `told`
    // therefore shows that `itemClick` writes the model before it emits; in the reverse order the
    // old value would be there.
    expect([page.told, find('button').textContent?.trim()]).toEqual([['JO'], 'Jordan']);
    expect(find('[aria-selected=true]').textContent?.trim()).toBe('Jordan!');
    // A value set by code has to reach the field too, with no tap in the list.
    page.model.value = 'OM';
    await fixture.whenStable();
    expect(find('button').textContent?.trim()).toBe('Oman');
  });

  it('says what a search without a match means', async () => {
    const { page, fixture, find } = await create(CountryComponent);
    const search = find('input') as HTMLInputElement;
    search.value = 'zz';
    // Setting `value` from code fires no event, so the listener has to be woken by hand.
    search.dispatchEvent(new Event('input'));
    await fixture.whenStable();
    expect([page.told, find('qui-autocomplete-select-field-selector').textContent?.trim()]).toEqual([
      ['zz'],
      'No country',
    ]);
  });

  // The field listens on its host, where clicks from all its parts bubble up. A click on a label
  // linked to a control makes the browser send that control a click of its own, so the count
  // matters as much as the event. Once the model is disabled, `told` must not grow.
  it.each(['label', 'button', '.qui-form-field__main'])('tells of a tap on its %s once', async (part) => {
    const { page, fixture, find } = await create(CountryComponent);
    (find(part) as HTMLElement).click();
    expect(page.told).toEqual(['clicked']);
    page.model.disabled = true;
    await fixture.whenStable();
    (find(part) as HTMLElement).click();
    expect(page.told).toEqual(['clicked']);
  });

  it('needs to know how to show an option', async () => {
    await expect(create(BareFieldComponent)).rejects.toThrow('Content quiAutocompleteSelectedItem is mandatory');
  });
});
