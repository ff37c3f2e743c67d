/*
 * Shows the drafted beneficiary for a last check, collects acceptance of the terms and submits the
 * addition. The rows come from the facade's draft, and one form model serves both the page and the
 * terms box. When the page emits next, the action runs and posts the addition through the facade.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { MoiBeneficiariesFacade } from '../moi-beneficiaries.facade';

/** The new beneficiary once more, and the terms. */
@Component({
  selector: 'app-add-beneficiary-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, DetailRowsComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.addBeneficiary.reviewView.title"
      nextId="confirm"
      nextText="private.addBeneficiary.common.buttons.confirm"
      [form]="reviewBeneficiaryFormModel"
      (next)="add.run()"
    >
      <app-detail-rows [rows]="rows" />
      <app-accept-terms
        aboveAction
        data-test="terms-box"
        [model]="reviewBeneficiaryFormModel.termsAndConditions"
        [text]="'private.addBeneficiary.reviewView.acceptTandC' | translate"
        [linkText]="'private.addBeneficiary.common.actions.learnMore' | translate"
      />
    </app-page>
  `,
})
export class AddBeneficiaryReviewComponent {
  private readonly facade = inject(MoiBeneficiariesFacade);

  protected readonly reviewBeneficiaryFormModel = new TermsAcceptanceFormModel();
  /**
   * Read once, when the component is created, so a later change to the draft does not reach these
   * rows. The facade field has to stay above this one, because field initialisers run from top to
   * bottom.
   */
  protected readonly rows: DetailRow[] = [
    { label: 'private.addBeneficiary.formView.nickname', value: this.facade.draft.shortName },
    { label: 'private.addBeneficiary.formView.subscription', value: this.facade.draft.beneficiaryId },
  ];
  /**
   * The arrow function holds postAdd back until run() is called from the template; creating the
   * page posts nothing.
   */
  protected readonly add = pageAction(() => this.facade.postAdd(), { next: 'success' });
}
