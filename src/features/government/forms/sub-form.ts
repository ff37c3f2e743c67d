import { DestroyRef, Directive, inject, Injector, type OnInit, runInInjectionContext } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';

import { GovernmentPaymentFacade } from '../payment/government-payment.facade';
import { GovernmentRefundFacade } from '../refund/government-refund.facade';
import { FormInputs } from './form-inputs';
import { type FormRow } from './form-row';
import { GovernmentFormModel } from './government-form.model';

/** The form of one service. It has no buttons: after every change it hands its whole state to the facade of its mode. */
@Directive()
export abstract class GovernmentSubForm extends FormInputs implements OnInit {
  private readonly injector = inject(Injector);

  protected abstract readonly row: FormRow;
  protected form!: GovernmentFormModel;

  ngOnInit(): void {
    runInInjectionContext(this.injector, () => this.initForm());
  }

  private initForm(): void {
    const facade = this.type() === 'PAYMENT' ? inject(GovernmentPaymentFacade) : inject(GovernmentRefundFacade);
    const form = (this.form = new GovernmentFormModel(this.row, this.inputs(), facade.draft));
    const setFormData = () => facade.setGovernmentFormData(form.toFormData());

    setFormData();
    form.group.valueChanges.pipe(takeUntilDestroyed()).subscribe(setFormData);
    inject(DestroyRef).onDestroy(() => form.dispose());
  }
}
