/*
 * Reads a QR code with the device's camera and emits its text. A tap prepares the scanner, shows
 * the camera and then scans, all in one stream, so that a result, an error, the cancel button and
 * leaving the page share the same cleanup. The isScanning signal and a class on the document's
 * root element mark that the camera is on.
 */
import {
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  DOCUMENT,
  inject,
  output,
  signal,
  ViewEncapsulation,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { concat, finalize, last, Subject, switchMap, takeUntil } from 'rxjs';

import { NotificationService } from '#core/ui/notification.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QrScannerService } from '#native/camera/qr-scanner.service';

const SCANNING_CLASS = 'is-scanning';

/** An icon that reads a QR code. The camera shows behind the page, so all but a frame is hidden meanwhile. */
@Component({
  selector: 'app-qr-scan',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiIconsModule, TranslatePipe],
  encapsulation: ViewEncapsulation.None,
  template: `
    @if (scanner.isSupported()) {
      <qui-icon
        icon="qr-code"
        data-test="scan"
        [label]="'private.addTransfersBeneficiary.qrCode.scan' | translate"
        (click)="scan()"
      />
    }
    @if (isScanning()) {
      <div class="app-qr-scan__viewfinder">
        <div></div>
        <qui-button typeStyle="primary" [text]="'common.buttons.cancel' | translate" (execute)="stopped.next()" />
      </div>
    }
  `,
  styleUrl: './qr-scan.component.scss',
})
export class QrScanComponent {
  private readonly destroyRef = inject(DestroyRef);
  private readonly notifications = inject(NotificationService);
  /**
   * The root element lies outside this component, so the class on it outlives the component unless
   * it is taken off again.
   */
  private readonly page = inject(DOCUMENT).documentElement;
  private readonly translate = inject(TranslateService);
  protected readonly scanner = inject(QrScannerService);

  readonly scanned = output<string>();

  protected readonly isScanning = signal(false);
  /**
   * Fed by the cancel button; it ends the stream in scan without an error, so no notification
   * appears.
   */
  protected readonly stopped = new Subject<void>();

  protected scan(): void {
    // A second tap while the camera is on would start a second stream on the same scanner.
    if (this.isScanning()) return;
    this.showCamera(true);
    // concat starts show only after prepare has completed, and last lets the scan begin only when
    // show has completed too. The two stop conditions come after switchMap, so they also end a
    // scan that is running.
    concat(this.scanner.prepare(), this.scanner.show())
      .pipe(
        last(),
        switchMap(() => this.scanner.scan()),
        takeUntil(this.stopped),
        takeUntilDestroyed(this.destroyRef),
        finalize(() => {
          // Runs however the stream ends, which is what brings the page back even after a failure.
          this.showCamera(false);
          // An error while shutting down is swallowed, since the customer can do nothing about it.
          this.scanner.destroy().subscribe({ error: () => undefined });
        }),
      )
      .subscribe({
        // An empty result is dropped, so the page never looks up an empty code.
        next: ({ data }) => data && this.scanned.emit(data),
        error: () =>
          this.notifications.danger({
            description: this.translate.instant('common.device.no_camera'),
          }),
      });
  }

  /**
   * Sets both marks together, so the viewfinder and the root class cannot disagree.
   */
  private showCamera(isShown: boolean): void {
    this.isScanning.set(isShown);
    this.page.classList.toggle(SCANNING_CLASS, isShown);
  }
}
