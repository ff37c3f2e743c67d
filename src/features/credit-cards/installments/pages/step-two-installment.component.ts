/*
 * Shows the cost of the chosen plan with the terms to accept, and sends the conversion. The rows
 * are built once from the facade's draft: the purchase from the first page and the option from
 * step one. The page component gets the terms form, and its next event runs the conversion, with
 * step three as the step to follow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { privateActivateCreditCardInstallment } from '../../credit-cards.flow-names';
import { InstallmentFacade } from '../installment.facade';

/** The plan with its cost, and the terms. */
@Component({
  selector: 'app-step-two-installment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, DetailRowsComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      isBinding
      canCancel
      nextText="private.creditCardInstallment.transactionDetails.buttons.convertToInstallments"
      [heading]="plan?.shortName"
      [lead]="plan?.description"
      [form]="form"
      (next)="convert.run()"
    >
      <app-detail-rows [rows]="rows" />
      <app-accept-terms
        aboveAction
        data-test="terms-box"
        [model]="form.termsAndConditions"
        [text]="'private.creditCardInstallment.stepTwo.installmentDetails.terms' | translate"
        [linkText]="'private.creditCardInstallment.stepTwo.button.learnMore' | translate"
      />
    </app-page>
  `,
})
export class StepTwoInstallmentComponent {
  private readonly facade = inject(InstallmentFacade);

  protected readonly form = new TermsAcceptanceFormModel();
  /**
   * Has to stay above rows, because getRows reads this.plan while the fields are being
   * initialized; declared later, it would still be undefined and the extra KOR_MIVA rows would be
   * left out.
   */
  protected readonly plan = this.facade.draft.selectedInstallmentPlan();
  protected readonly rows = this.getRows(inject(Wording));
  /**
   * Passed as a function, so nothing is sent when the page is built; the facade is called when
   * run() is.
   */
  protected readonly convert = pageAction(() => this.facade.convertTransactionToInstallment(), {
    flow: privateActivateCreditCardInstallment,
    next: 'stepThreeInstallment',
  });

  private getRows(wording: Wording): DetailRow[] {
    const { selectedMonthlyInstallmentOption, selectedTransaction: purchase } = this.facade.draft;
    // Without a chosen option the fallback to an empty object leaves these fields undefined, and
    // the rows below then show a dash or are left out.
    const {
      expectedEndDate,
      fullPlanAmount,
      interestRate,
      monthlyAmount,
      numberOfInstallments: months,
    } = selectedMonthlyInstallmentOption()?.option ?? {};
    // Prepared for whichever plan is open, but added to the result for the KOR_MIVA type alone.
    // The start date shown is the date of the purchase.
    const korMivaRows = [
      {
        label: 'private.creditCardInstallment.stepTwo.installmentDetails.fullInstallmentAmount',
        value: fullPlanAmount,
      },
      {
        label: 'private.creditCardInstallment.stepTwo.installmentDetails.startDate',
        value: wording.date(purchase?.transactionDate),
      },
    ];
    // The months text holds just the noun, so the number is put in front: 3 gives "3" followed by
    // the plural form for three. A missing rate drops its row, whereas a rate of 0 stays as "0%".
    // The final map turns remaining falsy values, such as undefined or an empty string, into "-",
    // so a row that is present doesn't show a blank.
    return [
      {
        label: 'private.creditCardInstallment.stepTwo.installmentDetails.transactionAmount',
        value: purchase?.transactionAmount,
      },
      {
        label: 'private.creditCardInstallment.stepTwo.installmentDetails.installmentPlan',
        value:
          months && `${months} ${wording.counted('private.creditCardInstallment.common.monthsLabel', Number(months))}`,
      },
      {
        id: 'monthly',
        label: 'private.creditCardInstallment.stepTwo.installmentDetails.monthlyInstallmentAmount',
        value: monthlyAmount,
      },
      ...(interestRate === undefined
        ? []
        : [
            {
              label: 'private.creditCardInstallment.stepTwo.installmentDetails.monthlyProfitMarkup',
              value: `${interestRate}%`,
            },
          ]),
      ...(this.plan?.type === 'KOR_MIVA' ? korMivaRows : []),
      {
        label: 'private.creditCardInstallment.stepTwo.installmentDetails.endDate',
        value: wording.date(expectedEndDate),
      },
    ].map((row) => ({ ...row, value: row.value || '-' }));
  }
}
