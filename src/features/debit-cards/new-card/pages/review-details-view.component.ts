import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map, type Observable, of } from 'rxjs';

import { FlowEvents } from '#core/flows/flow-events';
import { accountRow } from '#shared/accounts/account-row';
import { deliveryRow, orderRefusal, termsPurposeOf } from '#shared/cards/order/card-order';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { termsSheet } from '#shared/reference/terms-sheet';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { NewCardFacade } from '../new-card.facade';
import { debitFeeRows, prepaidFeeRows } from '../order-fees';
import { PAGE_TEXTS } from '../page-texts';

/** The whole order with its fees. A debit card is ordered only once these are known. */
@Component({
  selector: 'app-new-debit-card-review-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      [heading]="texts.reviewTitle"
      [lead]="texts.reviewLead"
      failedText="private.newDebitCard.reviewDetails.failed"
      nextText="private.cards.order"
      [load]="fees"
      [form]="form"
      (next)="order.run()"
    >
      <app-review-facts [rows]="rows()" />
      <app-accept-terms
        aboveAction
        [sheet]="termsSheet"
        [model]="form.termsAndConditions"
        [text]="texts.acceptTerms | translate"
        [linkText]="texts.readTerms | translate"
        [purpose]="purpose"
      />
    </app-page>
  `,
})
export class NewDebitCardReviewDetailsViewComponent {
  private readonly facade = inject(NewCardFacade);
  private readonly draft = this.facade.draft;

  /** Also for a plastic card, where the customer has chosen the account on the way. */
  readonly namesAccount = input(false);

  protected readonly texts = inject(PAGE_TEXTS);
  protected readonly termsSheet = termsSheet();
  protected readonly form = new TermsAcceptanceFormModel();
  protected readonly purpose = termsPurposeOf(this.draft.isPrepaidCard);
  protected readonly fees = pageLoad((): Observable<readonly DetailRow[]> =>
    this.draft.isPrepaidCard
      ? of(prepaidFeeRows(this.texts.fees))
      : this.facade.getCardFee().pipe(map((fee) => debitFeeRows(this.texts.fees, fee))),
  );
  protected readonly rows = computed((): DetailRow[] => {
    const { account, deliveryAddress, deliveryMethod, isPlastic, isPrepaidCard, selectedNameFormat } = this.draft;
    return [
      {
        label: 'components.cards.card',
        valueKey: isPrepaidCard ? 'components.cards.prepaid' : 'components.cards.debit',
        isPayee: true,
      },
      { label: this.texts.name, value: selectedNameFormat()?.value },
      accountRow(this.texts.account, isPrepaidCard || !isPlastic || this.namesAccount() ? account : undefined),
      deliveryRow(
        'private.newDebitCard.reviewDetails.inputs.delivery',
        deliveryMethod,
        deliveryAddress,
        this.texts.atKiosk,
      ),
      ...(this.fees.value() ?? []),
    ];
  });
  protected readonly order = pageAction(() => this.facade.createNewCard(), {
    next: FlowEvents.Confirm,
    failed: orderRefusal(this.texts.tooManyCards),
  });
}
