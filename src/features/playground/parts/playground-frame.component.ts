/*
 * Draws the shell around each part of the showcase: a header with a row of step buttons, and the
 * part's own content projected below it. A step button does not navigate by itself; it sends an
 * event to the active flow, whose handler for the current step decides where to go. The language
 * link and the close icon bypass that flow and work on the language service and the flow manager
 * directly.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowManager } from '#core/flows/flow-manager';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiLanguageService } from '#kit/services/language.service';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { playground } from '../playground.flow-names';

/** What the three parts of the showcase share: the way out, the way to each other and the change of language. */
@Component({
  selector: 'app-playground-frame',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiIconsModule, QuiMobileHeaderModule, QuiShellModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-shell-container class="qui-shell-container--public">
      <ng-template #quiShellHeaderTemplate>
        <qui-mobile-header id="playground" [type]="3" [title]="'playground.title' | translate" />
        @if (canLeave) {
          <qui-mobile-header-left-action headerId="playground">
            <qui-icon icon="times" [label]="'playground.close' | translate" (click)="leave()" />
          </qui-mobile-header-left-action>
        }
        <qui-mobile-header-right-action headerId="playground">
          <qui-text type="link" [attr.lang]="otherLanguage().code" (click)="switchLanguage()">
            {{ otherLanguage().name }}
          </qui-text>
        </qui-mobile-header-right-action>
        <nav class="qui-tabs__navigation">
          @for (step of steps; track step) {
            <qui-button
              type="compact"
              typeStyle="primary"
              [class.isActive]="step === current()"
              [text]="'playground.nav.' + step | translate"
              (execute)="show(step)"
            />
          }
        </nav>
      </ng-template>
      <ng-content />
    </qui-shell-container>
  `,
})
export class PlaygroundFrameComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly flowManager = inject(FlowManager);
  private readonly language = inject(QuiLanguageService);

  readonly current = input.required<string>();

  /**
   * Each value serves twice, as the end of the button's text key and as the event name: "native"
   * gives "playground.nav.native" and the event "native". The buttons stand in the order of the
   * object's keys.
   */
  protected readonly steps = Object.values(playground.steps);
  /**
   * Read once, when the frame is created, so a later change of the stack does not show or hide the
   * icon. A stack of one flow gives false, since there is nothing beneath it to return to; two
   * give true.
   */
  protected readonly canLeave = this.flowManager.flowStack.length > 1;
  /**
   * Takes the first language that is not the current one, compared by identity. With languages A
   * and B it alternates between them; with A alone it falls back to A, so the link still has a
   * name and a code to show.
   */
  protected readonly otherLanguage = computed(() => {
    const { currentLanguage, availableLanguages } = this.language;
    return availableLanguages.find((language) => language !== currentLanguage) ?? currentLanguage;
  });

  /**
   * The event of the step already shown matches no branch in PlaygroundFlow, so a tap on the
   * active button changes nothing.
   */
  protected show(step: string): void {
    this.activeFlow.sendEvent({ name: step });
  }

  protected switchLanguage(): void {
    this.language.currentLanguage = this.otherLanguage();
  }

  /**
   * The result is dropped on purpose with void: nothing in the frame waits for the reset or acts
   * on its outcome.
   */
  protected leave(): void {
    void this.flowManager.resetFlowStack();
  }
}
