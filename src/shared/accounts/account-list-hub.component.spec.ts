/*
 * Walks through the account field in one go: open the sheet, choose, confirm, choose again, leave.
 * A subject stands in for the facade's list, so the test decides when accounts arrive. The steps
 * build on one another: the later ones need Salary to be confirmed first.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { BehaviorSubject } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { provideTestTexts } from '#kit/testing/test-texts';

import { AccountListHubComponent } from './account-list-hub.component';
import { AccountsFacade } from './accounts.facade';

const account = (id: number, nickName: string) => new Account({ id, nickName, number: 'SA0123456789012' });

describe('the account field', () => {
  const [salary, savings] = [account(1, 'Salary'), account(2, 'Savings')];

  it('debits the account that it shows: a choice counts with "Done" only', async () => {
    // Undefined stands for a list that hasn't come yet.
    const found = new BehaviorSubject<Account[] | undefined>(undefined);
    TestBed.configureTestingModule({
      providers: [
        provideTestTexts(),
        provideHttpClientTesting(),
        { provide: AccountsFacade, useValue: { getAccountsFound: () => ({ current$: found }) } },
      ],
    });
    const fixture = TestBed.createComponent(AccountListHubComponent);
    const model = new QuiDropdownFieldModel<Account, Account>();
    fixture.componentRef.setInput('model', model);
    await fixture.whenStable();
    const field: HTMLElement = fixture.nativeElement;
    // Looks in the whole document, not in the field, and skips a sheet inside an element that is
    // leaving, which may still be in the page after a close.
    const sheet = () => document.querySelector<HTMLElement>('.qui-hub:not(.qui-leaving *)')!;
    const marked = () => sheet().querySelector('[aria-pressed=true]')?.textContent ?? '';
    const tap = async (element: Element | null | undefined) => {
      (element as HTMLElement).click();
      await fixture.whenStable();
    };
    const tapText = (text: string) =>
      tap([...sheet().querySelectorAll('[role=button]')].find(({ textContent }) => textContent?.includes(text)));

    await tap(field.querySelector('qui-dropdown-field'));
    expect(sheet().textContent).toContain('components.cardListHub.empty');
    // The sheet is open already, so its list has to fill in place.
    found.next([salary, savings]);
    await fixture.whenStable();
    await tapText('Salary');
    // The tap has moved the mark, but the model waits for done().
    expect(model.value).toBeUndefined();
    await tapText('common.buttons.done');
    expect([model.value, field.textContent]).toEqual([salary, expect.stringContaining('SA0123 *** *** 9012')]);

    await tap(field.querySelector('.field'));
    await tapText('Savings');
    // Escape leaves without done(), so the model still holds Salary.
    document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
    await fixture.whenStable();
    expect([model.value, field.textContent]).toEqual([salary, expect.stringContaining('Salary')]);
    // Opening copies the model's value into the mark again, which drops Savings.
    await tap(field.querySelector('.field'));
    expect(marked()).toContain('Salary');
  });
});
