/*
 * Shows the heading and three icon buttons, which work in two ways. The search button sets a flag
 * in the shared `DashboardFacade`, so the customer stays in the same flow. The bell and the cog
 * send an event to the active flow, which decides what to open; the component itself does no
 * navigation.
 */
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { privateNotifications } from '#features/notifications/notifications.flow-names';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';

import { DashboardFacade } from '../dashboard.facade';

/** The top of the dashboard, the same above every tab. */
@Component({
  selector: 'app-dashboard-header',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiMobileHeaderModule, TranslatePipe],
  template: `
    <qui-mobile-header id="dashboard" [title]="heading()" />
    <qui-mobile-header-left-action headerId="dashboard">
      <qui-icon
        icon="search"
        data-test="dash-search"
        [label]="'private.dashboard.search.title' | translate"
        (click)="facade.isSearchOn = true"
      />
    </qui-mobile-header-left-action>
    <qui-mobile-header-right-action headerId="dashboard">
      <qui-icon
        icon="bell"
        data-test="dash-notifications"
        [label]="'private.dashboard.notifications' | translate"
        (click)="openNotifications()"
      />
      <qui-icon
        icon="cog"
        data-test="dash-settings"
        [label]="'private.dashboard.settings' | translate"
        (click)="openSettings()"
      />
    </qui-mobile-header-right-action>
  `,
  styles: `
    :host {
      display: contents;
    }

    qui-icon + qui-icon {
      margin-inline-start: var(--space-6); /* room for two thumbs */
    }
  `,
})
export class DashboardHeaderComponent {
  private readonly activeFlow = inject(ActiveFlow);
  /**
   * The template writes `isSearchOn` through this facade, so it cannot be private. The flow resets
   * the same flag on a change of tab, on `back` and on resume.
   */
  protected readonly facade = inject(DashboardFacade);

  /**
   * Required: a parent that leaves it out fails to compile, and reading it before it is bound
   * throws.
   */
  readonly heading = input.required<string>();

  /**
   * The event bears the flow's own name because `headerDestinations` is keyed that way. It has no
   * data, so the flow starts with an empty object.
   */
  protected openNotifications(): void {
    this.activeFlow.sendEvent({ name: privateNotifications.flowName });
  }

  protected openSettings(): void {
    this.activeFlow.sendEvent({ name: privateSettingsDashboard.flowName });
  }
}
