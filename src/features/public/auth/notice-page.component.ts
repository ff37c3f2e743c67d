import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { PageComponent } from '#shared/page/page.component';

import { SwitchLanguageComponent } from './switch-language.component';

/** A page that tells why the login does not go on here. Its buttons are placed inside. The texts come translated. */
@Component({
  selector: 'app-notice-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiIconsModule, SwitchLanguageComponent],
  template: `
    <app-page [canGoBack]="false">
      <app-switch-language headerAction />
      <img src="assets/images/KNQlogo.svg" alt="" />
      <div class="panel">
        <qui-icon icon="exclamation-circle" />
        <h1>{{ title() }}</h1>
        <p>{{ description() }}</p>
      </div>
      <ng-container action><ng-content /></ng-container>
    </app-page>
  `,
  styleUrl: './notice-page.component.scss',
})
export class NoticePageComponent {
  readonly title = input.required<string>();
  readonly description = input.required<string>();
}
