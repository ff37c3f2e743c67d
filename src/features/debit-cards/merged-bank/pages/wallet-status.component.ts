import { ChangeDetectionStrategy, Component } from '@angular/core';

import { eventSender } from '#shared/cards/page-helpers';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The wallet has the card. */
@Component({
  selector: 'app-apple-wallet-status',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.appleWallet.common.title"
    desc="private.appleWallet.common.subtitle"
    (done)="send('back')"
  />`,
})
export class AppleWalletStatusComponent {
  protected readonly send = eventSender();
}
