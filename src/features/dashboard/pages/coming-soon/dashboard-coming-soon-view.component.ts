/*
 * Shows a message that a feature is still to come, with two ways out. "Done" in the header puts
 * the dashboard's footer choice back to the accounts and then cancels the active flow, while "Log
 * out" in the footer goes straight to the session's logout. The page keeps no state of its own:
 * the choice lives in the dashboard facade, and the flow decides where a cancel leads.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { ComingSoonMessageComponent } from '#shared/coming-soon/coming-soon-message.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { FooterDashboardComponent } from '#shared/results/footer-dashboard.component';
import { Logout } from '#shared/session/logout';

import { DashboardFacade } from '../../dashboard.facade';

/** Where the dashboard leads while a feature is not there yet. */
@Component({
  selector: 'app-coming-soon-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ComingSoonMessageComponent,
    FooterDashboardComponent,
    QuiMobileHeaderModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--information">
      <ng-template #quiShellHeaderTemplate>
        <qui-mobile-header id="dashboard-coming-soon" [type]="3" />
        <qui-mobile-header-right-action headerId="dashboard-coming-soon">
          <qui-text type="line" fontType="primary-medium" color="quinary" (click)="done()">
            {{ 'common.buttons.done' | translate }}
          </qui-text>
        </qui-mobile-header-right-action>
      </ng-template>
      <app-coming-soon-message
        [title]="'private.dashboard.coming_soon.title' | translate"
        [subtitle]="'private.dashboard.coming_soon.subtitle' | translate"
      />
      <ng-template #quiShellFooterTemplate>
        <app-footer-dashboard-component (logout)="logout.logOut()" />
      </ng-template>
    </qui-shell-container>
  `,
})
export class DashboardComingSoonViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly dashboardFacade = inject(DashboardFacade);
  /**
   * Not private, because the template calls it directly.
   */
  protected readonly logout = inject(Logout);

  /**
   * Both steps belong together: the event alone would leave the footer choice as it was before
   * this page.
   */
  protected done(): void {
    // Set before the event is sent, so that whatever reacts to the cancel already finds the
    // accounts chosen.
    this.dashboardFacade.foot = MenuOptionIds.Dashboard.Footer.Accounts;
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
