import { ChangeDetectionStrategy, Component, DestroyRef, inject, input, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { finalize, switchMap } from 'rxjs';

import type { NewAccountOpeningRequest } from '#api/records/accounts/opening';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { loaded } from '#core/records/load-into';
import { LoginFacade } from '#shared/session/login.facade';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { QuiLoaderFullComponent } from '#kit/overlays/loader/loader.components';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { PdfHelper } from '#shared/files/pdf-helper';

import type { AccountOpening, AccountOpeningFacade } from '../account-opening.facade';

/** The account that was opened, and its receipt to share. A kind of account may place further rows inside. */
@Component({
  selector: 'app-opening-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    QuiButtonModule,
    QuiIconsModule,
    QuiLoaderFullComponent,
    QuiMobileHeaderModule,
    QuiPanelModule,
    QuiShellModule,
    QuiTextViewerFieldModule,
    TranslatePipe,
  ],
  templateUrl: './opening-summary.component.html',
  styleUrl: './opening-summary.component.scss',
})
export class OpeningSummaryComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly destroyRef = inject(DestroyRef);
  private readonly pdfHelper = inject(PdfHelper);

  /** The name of the flow, and of its texts. */
  readonly name = input.required<string>();
  readonly account = input.required<NewAccountOpeningRequest | undefined>();
  readonly facade = input.required<AccountOpeningFacade<AccountOpening>>();
  /** The name of the receipt's file. */
  readonly fileName = input.required<string>();
  readonly note = input<string>();

  protected readonly isSharing = signal(false);
  protected readonly user = toSignal(inject(LoginFacade).userDataResponse.current$);

  protected share(): void {
    if (this.isSharing()) return;
    this.isSharing.set(true);
    this.facade().getPdf();
    loaded(this.facade().receiptPDF)
      .pipe(
        switchMap((receipt) => this.pdfHelper.downloadFile(receipt, this.fileName())),
        takeUntilDestroyed(this.destroyRef),
        finalize(() => this.isSharing.set(false)),
      )
      .subscribe();
  }

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
