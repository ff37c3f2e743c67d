/*
 * Edits income and wealth with a form whose options come from the bank's reference lists. The
 * record is read first, then the lists side by side, and the form is filled once everything has
 * arrived. On Confirm the base class validates the form and calls changes, which compares it with
 * the same record and lists that filled it.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { concatMap, forkJoin, of, tap } from 'rxjs';

import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { type KycChanges } from '../kyc-record.types';
import { KycEditPage } from './edit-page';
import { PersonalInfoEKYCFinancialFormModel } from './financial-form.model';

/** Where the customer's money comes from. */
@Component({
  selector: 'app-personal-info-edit-financial',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiDropdownFieldModule],
  template: `
    <app-page
      canCancel
      heading="private.personalInfoEKYC.financial_details.title"
      lead="private.personalInfoEKYC.financial_details.description"
      nextText="common.buttons.save"
      [load]="lists"
      (next)="confirm()"
    >
      <qui-dropdown-field [model]="form.sourceOfMainRevenue" />
      <qui-dropdown-field [model]="form.proofOfMainIncome" />
      <qui-dropdown-field [model]="form.mainRevenueInfo" />
      <qui-dropdown-field [model]="form.paymentMethod" />
      <qui-dropdown-field data-test="additional-income" [model]="form.additionalIncomeSource" />
      @if (!form.additionalIncomeInfo.disabled) {
        <qui-dropdown-field [model]="form.additionalIncomeInfo" />
      }
      <qui-dropdown-field [model]="form.sourceOfWealthDetails" />
    </app-page>
  `,
})
export class PersonalInfoEditFinancialComponent extends KycEditPage {
  /**
   * The template leaves out the amount field while its model is disabled, which the form does when
   * the chosen additional income is "none".
   */
  protected readonly form = new PersonalInfoEKYCFinancialFormModel();
  /**
   * The record has to come before the lists, since the employer status and the occupation code in
   * it decide which income sources and amounts are offered. forkJoin emits only when all its parts
   * have completed, so one failed list fails the load as a whole and the form stays unfilled.
   */
  protected readonly lists = pageLoad(() =>
    this.facade.getRecord().pipe(
      concatMap((record) =>
        forkJoin({
          record: of(record),
          sources: this.commonFacade.getPrimarySourceIncome(record.educationAndWork?.employerStatus ?? ''),
          amounts: this.commonFacade.getPrimaryIncomeAmount(record.educationAndWork?.occupationCode),
          incomes: this.commonFacade.getAdditionalIncome(),
          proofs: this.commonFacade.getAdditionalIncomeProof(),
          methods: this.commonFacade.getPaymentMethod(),
          incomeAmounts: this.commonFacade.getAdditionalIncomeInfo(),
        }),
      ),
      tap((lists) => this.form.fill(lists.record, lists)),
    ),
  );

  /**
   * Compares with the record the page loaded, not with a fresh one. Before the load has finished
   * the result is an empty object, which leaves the fields of the record as they are.
   */
  protected changes(): KycChanges {
    const lists = this.lists.value();
    return lists ? this.form.changesTo(lists.record, lists) : {};
  }
}
