import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { accountRow, holdingRows } from '../../ipo-rows';
import { IpoSellFacade } from '../../ipo-sell.facade';

/** The sale once more, and where its money goes. */
@Component({
  selector: 'app-ipo-sell-review-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, DetailRowsComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.ipoSell.reviewDetails.title"
      lead="private.ipoSell.reviewDetails.subTitle"
      nextText="private.ipoSell.reviewDetails.confirmButton"
      nextId="confirm"
      [form]="form"
      (next)="confirm.run()"
    >
      <app-detail-rows [rows]="rows" />
      <p>{{ 'private.ipoSell.reviewDetails.notice' | translate }}</p>
      <app-accept-terms [model]="form.termsAndConditions" />
    </app-page>
  `,
})
export class IpoSellReviewDetailsComponent {
  private readonly facade = inject(IpoSellFacade);

  protected readonly form = new TermsAcceptanceFormModel();
  protected readonly confirm = pageAction(() => this.facade.performSell(), { next: FlowEvents.Next });
  protected readonly rows: DetailRow[] = [
    { label: 'private.ipoSell.reviewDetails.companyNameLabel', value: this.facade.ipoDetails?.symbolDescription },
    accountRow('private.ipoSell.reviewDetails.fromAccountLabel', this.facade.account.account()),
    ...holdingRows(this.facade.ipoDetails),
  ];
}
