/*
 * Plays a PIN as a timed sequence in which one digit is visible at a time and the others are
 * replaced by `hiddenCharacter`. The sequence starts when the component is initialised, runs on an
 * RxJS timer and writes each picture into the `pin` signal, from which the template draws. After
 * the last step all places are hidden and `finished` is emitted. Destroying the component earlier
 * stops the timer, and `finished` then stays silent.
 */
import {
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  inject,
  input,
  OnInit,
  output,
  signal,
  ViewEncapsulation,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { take, timer } from 'rxjs';

import { QuiFormFieldInputBase, QuiLabelType } from '../field/form-field-input-base';
import { QuiFormFieldInputWrapperComponent } from '../field/input-wrapper/input-wrapper.component';
import { QuiPinViewerFieldModel } from '../models/viewer-field.model';

const PIN_ITERATION_MAX = 3;
/**
 * In milliseconds, for each digit: a PIN of four digits takes 3 × 4 = 12 seconds.
 */
const SHOW_PIN_TIMEOUT = 1000;

/** Shows a PIN one digit at a time, three times over, and hides it for good. */
@Component({
  selector: 'qui-pin-viewer-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiFormFieldInputWrapperComponent],
  host: { class: 'qui-form-field--pin-viewer' },
  template: `
    <qui-form-field-input-wrapper [field]="this">
      <ng-template #input>
        <div class="qui-form-field__text" dir="ltr">
          @for (digit of pin(); track $index) {
            <span class="qui-form-field__pin">{{ digit }}</span>
          }
        </div>
      </ng-template>
    </qui-form-field-input-wrapper>
  `,
  styleUrl: './viewer-fields.scss',
})
export class QuiPinViewerFieldComponent extends QuiFormFieldInputBase<QuiPinViewerFieldModel> implements OnInit {
  private readonly destroyRef = inject(DestroyRef);

  override readonly labelType = input<QuiLabelType>('default');
  /** Drawn in place of a hidden digit. */
  readonly hiddenCharacter = input('');

  /** The PIN was shown and is hidden now. */
  readonly finished = output<void>();

  protected readonly pin = signal<readonly string[]>([]);

  /**
   * The model is an input and can't be read before this hook. Its value is read once, so a later
   * change doesn't restart the sequence.
   */
  ngOnInit(): void {
    const digits = Array.from(String(this.model().value));
    // An empty value gives 0, and `take(0)` ends at once without emitting `finished`.
    const count = digits.length * PIN_ITERATION_MAX;
    // With four digits, step 5 shows index 1, the second digit in the second round. From step 12
    // on no index matches and everything is hidden.
    const show = (step: number) =>
      this.pin.set(
        digits.map((digit, index) => (step < count && index === step % digits.length ? digit : this.hiddenCharacter())),
      );
    // The timer first fires after a full interval, so the first digit is drawn here.
    show(0);
    timer(SHOW_PIN_TIMEOUT, SHOW_PIN_TIMEOUT)
      .pipe(take(count), takeUntilDestroyed(this.destroyRef))
      .subscribe((passed) => {
        // `passed` counts from 0 and step 0 is already drawn. With 12 steps the last `passed` is
        // 11, and `show(12)` hides the PIN before `finished` is emitted.
        show(passed + 1);
        if (passed + 1 === count) {
          this.finished.emit();
        }
      });
  }
}

/** What a screen imports to show a PIN. */
export const QuiPinViewerFieldModule = [QuiPinViewerFieldComponent] as const;
