/*
 * Presents the newly opened account and lets the customer go on to it or to a debit card. Name,
 * account number and IBAN come from what the login and the activation left in their facades, while
 * the full account is looked up in a fresh list. That looked-up account supplies the id for the
 * PDF and becomes the selected account on leaving.
 */
import { afterNextRender, ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { privateAccounts } from '#features/accounts/accounts.flow-names';
import { privateNewDebitCard } from '#features/debit-cards/debit-cards.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { sharedFile } from '#shared/files/shared-file';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageLoad } from '#shared/page/page-load';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { QuestionComponent } from '#shared/results/question.component';
import { LoginFacade } from '#shared/session/login.facade';

import { ActivateAccountFacade } from '../../activate-account.facade';
import { accountRows } from '../../questions/pages/account-rows';
import { QUESTION_TEXTS } from '../../questions/question-texts';

/** The new account, and what can be done with it now. */
@Component({
  selector: 'app-activate-account-summary-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, LoadingComponent, QuestionComponent, QuiButtonModule, TranslatePipe],
  templateUrl: './summary.component.html',
})
export class ActivateAccountSummaryViewComponent {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly activeFlow = inject(ActiveFlow);
  private readonly created = inject(ActivateAccountFacade).depositAccountInfo;
  private readonly mailNotice = viewChild.required(QuestionComponent);

  protected readonly cardFlow = privateNewDebitCard.flowName;
  protected readonly accountFlow = privateAccounts.flowName;
  protected readonly rows = accountRows(
    inject(QUESTION_TEXTS),
    inject(LoginFacade).userDataResponse.value?.fullName,
    this.created?.accountId,
    this.created?.iban,
  );
  /**
   * The activation result and the account list are matched by IBAN. Without a match the value is
   * undefined, and `leaveFor` then keeps the earlier selection.
   */
  protected readonly account = pageLoad(() =>
    this.accountsFacade.getAccounts().pipe(map((accounts) => accounts.find(({ iban }) => iban === this.created?.iban))),
  );
  /**
   * The id is read inside the function and not when the field is set up, because the account has
   * not been loaded by then.
   */
  protected readonly receipt = sharedFile(
    () => this.accountsFacade.getAccountPdf(this.account.value()?.id as number),
    'activedAccount.pdf',
  );

  constructor() {
    // A required view child cannot be read in the constructor, as the view does not exist yet, so
    // opening the notice waits for the first render. A missing `emailSent` counts as not sent.
    afterNextRender(() => {
      if (!this.created?.emailSent) this.mailNotice().open();
    });
  }

  protected leaveFor(name: string): void {
    const account = this.account.value();
    // The selection is made before the event is sent, so that the flow opened by it finds the new
    // account. Without a loaded account the event still goes out.
    if (account) this.accountsFacade.selectedAccount = account;
    this.activeFlow.sendEvent({ name });
  }
}
