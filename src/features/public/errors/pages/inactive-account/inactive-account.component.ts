import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

/** Tells customers who were away for long that their account sleeps, and wakes it once they have proved who they are. */
@Component({
  selector: 'app-inactive-account-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiIconsModule, QuiMobileHeaderModule, QuiShellModule, QuiTextModule, TranslatePipe],
  providers: [BusyIndicatorService],
  templateUrl: './inactive-account.component.html',
  styleUrl: '../message.scss',
})
export class InactiveAccountViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  protected readonly busyIndicator = inject(BusyIndicatorService);

  protected onCancel(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
  protected openNafathUrl(): void {}
}
