/*
 * Asks how much to collect each month and saves the answer. The methods come from the facade, the
 * panels write the choice into the chosen signal, and saving posts its value. Next stays closed
 * while nothing is chosen.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { CardPaymentMethods } from '#api/records/credit-cards/payments';
import { FlowEvents } from '#core/flows/flow-events';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';

import { MINIMUM_DEDUCT, RepaymentPanelsComponent, type RepaymentWords } from '../../parts/repayment-panels.component';
import { ScheduledPaymentFacade } from '../scheduled-payment.facade';

@Component({
  selector: 'app-payment-method-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, RepaymentPanelsComponent],
  template: `
    <app-page
      canCancel
      heading="private.scheduledPayments.paymentMethod.title"
      lead="private.scheduledPayments.paymentMethod.subtitle"
      nextText="common.buttons.save"
      [load]="methods"
      [canGoOn]="!!chosen()"
      (next)="save.run()"
    >
      <app-repayment-panels
        [methods]="methods.value()"
        [wordsOf]="wordsOf"
        [(chosen)]="chosen"
        (retry)="methods.retry()"
      />
    </app-page>
  `,
})
export class PaymentMethodViewComponent {
  private readonly facade = inject(ScheduledPaymentFacade);
  private readonly translate = inject(TranslateService);

  protected readonly methods = pageLoad(() => this.facade.getPaymentMethods());
  protected readonly chosen = signal<CardPaymentMethods | undefined>(undefined);
  /**
   * The choice is read when the action runs, not when it is created. The flow compares the event
   * with steps.success, so FlowEvents.Success must hold the same value as that step name.
   */
  protected readonly save = pageAction(() => this.facade.postPaymentMethod(this.chosen()?.value), {
    next: FlowEvents.Success,
  });
  /**
   * An arrow function keeps this bound when the template passes it to the panels. For the minimum,
   * a description of '5' becomes '5 ' plus the translated phrase, and an empty description stays
   * empty instead of leaving the phrase without a figure. The other text is a plain key.
   */
  protected readonly wordsOf: RepaymentWords = ({ value, description }) =>
    value === MINIMUM_DEDUCT
      ? {
          title: 'private.scheduledPayments.paymentMethod.deductMinDue',
          text:
            description &&
            `${description} ${this.translate.instant('private.scheduledPayments.paymentMethod.percOfOutstanding')}`,
        }
      : {
          title: 'private.scheduledPayments.paymentMethod.deductStatementAmt',
          text: 'private.scheduledPayments.paymentMethod.lastStatementAmt',
        };
}
