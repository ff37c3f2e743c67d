/*
 * Shows the terms of the contract that is selected in the facade. The progress and the line below
 * the heading use the selected account at once, while the rows come from a separate request for
 * its details. When those arrive, the computed rows are built again, with the dates and the term
 * put into words on the way. Choosing the menu option sends an event to the active flow, which
 * then moves to the payments.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

import { TakafulFacade } from '../takaful.facade';
import { privateVeltraTakaful } from '../takaful.flow-names';
import { TakafulProgressComponent } from '../takaful-progress.component';
import { contractName } from './contract-name';
import { unitOfTerm } from './contract-term';

/**
 * The keys must stay the exact results of unitOfTerm, because rows looks up the text with
 * TERMS[unit].
 */
const TERMS = {
  years: 'private.veltra_takaful.contractDetails.years',
  months: 'private.veltra_takaful.contractDetails.months',
};

/** One contract: its progress and its terms. */
@Component({
  selector: 'app-takaful-contract-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, LoadingComponent, MenuListComponent, PageComponent, TakafulProgressComponent],
  template: `
    <app-page heading="private.veltra_takaful.contractDetails.title" [lead]="contractName(contract)">
      <app-takaful-progress
        paidText="private.veltra_takaful.contractDetails.labels.alreadyPaid"
        leftText="private.veltra_takaful.contractDetails.labels.stillLeft"
        [contract]="contract"
      />
      <app-menu-list [options]="options" (chosen)="activeFlow.sendEvent({ name: $event })" />
      <app-loading [load]="details"><app-detail-rows [rows]="rows()" /></app-loading>
    </app-page>
  `,
})
export class TakafulContractDetailsComponent {
  private readonly facade = inject(TakafulFacade);
  private readonly wording = inject(Wording);
  protected readonly activeFlow = inject(ActiveFlow);

  /**
   * Read once, when the page is created, so a contract must be selected before that. The progress
   * component reads the fields of this object without a check and would throw on undefined.
   */
  protected readonly contract = this.facade.selectedTakafulAccount!;
  protected readonly contractName = contractName;
  /**
   * The id is a step name because the template sends the choice on as the name of an event, and
   * the flow goes forward on exactly that name.
   */
  protected readonly options = [
    {
      id: privateVeltraTakaful.steps.transactions,
      icon: 'receipt',
      text: 'private.veltra_takaful.contractDetails.buttons.transactions',
    },
  ];
  protected readonly details = pageLoad(() => this.facade.getContractDetails());
  /**
   * Each row exists before the details do, so the number and order of the rows do not depend on
   * the answer.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const details = this.details.value();
    // Undefined without details, or when the dates fit neither unit, and the row then shows the
    // term as it came. A term of 24 in a contract of about 23 months gives 'months', so 24 is
    // worded with the months text.
    const unit = details && unitOfTerm(details);
    return [
      { label: 'private.veltra_takaful.contractDetails.fields.contactNumber', value: details?.contractNumber },
      {
        label: 'private.veltra_takaful.contractDetails.fields.accountNumber',
        value: accountNumber(details?.accountId),
      },
      { label: 'private.veltra_takaful.contractDetails.fields.paymentAmount', value: details?.paymentAmount },
      { label: 'private.veltra_takaful.contractDetails.fields.numberOfPayments', value: details?.paymentsMade },
      { label: 'private.veltra_takaful.contractDetails.fields.totalPayments', value: details?.programFrequency },
      {
        label: 'private.veltra_takaful.contractDetails.fields.programTerms',
        value: unit ? this.wording.counted(TERMS[unit], Number(details.programTerm)) : details?.programTerm,
      },
      {
        label: 'private.veltra_takaful.contractDetails.fields.startOfProgram',
        value: this.wording.date(details?.startOfProgram),
      },
      {
        label: 'private.veltra_takaful.contractDetails.fields.endOfProgram',
        value: this.wording.date(details?.endOfProgram),
      },
      {
        label: 'private.veltra_takaful.contractDetails.fields.recentPayment',
        value: this.wording.date(details?.lastPaymentDate),
      },
      {
        label: 'private.veltra_takaful.contractDetails.fields.nextPayment',
        value: this.wording.date(details?.nextPayDate),
      },
    ];
  });
}
