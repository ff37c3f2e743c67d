import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { filter, take } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { NotificationService } from '#core/ui/notification.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import picture from './no_network_found.svg' with { loader: 'dataurl' };
import { NoNetworkService } from './no-network.service';

/** Says that the phone is not connected, and goes by itself once it is again. */
@Component({
  selector: 'app-no-network-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiMobileHeaderModule, QuiShellModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-shell-container class="qui-shell-container--information">
      <ng-template #quiShellHeaderTemplate><qui-mobile-header [type]="3" /></ng-template>
      <div class="no-network">
        <img [src]="picture" alt="No Network Found" width="112" height="112" />
        <qui-text type="h2" align="center">{{ 'no_network.no_network_found' | translate }}</qui-text>
        <qui-text type="paragraph" align="center">{{ 'no_network.check_connection' | translate }}</qui-text>
        <qui-button type="compact" [text]="'common.retry' | translate" (execute)="onRetry()" />
      </div>
    </qui-shell-container>
  `,
  styles: `
    .no-network {
      display: grid;
      gap: var(--space-4);
      justify-items: center;
      padding-block-start: 16cqb;
    }
  `,
})
export class NoNetworkViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly network = inject(NoNetworkService);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);

  /** It comes with the page's code: nothing can be fetched when it is needed. */
  protected readonly picture = picture;

  constructor() {
    this.network.isOffline$
      .pipe(
        filter((isOffline) => !isOffline),
        take(1),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.goBack());
  }

  protected onRetry(): void {
    if (!this.network.isOffline) return this.goBack();
    this.notifications.danger({
      title: this.translate.instant('no_network.no_network_found'),
      description: this.translate.instant('no_network.check_connection'),
    });
  }

  private goBack(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
