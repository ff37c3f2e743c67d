/*
 * Loads an offering by index and lists its share price, dates and share limits before the customer
 * goes further. The page gets the inquiry through its load input, while the heading and the
 * earlier subscription are read from the facade in the template. An earlier subscription blocks
 * the way on and adds a lead text above the rows, with a date if datePaid is set and in an undated
 * wording otherwise.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { OnlyEmphasisPipe } from '#core/ui/markup';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';
import { BankDatePipe } from '#shared/wording/wording.pipes';

import { quantityText } from '../../../quantity';
import { IpoSubscribeFacade } from '../../ipo-subscribe.facade';
import { goOn } from '../go-on';

/** The terms of an offering, and whether the customer has subscribed to it already. */
@Component({
  selector: 'app-ipo-subscribe-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [BankDatePipe, DetailRowsComponent, OnlyEmphasisPipe, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      nextText="private.ipoSubscribe.details.nextButton"
      [heading]="facade.ipoDetails?.name"
      [load]="inquiry"
      [canGoOn]="!facade.earlierSubscription"
      (next)="next()"
    >
      @if (facade.earlierSubscription; as earlier) {
        <p
          lead
          [innerHTML]="
            (earlier.datePaid
              ? 'private.ipoSubscribe.details.alreadySubscribed'
              : 'private.ipoSubscribe.details.alreadySubscribedUndated'
            )
              | translate: { date: earlier.datePaid | bankDate }
              | onlyEmphasis
          "
        ></p>
      }
      <app-detail-rows [rows]="rows" />
    </app-page>
  `,
})
export class IpoSubscribeDetailsViewComponent {
  protected readonly facade = inject(IpoSubscribeFacade);
  /**
   * Read once, when the component is built, so the rows below keep to this object even if the
   * facade holds another one later. It can be undefined, hence the optional chaining in the rows.
   */
  private readonly ipo = this.facade.ipoDetails;
  private readonly wording = inject(Wording);

  protected readonly next = goOn();
  protected readonly inquiry = pageLoad(() => this.facade.loadDataByIndex());
  /**
   * Must stay below ipo and wording, because field initialisers run from top to bottom. The
   * maximum is worded by a translation instead of a bare value: with 500, valueKey is set and
   * quantityText(500) fills its value parameter, while a maximum that is absent or 0 leaves the
   * row without a key.
   */
  protected readonly rows: DetailRow[] = [
    { label: 'private.ipoSubscribe.details.sharePrice', value: this.ipo?.amountShare },
    { label: 'private.ipoSubscribe.details.startDate', value: this.wording.date(this.ipo?.startDate) },
    { label: 'private.ipoSubscribe.details.endDate', value: this.wording.date(this.ipo?.endDate) },
    { label: 'private.ipoSubscribe.details.minShares', value: quantityText(this.ipo?.minimumShareNumber) },
    {
      label: 'private.ipoSubscribe.details.maxShares',
      valueKey: this.ipo?.maximumShareNumber && 'private.ipoSubscribe.details.maxSharesValue',
      params: { value: quantityText(this.ipo?.maximumShareNumber) },
    },
    { label: 'private.ipoSubscribe.details.multiples', value: quantityText(this.ipo?.multiShare) },
  ];
}
