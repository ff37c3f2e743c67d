import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { IbanPipe } from '#core/ui/iban.pipe';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';

import { NewAccountFacade } from '../../new-account.facade';
import { NewGoldAccountFacade } from '../../new-gold-account.facade';
import { OpeningSummaryComponent } from '../../opening/opening-summary.component';

/** The new current account. */
@Component({
  selector: 'app-new-account-summary-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [IbanPipe, OpeningSummaryComponent, QuiTextViewerFieldModule, TranslatePipe],
  template: `
    <app-opening-summary name="newAccount" fileName="new-account-receipt.pdf" [account]="account" [facade]="facade">
      <qui-text-viewer-field
        labelType="row"
        [label]="'private.newAccount.summaryView.iban' | translate"
        [value]="account?.newAccountIBAN | iban"
      />
    </app-opening-summary>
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
  imports: [OpeningSummaryComponent, QuiTextViewerFieldModule, TranslatePipe],
  template: `
    <app-opening-summary
      name="newGoldAccount"
      fileName="gold-account-receipt.pdf"
      [account]="account"
      [facade]="facade"
      [note]="'private.newGoldAccount.summaryView.note' | translate"
    >
      <qui-text-viewer-field
        labelType="row"
        [label]="'private.newGoldAccount.summaryView.linked_account_number' | translate"
        [value]="account?.linkedAccountNumber"
      />
    </app-opening-summary>
  `,
})
export class GoldAccountSummaryViewComponent {
  protected readonly facade = inject(NewGoldAccountFacade);
  protected readonly account = this.facade.newGoldAccountRequestData.value;
}
