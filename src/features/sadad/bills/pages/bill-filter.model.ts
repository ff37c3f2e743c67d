/*
 * Extends the biller filter with a subscriber number and turns the fields into the query for
 * loading the saved bills.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { QuiValidators } from '#kit/forms/models/qui-validators';
import { criterion, textField } from '#shared/payments/filter-fields';

import { BillerFilterFormModel } from '../../billers/biller-filter';
import { type BillsQuery } from '../bill-payment.facade';

export class BillPaymentDashboardFormModel extends BillerFilterFormModel {
  readonly subscriber = textField('private.billPayment.billPaymentDashboard.filter.form.subscriber', [
    QuiValidators.onlyNumbers,
  ]);

  constructor() {
    super(
      'private.billPayment.billPaymentDashboard.filter.form.group_name',
      'private.billPayment.billPaymentDashboard.filter.form.biller_name',
      'private.billPayment.billPaymentDashboard.filter.form.select',
      inject(TranslateService).instant('private.billPayment.billPaymentDashboard.filter.form.select_all'),
    );
    // Called here because the fields of a subclass are assigned only after super() returns; within
    // the base constructor, subscriber would still be undefined.
    this.init();
  }

  get shownFields() {
    return [this.groupName, this.billerName, this.subscriber];
  }

  /**
   * Builds a new object on each read, so the query the dashboard stores does not change while the
   * form is being edited.
   */
  get query(): BillsQuery {
    return {
      billerGroupId: criterion(this.groupName),
      billerId: criterion(this.billerName),
      subscribeNumber: criterion(this.subscriber),
    };
  }
}
