import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';

/** The top of the dashboard, the same above every tab. */
@Component({
  selector: 'app-dashboard-header',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiMobileHeaderModule, TranslatePipe],
  template: `
    <qui-mobile-header id="dashboard" [title]="heading()" />
    <qui-mobile-header-right-action headerId="dashboard">
      <qui-icon
        icon="cog"
        data-test="dash-settings"
        [label]="'private.dashboard.settings' | translate"
        (click)="openSettings()"
      />
    </qui-mobile-header-right-action>
  `,
  styles: ':host { display: contents; }',
})
export class DashboardHeaderComponent {
  private readonly activeFlow = inject(ActiveFlow);

  readonly heading = input.required<string>();

  protected openSettings(): void {
    this.activeFlow.sendEvent({ name: privateSettingsDashboard.flowName });
  }
}
