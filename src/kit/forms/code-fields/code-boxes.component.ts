import {
  ChangeDetectionStrategy,
  Component,
  effect,
  ElementRef,
  inject,
  input,
  output,
  signal,
  untracked,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { merge } from 'rxjs';

import { QuiOtpFieldModel } from '../models/code-field.model';

/**
 * A box for each digit of a code. The entry goes from the first box to the last; a code that is pasted, offered by the
 * keyboard or set by the screen fills them all.
 */
@Component({
  selector: 'qui-code-boxes',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [TranslatePipe],
  host: {
    class: 'qui-code-boxes',
    dir: 'ltr',
    role: 'group',
    '[attr.aria-label]': 'model().label || null',
    '(focusout)': 'hasLeft = host.ownerDocument.hasFocus()',
  },
  template: `
    @for (digit of digits(); track $index) {
      <span [class]="name() + '__slot'">
        <input
          inputmode="numeric"
          [class]="name() + '__input'"
          [class.hasDigit]="!!digit"
          [id]="$first ? model().id : model().id + '_' + $index"
          [type]="isHidden() ? 'password' : 'text'"
          [value]="digit"
          [disabled]="isDisabled($index)"
          [attr.autocomplete]="autocomplete()"
          [attr.tabindex]="$index === codeIndex() ? null : -1"
          [attr.aria-invalid]="model().hasErrorsToView() || null"
          [attr.aria-label]="
            'qui-component.form.code-digit' | translate: { position: $index + 1, length: digits().length }
          "
          (keydown.backspace)="onBackspace($event, $index)"
          (input)="onInput($event, $index)"
          (focus)="onFocusSlot($event, $index)"
        />
      </span>
    }
  `,
  styleUrl: './code-boxes.component.scss',
})
export class QuiCodeBoxesComponent {
  protected readonly host: HTMLElement = inject(ElementRef).nativeElement;

  readonly model = input.required<QuiOtpFieldModel>();
  /** What the classes of slots and inputs begin with. */
  readonly name = input.required<string>();
  readonly autocomplete = input('off');
  readonly isHidden = input(false);

  /** Every box has its digit, and the model's value is the code. Once for each code: a second time would send it twice. */
  readonly completed = output<void>();

  protected readonly digits = signal<readonly string[]>([]);
  protected readonly codeIndex = signal(0);
  /** False while the customer only looks up the code in another app. */
  protected hasLeft = true;
  private reportedCode = '';

  constructor() {
    effect((onCleanup) => {
      const model = this.model();
      const changes = merge(model.valueChange$, model.modelChange$).subscribe(() => this.followModel());
      onCleanup(() => changes.unsubscribe());
      untracked(() => {
        this.reportedCode = model.value; // Nobody has entered what was there before.
        this.showCode(model.value);
      });
    });
  }

  /** Puts the cursor where the entry goes on. */
  focus(): void {
    this.focusOnIndex(this.codeIndex());
  }

  /** A box waits until the entry has reached it. */
  protected isDisabled(index: number): boolean {
    return this.model().disabled || (index > this.codeIndex() && !this.digits()[index]);
  }

  protected onFocusSlot({ relatedTarget, target }: FocusEvent, index: number): void {
    const isEntered = this.hasLeft && !this.host.contains(relatedTarget as Node | null);
    if (isEntered && this.model().onFocusShouldReset && this.model().value) {
      this.model().value = '';
    } else {
      this.codeIndex.set(index);
      (target as HTMLInputElement).select(); // The next digit replaces the one that is there.
    }
  }

  protected onInput(event: Event, index: number): void {
    const box = event.target as HTMLInputElement;
    const { data, inputType } = event as InputEvent;
    const entered = this.model().clean(data ?? box.value);
    if (inputType?.startsWith('delete')) {
      this.keep(index, index); // Phones may tell of their Backspace key in this way only.
    } else if (entered) {
      this.write(entered.length === this.digits().length ? 0 : index, entered);
    } else if ((data ?? box.value).length > 1) {
      this.model().showErrorsInView(); // a text without the code
    }
    box.value = this.digits()[index];
  }

  /** Takes the digit of this box, or of the one before when this one is empty. The first box keeps its digit. */
  protected onBackspace(event: Event, index: number): void {
    event.preventDefault();
    const current = index && !this.digits()[index] ? index - 1 : index;
    this.keep(index ? current : 1, current);
  }

  private write(start: number, text: string): void {
    const digits = this.digits().map((digit, index) => text[index - start] ?? digit);
    this.enter(digits, Math.min(start + text.length, digits.length - 1));
  }

  /** Keeps the first digits; the boxes behind them start anew. */
  private keep(count: number, current: number): void {
    this.enter(
      this.digits().map((digit, index) => (index < count ? digit : '')),
      current,
    );
  }

  private enter(digits: readonly string[], current: number): void {
    this.digits.set(digits);
    this.focusOnIndex(current);
    this.model().value = digits.join('');
  }

  private followModel(): void {
    const { value: code, pinCodeLength } = this.model();
    const isComplete = code.length === pinCodeLength;
    if (!code || isComplete || pinCodeLength !== this.digits().length) {
      this.showCode(isComplete ? code : '');
    }
    const isNew = isComplete && code !== this.reportedCode;
    this.reportedCode = isComplete ? code : '';
    if (isNew) {
      this.completed.emit();
    }
  }

  private showCode(code: string): void {
    const length = this.model().pinCodeLength;
    if (code === this.digits().join('') && length === this.digits().length) {
      return;
    }
    this.digits.set(Array.from({ length }, (_, index) => code[index] ?? ''));
    this.codeIndex.set(code ? length - 1 : 0);
    if (this.host.contains(this.host.ownerDocument.activeElement)) {
      this.focus();
    }
  }

  private focusOnIndex(index: number): void {
    const box = this.host.querySelectorAll('input')[index];
    this.codeIndex.set(index);
    if (box && !this.model().disabled) {
      box.disabled = false; // The cursor moves on before the view is drawn anew.
      box.focus();
    }
  }
}
