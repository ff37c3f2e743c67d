import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { pageAction } from '#shared/page/page-action';

import { PaymentFailureComponent } from '../../pages/result/payment-failure.component';
import { CharityFacade } from '../charity.facade';
import { privateCharity } from '../charity.flow-names';

/** Why nothing was donated, or that nobody knows yet. */
@Component({
  selector: 'app-charity-failed-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PaymentFailureComponent],
  template: `
    <app-payment-failure
      title="private.charity.charityFailed.title"
      retryText="private.charity.charityFailed.tryAgain"
      [failure]="failure()"
      (settle)="settle.run()"
    />
  `,
})
export class CharityFailedViewComponent {
  private readonly facade = inject(CharityFacade);

  protected readonly failure = this.facade.failure;
  /** A failure shows on the page; a notice says when the bank still doesn't answer. */
  protected readonly settle = pageAction(() => this.facade.donate(), {
    flow: privateCharity,
    next: 'charitySuccess',
    failed: () => undefined,
  });
}
