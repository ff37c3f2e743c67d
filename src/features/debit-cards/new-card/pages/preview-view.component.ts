import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { CardFaceComponent } from '#shared/cards/card-face.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import { NewCardFacade } from '../new-card.facade';
import { holdsAtLeast, LEAST_BALANCE_FOR_PREPAID, prepaidFeeRows } from '../order-fees';
import { newCardTexts } from '../order-texts';

/** The card to be, and what it costs. */
@Component({
  selector: 'app-new-debit-card-preview-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, DetailRowsComponent, MissingContentComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      lead="private.newDebitCard.preview.subtitle"
      [nextText]="hasFunds ? 'private.newDebitCard.common.buttons.configureCard' : undefined"
      [heading]="
        draft.isPrepaidCard ? 'private.newDebitCard.preview.prepaidTitle' : 'private.newDebitCard.preview.debitTitle'
      "
      [canGoOn]="!!draft.account"
      (next)="send('next')"
    >
      <app-card-face [picture]="draft.pathImageCard" [name]="names.value()?.at(0)?.value" />
      @if (!hasFunds) {
        <app-missing-content
          icon="wallet"
          heading="private.newDebitCard.insufficientFunds.title"
          text="private.newDebitCard.insufficientFunds.prepaidSubtitle"
        />
      } @else if (draft.account) {
        @if (draft.isPrepaidCard) {
          <h2>{{ 'private.newDebitCard.preview.chargesDescription' | translate }}</h2>
          <app-detail-rows [rows]="feeRows" />
        }
        <app-detail-rows [rows]="rows" />
      } @else {
        <app-missing-content heading="private.newDebitCard.preview.noAccount" />
      }
    </app-page>
  `,
})
export class NewDebitCardPreviewViewComponent {
  private readonly facade = inject(NewCardFacade);

  protected readonly send = eventSender();
  protected readonly draft = this.facade.draft;
  protected readonly names = pageLoad(() => this.facade.loadUserNameOptions());
  protected readonly hasFunds =
    !this.draft.isPrepaidCard || !this.draft.account || holdsAtLeast(this.draft.account, LEAST_BALANCE_FOR_PREPAID);
  protected readonly rows: DetailRow[] = [
    { label: 'private.newDebitCard.preview.accountNo', value: accountNumber(this.draft.account?.number) },
  ];
  protected readonly feeRows = prepaidFeeRows({
    ...newCardTexts.fees,
    card: 'private.newDebitCard.preview.cardsFee',
    vat: 'private.newDebitCard.preview.vat',
  });
}
