import { ChangeDetectionStrategy, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { BankQuestion } from './bank-question';

/**
 * A page of a journey before the login: one question, the way back, and the next action always in reach.
 *
 *     <app-question-page pageId="newPassword" [title]="…" [description]="…" (back)="back()" (cancel)="cancel()">
 *       <qui-form>…</qui-form>
 *       <qui-button pageAction … />
 *     </app-question-page>
 */
@Component({
  selector: 'app-question-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiMobileHeaderModule, QuiShellModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-shell-container class="qui-shell-container--public">
      <ng-template #quiShellHeaderTemplate>
        <qui-mobile-header [id]="pageId()" />
        <qui-mobile-header-left-action [headerId]="pageId()">
          @if (canGoBack()) {
            <qui-icon icon="chevronLeft" [label]="'common.buttons.back' | translate" (click)="back.emit()" />
          } @else {
            <qui-text type="link" (click)="cancel.emit()">{{ 'common.buttons.cancel' | translate }}</qui-text>
          }
        </qui-mobile-header-left-action>
        <qui-mobile-header-right-action [headerId]="pageId()">
          <ng-content select="[headerAction]">
            @if (canGoBack()) {
              <qui-text type="link" (click)="cancel.emit()">{{ 'common.buttons.cancel' | translate }}</qui-text>
            }
          </ng-content>
        </qui-mobile-header-right-action>
      </ng-template>

      <div class="qui-page--layout">
        <div class="qui-page--layout-info">
          <h1>{{ title() }}</h1>
          <p class="lead">
            <ng-content select="[lead]">{{ description() }}</ng-content>
          </p>
          <ng-content />
        </div>
        <div class="qui-page--layout-action">
          <p class="problem" role="alert">
            @if (question?.problem(); as text) {
              {{ text | translate }}
            }
          </p>
          <ng-content select="[pageAction]" />
        </div>
      </div>
    </qui-shell-container>
  `,
  styles: `
    h1 {
      margin-block: var(--space-6) var(--space-1);
    }
    .lead {
      margin-block-end: var(--space-6);
      color: var(--ink-600);
    }
    .problem:not(:empty) {
      margin-block: var(--space-3);
      color: var(--bad-700);
      text-align: center;
    }
  `,
})
export class QuestionPageComponent {
  protected readonly question = inject(BankQuestion, { optional: true });

  /** Names the page's header. */
  readonly pageId = input.required<string>();
  readonly title = input.required<string>();
  readonly description = input<string>();
  /** Without a way back the journey can still be given up. */
  readonly canGoBack = input(true);

  readonly back = output();
  // eslint-disable-next-line @angular-eslint/no-output-native -- what the word on the page says
  readonly cancel = output();
}
