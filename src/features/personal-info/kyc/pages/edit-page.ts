/*
 * Gives the edit pages their common dependencies and the one way to save. A subclass supplies the
 * form and turns it into changes; confirm then checks the form, updates the held record and tells
 * the flow to go on, in that order.
 */
import { DestroyRef, Directive, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { codeField } from '#shared/reference/code-field';
import { CommonFacade } from '#shared/reference/common.facade';

import { EKYCInfoDataFacade } from '../ekyc-info-data.facade';
import { type KycChanges } from '../kyc-record.types';

export const EMPTY_TEXT = 'private.personalInfoEKYC.common.inputs.emptyText';

export const kycField = (label: string) => codeField(label, EMPTY_TEXT);

/** What the three edit pages share. The record changes only at Confirm, which is always on and shows what is missing. */
@Directive()
export abstract class KycEditPage {
  protected readonly activeFlow = inject(ActiveFlow);
  protected readonly commonFacade = inject(CommonFacade);
  protected readonly facade = inject(EKYCInfoDataFacade);

  protected abstract readonly form: QuiFormModel;

  constructor() {
    // The form is read inside the callback because the subclass creates it only after this
    // constructor has finished.
    inject(DestroyRef).onDestroy(() => this.form.dispose());
  }

  protected abstract changes(): KycChanges;

  protected confirm(): void {
    this.form.showErrorsInView();
    if (!this.form.getValid()) return;
    // Must come before the event, since the review that follows is to show the changed record.
    this.facade.change(this.changes());
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
