import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { ComingSoonMessageComponent } from './coming-soon-message.component';

/** Says that a feature is on its way, as the page of a step or inside another page. Its texts come translated. */
@Component({
  selector: 'app-coming-soon-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ComingSoonMessageComponent, QuiMobileHeaderModule, QuiShellModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-shell-container class="qui-shell-container--public qui-shell-container--information">
      @if (showDoneHeader()) {
        <qui-mobile-header id="coming-soon" [type]="3" />
        <qui-mobile-header-right-action headerId="coming-soon">
          <qui-text type="line" fontType="primary-medium" color="quinary" (click)="done()">
            {{ 'common.buttons.done' | translate }}
          </qui-text>
        </qui-mobile-header-right-action>
      }
      <app-coming-soon-message
        [imgPath]="imgPath()"
        [title]="title() || defaultTitle"
        [subtitle]="subtitle() || defaultSubtitle"
      />
    </qui-shell-container>
  `,
  styles: ':host { position: relative; display: block; min-block-size: 24rem; }',
})
export class ComingSoonViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly translate = inject(TranslateService);

  readonly imgPath = input<string>();
  readonly title = input<string>();
  readonly subtitle = input<string>();
  readonly showDoneHeader = input(true);

  protected readonly defaultTitle = this.translate.instant('private.comingSoon.page.title') as string;
  protected readonly defaultSubtitle = this.translate.instant('private.comingSoon.page.subtitle') as string;

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
