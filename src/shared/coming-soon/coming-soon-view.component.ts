/*
 * Shows the coming-soon message either as a whole page with a header or bare, for use within
 * another page. The message is one template that both branches render, so its inputs and fallback
 * texts are bound in a single place. It stands outside the condition because a template declared
 * in one branch couldn't be reached from the other. In the header, a tap on the button leads to
 * `done`, which hands the way back to the active flow.
 */
import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { ComingSoonMessageComponent } from './coming-soon-message.component';

/** Says that a feature is on its way: the page of a step or, without its header, a part of another page. */
@Component({
  selector: 'app-coming-soon-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ComingSoonMessageComponent,
    NgTemplateOutlet,
    QuiMobileHeaderModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    @if (showDoneHeader()) {
      <qui-shell-container class="qui-shell-container--information">
        <ng-template #quiShellHeaderTemplate>
          <qui-mobile-header id="coming-soon" [type]="3" />
          <qui-mobile-header-right-action headerId="coming-soon">
            <qui-text type="line" fontType="primary-medium" color="quinary" (click)="done()">
              {{ 'common.buttons.done' | translate }}
            </qui-text>
          </qui-mobile-header-right-action>
        </ng-template>
        <ng-container [ngTemplateOutlet]="message" />
      </qui-shell-container>
    } @else {
      <ng-container [ngTemplateOutlet]="message" />
    }
    <ng-template #message>
      <app-coming-soon-message
        [imgPath]="imgPath()"
        [title]="title() || defaultTitle"
        [subtitle]="subtitle() || defaultSubtitle"
      />
    </ng-template>
  `,
})
export class ComingSoonViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly translate = inject(TranslateService);

  /** Without one there is the bank's logo. Texts come translated. */
  readonly imgPath = input<string>();
  /**
   * An empty text counts as missing too, and the default then takes its place.
   */
  readonly title = input<string>();
  readonly subtitle = input<string>();
  /**
   * Set it to false inside another page or sheet; that also takes away the shell container and the
   * button that calls `done`.
   */
  readonly showDoneHeader = input(true);

  /**
   * Translated once, when the component is made: a change of language while it is on screen
   * doesn't reach it. It needs `translate` to be declared above, since fields are initialized in
   * order.
   */
  protected readonly defaultTitle = this.translate.instant('private.comingSoon.page.title') as string;
  protected readonly defaultSubtitle = this.translate.instant('private.comingSoon.page.subtitle') as string;

  /**
   * Sends an event and doesn't navigate by itself, so the flow that is active decides where back
   * leads.
   */
  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
