import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { IbanPipe } from '#core/ui/iban.pipe';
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
  protected readonly account = this.facade.newAccountRequestData.value;
}

/** The new gold account. */
@Component({
  selector: 'app-activate-gold-account-summary-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountNumberPipe, OpeningSummaryComponent, TranslatePipe],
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
    />
  `,
})
export class GoldAccountSummaryViewComponent {
  protected readonly facade = inject(NewGoldAccountFacade);
  protected readonly account = this.facade.newGoldAccountRequestData.value;
}
