/*
 * Lets the customer choose the account of a letter, shows what the letter will state and asks for
 * the terms. One component does for several letters: the injected facade gives the text keys, and
 * the states input gives the row that differs. The chosen account lives in the facade's subject,
 * which the account field writes and the rows read. Going on takes an account and then sends Next
 * to the active flow.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Account } from '#api/records/accounts/account';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { TermsPurpose } from '#shared/reference/terms-purpose';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import { LetterFacade } from './letter.facade';

/** The first page of every letter: which account it is about, and what it will say. */
@Component({
  selector: 'app-letter-main',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, DetailRowsComponent, PageComponent, PayingAccountComponent, TranslatePipe],
  template: `
    <app-page
      failedText="private.letters.accountsFailed"
      [heading]="texts + '.title'"
      [lead]="texts + '.subtitle'"
      [load]="accounts"
      [form]="form"
      [canGoOn]="!!facade.subject.account()"
      [nextText]="texts + '.buttons.next'"
      (next)="next()"
    >
      <app-paying-account
        fieldTest="letter-account"
        [model]="facade.subject"
        [label]="texts + '.accountSelect'"
        [placeholder]="texts + '.accountSelectEmpty'"
      />
      <app-detail-rows [rows]="rows()" />
      <app-accept-terms
        aboveAction
        [linkText]="texts + '.learnMore' | translate"
        [model]="form.termsAndConditions"
        [purpose]="purpose"
        [text]="texts + '.termsAndConditions' | translate"
      />
    </app-page>
  `,
})
export class LetterMainComponent {
  private readonly activeFlow = inject(ActiveFlow);
  /**
   * Must be the facade of one particular letter, and stand above the fields that read it.
   */
  protected readonly facade = inject(LetterFacade);

  /** What this letter states besides the IBAN. */
  readonly states = input.required<(account: Account) => DetailRow>();

  /**
   * The name of the flow is the middle part of every text key here except that of the failed load.
   */
  protected readonly texts = `private.${this.facade.name}.mainView`;
  protected readonly form = new TermsAcceptanceFormModel();
  protected readonly purpose = TermsPurpose.TRANSFERS;
  protected readonly accounts = pageLoad(() => this.facade.loadAccounts());
  /**
   * Worked out again when the account changes. As a computed it is first read by the template,
   * when the required states input is already set; reading that input during construction would
   * throw.
   */
  protected readonly rows = computed(() => {
    const account = this.facade.subject.account();
    // Without an account there is nothing to state, so no rows are shown and the page does not let
    // the customer go on.
    if (!account) return [];
    return [
      { id: 'iban', label: `${this.texts}.ibanNumber`, value: accountNumber(account.iban) },
      this.states()(account),
    ];
  });

  constructor() {
    // Begins with the account already selected in the app. The rows can then show before the
    // customer touches the field, and another account may still be chosen.
    this.facade.subject.choose(inject(AccountsFacade).selectedAccount);
  }

  protected next(): void {
    // The event carries no account, as it stays in the subject of the facade.
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
