/*
 * Takes the chosen service and its form from the shared choice component, asks for the fee, and
 * moves to the review step only when something is due. The template hands its child the same
 * facade that `calculateFee` is called on, so the service selected there is the one the fee is
 * asked for. When nothing is due, a notice appears and no step is named.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { NotificationService } from '#core/ui/notification.service';
import { pageAction } from '#shared/page/page-action';
import { withPrice } from '#shared/payments/with-price';

import { privateGovernmentPayment } from '../../government.flow-names';
import { ServiceChoiceComponent } from '../../steps/service-choice.component';
import type { ServiceChoiceTexts } from '../../steps/service-choice-form.model';
import { GovernmentPaymentFacade } from '../government-payment.facade';

/** Which fee, and for whom. Next asks the bank what is due. */
@Component({
  selector: 'app-new-government-payment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ServiceChoiceComponent],
  template: '<app-government-service-choice [facade]="facade" [texts]="texts" (next)="askFee.run()" />',
})
export class NewGovernmentPaymentComponent {
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  protected readonly facade = inject(GovernmentPaymentFacade);

  protected readonly texts: ServiceChoiceTexts = {
    title: 'private.governmentPayment.newGovernmentPayment.title',
    subtitle: 'private.governmentPayment.newGovernmentPayment.subtitle',
    service: 'private.governmentPayment.newGovernmentPayment.service',
    selectOne: 'private.governmentPayment.newGovernmentPayment.placeholder.selectOne',
    serviceName: 'private.governmentPayment.newGovernmentPayment.placeholder.serviceName',
  };

  /**
   * Runs when the child emits `next`. The answer's `dueAmount` serves twice: `withPrice` receives
   * it, and `next` below decides by it where the flow goes.
   */
  protected readonly askFee = pageAction(
    () => this.facade.calculateFee().pipe(withPrice(({ dueAmount }) => dueAmount, this.translate)),
    {
      flow: privateGovernmentPayment,
      // A missing amount and a value of 0 are both falsy, so they end alike: a value of 150 leads
      // to the review step, 0 to the notice.
      next: ({ dueAmount }) =>
        dueAmount?.value ? { name: privateGovernmentPayment.steps.review } : this.tellNothingDue(),
    },
  );

  /**
   * Returns nothing, so `next` yields undefined instead of an event that names a step.
   */
  private tellNothingDue(): void {
    this.notifications.danger({
      description: this.translate.instant('private.governmentPayment.newGovernmentPayment.nothingDue'),
    });
  }
}
