/*
 * Lists the device questions with a button each and prints the answers below their names. A press
 * runs `ask`, which subscribes to the question's observable and writes each result, or a failure
 * text, into the `answers` signal. The template reads that signal, so a new answer redraws the row
 * under OnPush.
 */
import { JsonPipe } from '@angular/common';
import { ChangeDetectionStrategy, Component, DestroyRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiTextModule } from '#kit/display/text/text.component';

import { PlaygroundFrameComponent } from '../../parts/playground-frame.component';
import { createDeviceQuestions, DeviceQuestion } from './device-questions';

/** What the phone can do; in a browser, what its stand-ins answer. */
@Component({
  selector: 'app-native-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [JsonPipe, PlaygroundFrameComponent, QuiButtonModule, QuiListItemModule, QuiTextModule, TranslatePipe],
  template: `
    <app-playground-frame current="native">
      <qui-text color="secondary" fontSize="xxs">{{ 'playground.native.hint' | translate }}</qui-text>
      @for (question of questions; track question.name) {
        <qui-list-item>
          <qui-list-item-left-content>
            {{ 'playground.native.' + question.name | translate }}
            @if (question.name in answers()) {
              <pre dir="ltr" role="status">{{ answers()[question.name] | json }}</pre>
            }
          </qui-list-item-left-content>
          <qui-list-item-right-content>
            <qui-button type="compact" [text]="'playground.native.ask' | translate" (execute)="ask(question)" />
          </qui-list-item-right-content>
        </qui-list-item>
      }
    </app-playground-frame>
  `,
  styles: `
    pre {
      margin: 0;
      color: var(--ink-600);
      font-size: var(--text-xs);
      white-space: pre-wrap;
      overflow-wrap: anywhere;
    }
  `,
})
export class NativeView {
  /**
   * Kept as a field because `ask` runs on a press, outside an injection context, where
   * takeUntilDestroyed could not find a DestroyRef by itself.
   */
  private readonly destroyRef = inject(DestroyRef);
  private readonly translate = inject(TranslateService);
  /**
   * Has to be made in an initializer like this one, since createDeviceQuestions calls inject().
   */
  protected readonly questions = createDeviceQuestions();
  /**
   * Maps a question's name to its latest answer. The template tests with `in`, not for truth, so
   * an answer of false or null is still shown, while a question not yet asked shows nothing.
   */
  protected readonly answers = signal<Record<string, unknown>>({});

  protected ask({ name, ask }: DeviceQuestion): void {
    // Puts a new object in place of the old one, because a signal compares by identity and would
    // not report a change made inside the same object. Answers to other questions are kept; a
    // second answer to the same question replaces the first.
    const show = (answer: unknown) => this.answers.update((answers) => ({ ...answers, [name]: answer }));
    // Leaving the view ends the subscription, so a late answer from the device no longer reaches
    // the signal.
    ask()
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe({
        next: show,
        // A failure is stored in the same place as an answer: an error with the message 'denied'
        // becomes the translated failure text with that message filled in.
        error: ({ message }: Error) => show(this.translate.instant('playground.native.failed', { message })),
      });
  }
}
