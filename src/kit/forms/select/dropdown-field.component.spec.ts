/*
 * Drives the dropdown field as a customer would, by taps, typing and keys, and checks the model,
 * the text on the button and the open list. `create` renders a field on the desktop platform with
 * a model of its own, and the `open` it returns must be awaited before the options are read. The
 * list is looked up in the whole document rather than inside the field's element. Tests that
 * expect an event subscribe before they act, so that `heard` or `searches` holds just what the
 * action caused.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { BehaviorSubject } from 'rxjs';

import { QuiPlatformService } from '#kit/services/platform.service';
import { provideTestTexts } from '#kit/testing/test-texts';

import { QuiValidators } from '../models/qui-validators';
import { QuiDropdownFieldModel, QuiDropdownFieldModelParams } from '../models/select-field.models';
import { QuiDropdownFieldComponent } from './dropdown-field.component';

interface Branch {
  text: string;
  value: unknown;
  region?: string;
}

/**
 * The number 2 and the text "2" are both here on purpose, to show that the dropdown keeps them
 * apart. The two branches of Riyadh are not neighbours, so grouping has to move one of them.
 */
const branches: Branch[] = [
  { text: 'Olaya', value: 1, region: 'Riyadh' },
  { text: 'Corniche', value: 2, region: 'Jeddah' },
  { text: 'Malaz', value: '2', region: 'Riyadh' },
];

// The field fetches its list when it is first opened; here it is there before the clock of a test runs.
beforeAll(() => import('./dropdown-list.component'), 60_000);

describe('qui-dropdown-field', () => {
  const options = () => [...document.querySelectorAll<HTMLElement>('[role=option]')];
  const texts = () => options().map((option) => option.textContent?.trim());
  // An assertion rather than a boolean, so it can be handed to `vi.waitFor`, which repeats it
  // until it passes.
  const isClosed = () => expect(document.querySelector('[role=listbox]')).toBeNull();

  async function create(params: QuiDropdownFieldModelParams<Branch, unknown> = { data: branches }) {
    TestBed.configureTestingModule({ providers: [provideTestTexts(), provideHttpClientTesting()] });
    // Set before the component is created, so that the field finds the platform settled from the
    // start.
    TestBed.inject(QuiPlatformService).setPlatformType('desktop');
    const model = new QuiDropdownFieldModel<Branch, unknown>(params);
    const fixture = TestBed.createComponent(QuiDropdownFieldComponent<Branch, unknown>);
    fixture.componentRef.setInput('model', model);
    await fixture.whenStable();
    const host: HTMLElement = fixture.nativeElement;
    const box = host.querySelector('button') as HTMLButtonElement;
    const open = async () => {
      box.click();
      // The list appears some time after the click, so it is polled for up to 4 seconds;
      // `whenStable` then lets its options render.
      await vi.waitFor(() => expect(document.querySelector('[role=listbox]')).not.toBeNull(), 4000);
      await fixture.whenStable();
    };
    return { model, fixture, box, open };
  }

  beforeEach(() => vi.spyOn(console, 'info').mockReturnValue());

  it('takes the tapped option, tells of it once and closes', async () => {
    const { model, box, open, fixture } = await create();
    const heard: unknown[] = [];
    model.valueChange$.subscribe((value) => heard.push(value));
    await open();
    options()[1].click();
    await fixture.whenStable();
    expect([heard, box.textContent?.trim()]).toEqual([[2], 'Corniche']);
    await vi.waitFor(isClosed);
    await open();
    // The text "2" of the third branch is another value than the number.
    expect(options().map((option) => option.getAttribute('aria-selected'))).toEqual(['false', 'true', 'false']);
  });

  it('shows the choice as soon as its options are there, also when only the content is the same', async () => {
    const data = new BehaviorSubject<Branch[]>([]);
    // The default is another object than the option's value below, though both hold the id 7. The
    // match must go by content, and until the option arrives the empty text stands.
    const { box, fixture } = await create({ data, defaultValue: { id: 7 }, emptyText: 'Select one' });
    expect(box.textContent?.trim()).toBe('Select one');
    data.next([{ text: 'Savings', value: { id: 7 } }]);
    await fixture.whenStable();
    expect(box.textContent?.trim()).toBe('Savings');
  });

  it('stays closed when there is nothing to choose or it is disabled', async () => {
    const { box, model, fixture } = await create({ data: [] });
    box.click();
    // From here on there are options, so only `disabled` can keep the list closed at the second
    // tap.
    model.setData(branches);
    model.disabled = true;
    await fixture.whenStable();
    (fixture.nativeElement as HTMLElement).click();
    // That nothing opens cannot be polled for: `isClosed` would pass at once. The pause gives a
    // wrongly opened list time to show up.
    await new Promise((resolve) => setTimeout(resolve, 50));
    isClosed();
  });

  it('leaves a long press without effect', async () => {
    const { model, open } = await create();
    await open();
    // Without `cancelable`, `preventDefault` has no effect and `defaultPrevented` would stay
    // false.
    const press = new MouseEvent('contextmenu', { bubbles: true, cancelable: true });
    options()[0].dispatchEvent(press);
    expect([press.defaultPrevented, model.value]).toEqual([true, undefined]);
  });

  it('searches in the texts and keeps the groups', async () => {
    const { model, open, fixture } = await create({
      data: branches,
      searchable: true,
      nullable: true,
      groupGetter: (branch) => branch.region ?? '',
    });
    const searches: string[] = [];
    model.searchBy$.subscribe((text) => searches.push(text));
    await open();
    // `nullable` puts "None" on top. Malaz moves up to Olaya because both are in Riyadh, and
    // Corniche of Jeddah comes last.
    expect(texts()).toEqual(['None', 'Olaya', 'Malaz', 'Corniche']);
    const search = document.querySelector('input[type=search]') as HTMLInputElement;
    search.value = 'LA';
    search.dispatchEvent(new Event('input'));
    await fixture.whenStable();
    // "LA" is found in "Olaya" and "Malaz" whatever the case. "None" goes during a search, and the
    // text is reported once.
    expect([texts(), searches]).toEqual([['Olaya', 'Malaz'], ['LA']]);
    expect(document.querySelector('[role=group]')?.getAttribute('aria-label')).toBe('Riyadh');
  });

  it('takes the choice back where that is allowed', async () => {
    const { model, open } = await create({ data: branches, defaultValue: 1, nullable: true });
    await open();
    // The first option is "None", which `nullable` adds; Olaya, the chosen branch, comes second.
    options()[0].click();
    expect(model.getIsEmpty()).toBe(true);
  });

  it('chooses with the keyboard', async () => {
    const { model, open } = await create({ data: branches, defaultValue: 2 });
    await open();
    const list = document.querySelector('[role=listbox]') as HTMLElement;
    const press = (key: string, keyCode: number) =>
      list.dispatchEvent(new KeyboardEvent('keydown', { key, keyCode, bubbles: true }));
    press('ArrowDown', 40);
    press('ArrowDown', 40);
    press('Enter', 13);
    // The keys start from the chosen branch, Corniche at index 1. The first arrow goes to Malaz at
    // index 2, the second wraps round to Olaya at index 0, and Enter takes its value, 1.
    expect(model.value).toBe(1);
  });

  it('tells its errors when the customer leaves it, not when its list opens', async () => {
    const { model, box, open } = await create({ data: branches, validators: [QuiValidators.required] });
    await open();
    box.dispatchEvent(new Event('blur'));
    // Opening the list takes the focus from the button, so a blur at this point does not count as
    // leaving. After Escape the same event does, and the errors may show.
    expect(model.getShowErrorsInView()).toBe(false);
    document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
    box.dispatchEvent(new Event('blur'));
    expect(model.getShowErrorsInView()).toBe(true);
  });
});
