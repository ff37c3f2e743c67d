import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { SwitchLanguageComponent } from './switch-language.component';

/** A page that tells why the login does not go on here. Its buttons are placed inside. The texts come translated. */
@Component({
  selector: 'app-notice-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiMobileHeaderModule, QuiShellModule, SwitchLanguageComponent],
  template: `
    <qui-shell-container class="qui-shell-container--public">
      <ng-template #quiShellHeaderTemplate>
        <qui-mobile-header id="tundraRedirectedView" />
        <qui-mobile-header-right-action headerId="tundraRedirectedView">
          <app-switch-language />
        </qui-mobile-header-right-action>
      </ng-template>
      <div class="qui-page--layout">
        <div class="qui-page--layout-info">
          <img src="assets/images/KNQlogo.svg" alt="" />
          <div class="panel">
            <qui-icon icon="exclamation-circle" />
            <h1>{{ title() }}</h1>
            <p>{{ description() }}</p>
          </div>
        </div>
        <div class="qui-page--layout-action"><ng-content /></div>
      </div>
    </qui-shell-container>
  `,
  styleUrl: './notice-page.component.scss',
})
export class NoticePageComponent {
  readonly title = input.required<string>();
  readonly description = input.required<string>();
}
