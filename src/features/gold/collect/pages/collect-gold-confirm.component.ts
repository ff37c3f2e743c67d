/*
 * Shows the chosen collection with its costs, has the terms accepted and then sends the request.
 * The rows need no request of their own, because the apply page has left branch, weight and fee in
 * the facade. A collection that goes through leads to the success step.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { termsSheet } from '#shared/reference/terms-sheet';
import { type DetailRow } from '#shared/rows/detail-rows.component';

import { GoldAccountFacade } from '../../gold-account.facade';
import { CollectGoldFacade } from '../collect-gold.facade';
import { branchRow, collectionRows } from '../collection-rows';
import { CollectGoldInfoHubComponent } from './collect-gold-info-hub.component';

/** The collection with its fee, and the terms. */
@Component({
  selector: 'app-collect-gold-confirm',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, CollectGoldInfoHubComponent, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      isBinding
      heading="private.collectGold.confirm.title"
      lead="private.collectGold.confirm.description"
      nextText="private.collectGold.confirm.request"
      nextId="confirm"
      [form]="form"
      (next)="confirm.run()"
    >
      <app-collect-gold-info-hub headerAction />
      <app-review-facts [rows]="rows" />
      <app-accept-terms
        aboveAction
        [sheet]="termsSheet"
        [model]="form.termsAndConditions"
        [text]="'private.collectGold.confirm.termsAndConditions.desc' | translate"
        [linkText]="'private.collectGold.confirm.termsAndConditions.learnMore' | translate"
      />
    </app-page>
  `,
})
export class CollectGoldConfirmComponent {
  /**
   * Has to stay above rows, whose initialiser reads it.
   */
  private readonly facade = inject(CollectGoldFacade);

  /**
   * The first key is also the text of the link in the template, so the link and the sheet use the
   * same words.
   */
  protected readonly termsSheet = termsSheet(
    'private.collectGold.confirm.termsAndConditions.learnMore',
    'private.collectGold.confirm.termsAndConditions.browser',
  );
  /**
   * One model serves both the page and the terms control, so the page's form knows about the
   * acceptance.
   */
  protected readonly form = new TermsAcceptanceFormModel();
  /**
   * Built once, together with the page, so later changes in the facade don't show here. The total
   * is added at the end because collectionRows leaves it out: a net fee of 300 and a VAT of 45 are
   * followed by 345. Calling inject inside the list works because field initialisers run in an
   * injection context.
   */
  protected readonly rows: DetailRow[] = [
    branchRow(this.facade.selectedBranch),
    ...collectionRows(inject(GoldAccountFacade), this.facade.choices.weight, this.facade.collectFeeResponse),
    { label: 'private.collectGold.confirm.total', value: this.facade.collectFeeResponse?.fee, isTotal: true },
  ];
  /**
   * The request is built from the facade when the customer confirms, not from the rows. Both say
   * the same as long as the choices and the fee stay untouched while this page is open.
   */
  protected readonly confirm = pageAction(() => this.facade.confirmCollectGold(), {
    next: 'success',
  });
}
