/*
 * Tells the customer that the card is in the wallet and shows the signs to look for when paying.
 * It does no wallet work itself and has a single way out.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The wallet has the card. */
@Component({
  selector: 'app-apple-wallet-status',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiIconsModule],
  template: `<app-generic-result-page
    title="common.success"
    desc="private.appleWallet.common.subtitle"
    (done)="send('back')"
  >
    <div class="marks" aria-hidden="true">
      <qui-icon icon="contactless" />
      <span>Apple Pay</span>
      <qui-icon icon="credit-card" />
    </div>
  </app-generic-result-page>`,
  styles: `
    .marks {
      --icon-size: 2rem;

      display: flex;
      gap: var(--space-6);
      align-items: center;
      justify-content: center;
      color: var(--ink-600);
      font-weight: 600;
    }
  `,
})
export class AppleWalletStatusComponent {
  /**
   * Done sends 'back', which `walletStatusProcess()` answers by ending the flow, so the customer
   * doesn't return to the confirmation page.
   */
  protected readonly send = eventSender();
}
