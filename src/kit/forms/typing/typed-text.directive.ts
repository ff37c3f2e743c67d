import { Directive, effect, ElementRef, inject, input, output, untracked } from '@angular/core';
import { ControlValueAccessor, NG_VALUE_ACCESSOR } from '@angular/forms';

import { QuiTextFormat } from './text-format';

/**
 * An input that keeps only what belongs into it. Forbidden characters go before anybody hears of them, the kept text is
 * shown in its groups, and the cursor stays where the customer types.
 */
@Directive({
  selector: '[quiTypedText]',
  host: { '(input)': 'type($event)', '(paste)': 'paste($event)', '(blur)': 'leave()' },
  providers: [{ provide: NG_VALUE_ACCESSOR, useExisting: QuiTypedTextDirective, multi: true }],
})
export class QuiTypedTextDirective implements ControlValueAccessor {
  private readonly element: HTMLInputElement = inject(ElementRef).nativeElement;
  private text = '';
  private keys = '';
  private report: (text: string) => void = () => undefined;
  private touched: () => void = () => undefined;

  readonly format = input.required<QuiTextFormat>({ alias: 'quiTypedText' });
  /** After every change: the key of a message if a part of it was not taken. */
  readonly refused = output<string | undefined>();

  constructor() {
    // The same text may read differently later, such as an amount when the customer has left the field.
    effect(() => {
      this.format();
      untracked(() => this.refresh());
    });
  }

  writeValue(value: unknown): void {
    this.text = this.keys = String(value ?? '');
    this.refresh();
  }
  registerOnChange(report: (text: string) => void): void {
    this.report = report;
  }
  registerOnTouched(touched: () => void): void {
    this.touched = touched;
  }
  setDisabledState(isDisabled: boolean): void {
    this.element.disabled = isDisabled;
  }

  protected leave(): void {
    this.keys = this.text;
    this.touched();
  }

  protected type(event: Event): void {
    const { data, inputType } = event as InputEvent;
    const caret = this.element.selectionStart ?? this.element.value.length;
    let before = this.element.value.slice(0, caret);
    const after = this.element.value.slice(caret);
    const keys = this.keysAfter(before, data ?? '', after, inputType);
    const meant = this.format().read?.(keys) ?? before + after;
    let text = this.format().clean(meant);
    if (text === this.text && inputType === 'deleteContentBackward' && this.format().separators) {
      // Only the gap before a group went: the customer meant the character before it.
      before = before.slice(0, -1);
      text = this.format().clean(before + after);
    }
    const refusal = this.format().refusal?.(meant);
    this.replace(text, this.removeSeparators(after).length);
    // A stray letter is forgotten at once; digits that were refused still count for what follows.
    this.keys = after || text.startsWith('-') ? text : keys.replace(/[^\p{N}.,٫٬،]/gu, '');
    this.refused.emit(refusal);
  }

  /** What the customer has typed, with the marks that the shown text has lost and without those that it has gained. */
  private keysAfter(before: string, data: string, after: string, inputType: string): string {
    const { read, clean } = this.format();
    const typed = before.endsWith(data) ? data : '';
    const kept = before.slice(0, before.length - typed.length);
    if (typed && !after && kept === this.show(this.text)) return (kept ? this.keys : '') + typed;
    const edited = this.removeSeparators(kept) + typed + this.removeSeparators(after);
    const shortened = this.keys.slice(0, -1);
    const isLastKeyGone = inputType === 'deleteContentBackward' && read?.(shortened) === clean(edited);
    return isLastKeyGone ? shortened : edited;
  }

  /** Done by hand: the browser cuts a text to the maximum length before its blanks and dashes are gone. */
  protected paste(event: ClipboardEvent): void {
    const pasted = event.clipboardData?.getData('text');
    if (!pasted || this.element.readOnly) {
      return;
    }
    event.preventDefault();
    const { value, selectionStart, selectionEnd } = this.element;
    const after = value.slice(selectionEnd ?? value.length);
    const text = value.slice(0, selectionStart ?? value.length) + (this.format().paste?.(pasted) ?? pasted) + after;
    this.replace(this.format().clean(text), this.removeSeparators(after).length);
    this.keys = this.text;
    this.refused.emit(this.format().refusal?.(this.removeSeparators(text)));
  }

  /** Shows the text with the cursor before as many characters as stood behind it. */
  private replace(text: string, countAfter: number): void {
    const shown = this.show(text);
    if (shown !== this.element.value) {
      let caret = shown.length;
      while (caret > 0 && this.removeSeparators(shown.slice(caret)).length < countAfter) {
        caret--;
      }
      this.display(shown);
      this.element.setSelectionRange(caret, caret);
    }
    if (text !== this.text) {
      this.text = text;
      this.report(text);
    }
  }

  private refresh(): void {
    const shown = this.show(this.text);
    const { selectionEnd, selectionStart, value } = this.element;
    if (shown !== value) {
      this.display(shown);
      // Entering a field may select its text and change how it reads: what is typed next must still replace it.
      if (value && selectionStart === 0 && selectionEnd === value.length)
        this.element.setSelectionRange(0, shown.length);
    }
  }

  /** The style sheet fits a long number into its box by its length. */
  private display(shown: string): void {
    this.element.value = shown;
    this.element.style.setProperty('--length', String(shown.length));
  }

  private show(text: string): string {
    return this.format().show?.(text) ?? text;
  }

  private removeSeparators(text: string): string {
    const { separators } = this.format();
    return separators ? text.replace(separators, '') : text;
  }
}
