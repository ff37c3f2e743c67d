import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import type { NewAccountOpeningRequest } from '#api/records/accounts/opening';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { QuiLoaderFullComponent } from '#kit/overlays/loader/loader.components';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import type { FileName } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { LoginFacade } from '#shared/session/login.facade';
import { AccountNumberPipe } from '#shared/wording/account-number';

import type { AccountOpening, AccountOpeningFacade } from '../account-opening.facade';

/** The account that was opened, and its receipt to share. A kind of account may place further rows inside. */
@Component({
  selector: 'app-opening-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNumberPipe,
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

  /** The name of the flow, and of its texts. */
  readonly name = input.required<string>();
  readonly account = input.required<NewAccountOpeningRequest | undefined>();
  readonly facade = input.required<AccountOpeningFacade<AccountOpening>>();
  /** The name of the receipt's file. */
  readonly fileName = input.required<FileName>();
  readonly note = input<string>();

  protected readonly receipt = sharedFile(
    () => this.facade().getPDFReceipt(),
    () => this.fileName(),
  );
  protected readonly user = toSignal(inject(LoginFacade).userDataResponse.current$);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
