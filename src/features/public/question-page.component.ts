import { ChangeDetectionStrategy, Component, computed, DestroyRef, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import type { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { BankProblemComponent } from './bank-problem.component';
import { BankQuestion } from './bank-question';

/**
 * A page of a journey before the login: one question, the way back, and the next action always in reach.
 *
 *     <app-question-page pageId="newPassword" [title]="…" [form]="form" [nextText]="…" (next)="save()" (back)="…">
 *       <qui-password-field [model]="form.password" />
 *     </app-question-page>
 *
 * `next` comes only when the form is valid and no `BankQuestion` of the page is under way.
 */
@Component({
  selector: 'app-question-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    BankProblemComponent,
    QuiButtonModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiIconsModule,
    QuiMobileHeaderModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './question-page.component.html',
  styleUrl: './question-page.component.scss',
})
export class QuestionPageComponent {
  protected readonly question = inject(BankQuestion, { optional: true });

  /** Names the page's header. */
  readonly pageId = input.required<string>();
  readonly title = input.required<string>();
  /** In its place a text with more than words can be placed inside, marked `lead`. */
  readonly description = input<string>();
  /** Without a way back the journey can still be given up. */
  readonly canGoBack = input(true);
  /** The page's form ends with it. */
  readonly form = input<QuiFormModel>();
  /** What else must be right before the customer can go on. */
  readonly canGoOn = input(true);
  /** What the button does; without it there is nothing to do yet. */
  readonly nextText = input.required<string | undefined>();
  readonly nextId = input('next');

  readonly back = output();
  // eslint-disable-next-line @angular-eslint/no-output-native -- what the word on the page says
  readonly cancel = output();
  readonly next = output();

  protected readonly isBusy = computed(() => !!this.question?.isBusy());
  protected readonly isReady = computed(() => this.canGoOn() && this.form()?.getValid() !== false && !this.isBusy());

  constructor() {
    inject(DestroyRef).onDestroy(() => this.form()?.dispose());
  }

  protected goOn(): void {
    this.form()?.showErrorsInView();
    if (this.isReady()) this.next.emit();
  }
}
