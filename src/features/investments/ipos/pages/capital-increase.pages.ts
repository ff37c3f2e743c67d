/*
 * Shows a capital increase and its result with fixed values, without a facade or a request to the
 * bank. The details page builds its rows once and moves on with a plain Next event; the success
 * page has no state and hands fixed keys to the shared result component.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { amountOf } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { ResultWithReceiptComponent } from '#shared/results/result-with-receipt.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { goOn } from './go-on';

// Both pages show sample values. Nothing leads to them, so that nobody takes a sample for an offer.

@Component({
  selector: 'app-ipo-capital-increase-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.ipoCapitalIncrease.details.company"
      nextText="private.ipoCapitalIncrease.details.nextButton"
      (next)="next()"
    >
      <app-detail-rows [rows]="rows" />
    </app-page>
  `,
})
export class IpoCapitalIncreaseDetailsViewComponent {
  /**
   * Must stay above `rows`, whose initializer uses it to format the dates.
   */
  private readonly wording = inject(Wording);

  /**
   * `goOn` calls `inject`, so it has to run while the component is being created, as here, and not
   * inside a click handler.
   */
  protected readonly next = goOn();
  protected readonly rows: DetailRow[] = [
    { label: 'private.ipoCapitalIncrease.details.common.sharePrice', value: amountOf(40) },
    { label: 'private.ipoCapitalIncrease.details.common.startDate', value: this.wording.date('2021-01-01') },
    { label: 'private.ipoCapitalIncrease.details.common.endDate', value: this.wording.date('2021-02-15') },
    { label: 'private.ipoCapitalIncrease.details.common.minShares', value: 1 },
    {
      label: 'private.ipoCapitalIncrease.details.common.maxShares',
      valueKey: 'private.ipoSubscribe.details.maxSharesValue',
      params: { value: 100 },
    },
    { label: 'private.ipoCapitalIncrease.details.common.multiples', value: 1 },
  ];
}

/**
 * The company is a text key, so the template translates it before it goes into the subtitle as
 * `value`. The receipt has no rows.
 */
@Component({
  selector: 'app-ipo-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ResultWithReceiptComponent, TranslatePipe],
  template: `
    <app-result-with-receipt
      title="private.ipoCapitalIncrease.ipoSuccess.title"
      desc="private.ipoCapitalIncrease.ipoSuccess.subTitle"
      [params]="{ value: 'private.ipoCapitalIncrease.details.company' | translate }"
      [receiptRows]="[]"
    />
  `,
})
export class IpoCapitalIncreaseSuccessComponent {}
