/*
 * Two result pages, one for a new current account and one for a new gold account, both drawn by
 * OpeningSummaryComponent. Each reads the opening request held by its facade and passes the facade
 * on, from which the summary gets the receipt. They differ in texts, file name and last row, and
 * the gold page adds a note and a button that leads into the gold flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { IbanPipe } from '#core/ui/iban.pipe';
import { privateGoldAccount } from '#features/gold/gold.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { NewAccountFacade } from '../../new-account.facade';
import { NewGoldAccountFacade } from '../../new-gold-account.facade';
import { OpeningSummaryComponent } from '../../opening/opening-summary.component';

/** The new current account. */
@Component({
  selector: 'app-new-account-summary-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [IbanPipe, OpeningSummaryComponent],
  template: `
    <app-opening-summary
      name="newAccount"
      fileName="new-account-receipt.pdf"
      [account]="account"
      [facade]="facade"
      [lastRow]="{ label: 'private.newAccount.summaryView.iban', value: account?.newAccountIBAN | iban }"
    />
  `,
})
export class NewAccountSummaryViewComponent {
  protected readonly facade = inject(NewAccountFacade);
  /**
   * Read once, when the page is created. It is a plain value and not a signal, so the facade must
   * hold the request by then, and a later change does not reach the template. The facade field has
   * to stay above it, since fields are initialised in order.
   */
  protected readonly account = this.facade.newAccountRequestData.value;
}

/** The new gold account. */
@Component({
  selector: 'app-activate-gold-account-summary-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountNumberPipe, OpeningSummaryComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-opening-summary
      name="newGoldAccount"
      fileName="gold-account-receipt.pdf"
      [account]="account"
      [facade]="facade"
      [note]="'private.newGoldAccount.summaryView.note' | translate"
      [lastRow]="{
        label: 'private.newGoldAccount.summaryView.linked_account_number',
        value: account?.linkedAccountNumber | accountNumber,
      }"
    >
      <qui-button
        type="full"
        typeStyle="tertiary"
        data-test="open-gold-account"
        [text]="'private.newGoldAccount.summaryView.open' | translate"
        (execute)="toDashboard()"
      />
    </app-opening-summary>
  `,
})
export class GoldAccountSummaryViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  protected readonly facade = inject(NewGoldAccountFacade);
  /**
   * Taken once, like the account of the page above. The template reads it with ?. because the
   * request may be absent.
   */
  protected readonly account = this.facade.newGoldAccountRequestData.value;

  /** Where the first gram can be bought. */
  protected toDashboard(): void {
    // The name of the flow serves as the name of the event. This is a second way out of the page,
    // beside the Confirm that the shared summary sends.
    this.activeFlow.sendEvent({ name: privateGoldAccount.flowName });
  }
}
