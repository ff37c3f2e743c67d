/*
 * Shows a skeleton for a fixed five seconds and then sends the flow to the QR code step. It starts
 * no lookup and waits for no result, and the customer can't go back from it.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { timer } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiSkeletonModule } from '#kit/overlays/skeleton/skeleton-container.component';
import { PageComponent } from '#shared/page/page.component';

import { privateAddBeneficiary } from '../add-beneficiary.flow-names';

const SHOWN_MS = 5000;

/** Shown while the bank reads the code. It moves on by itself, unless it is left before. */
@Component({
  selector: 'app-scanning-qr-code-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiSkeletonModule],
  template: `
    <app-page [canGoBack]="false" heading="private.addTransfersBeneficiary.qrCode.scanningQRCode">
      <qui-skeleton-container [isSkeleton]="true" />
    </app-page>
  `,
})
export class ScanningQrCodeViewComponent {
  constructor() {
    const activeFlow = inject(ActiveFlow);
    // takeUntilDestroyed() without an argument needs the injection context, which the constructor
    // provides. It stops the timer with the page; otherwise a late event would move a flow that is
    // already elsewhere.
    timer(SHOWN_MS)
      .pipe(takeUntilDestroyed())
      .subscribe(() => activeFlow.sendEvent({ name: privateAddBeneficiary.steps.qrCode }));
  }
}
