import { Directive, effect, ElementRef, inject, input, output, untracked } from '@angular/core';
import { ControlValueAccessor, NG_VALUE_ACCESSOR } from '@angular/forms';

import { QuiNumberKeys } from './number-keys';
import { QuiReading, QuiTextFormat } from './text-format';

/**
 * An input that keeps only what belongs into it. Forbidden characters go before anybody hears of them, the kept text is
 * shown in its groups, and the cursor stays where the customer types. It makes no difference how a text gets in.
 */
@Directive({
  selector: '[quiTypedText]',
  host: {
    '(input)': 'type($event)',
    '(compositionend)': 'type($event)',
    '(paste)': 'paste($event)',
    '(click)': 'numberKeys.forget()',
    '(blur)': 'leave()',
  },
  providers: [{ provide: NG_VALUE_ACCESSOR, useExisting: QuiTypedTextDirective, multi: true }],
})
export class QuiTypedTextDirective implements ControlValueAccessor {
  private readonly element: HTMLInputElement = inject(ElementRef).nativeElement;
  protected readonly numberKeys = new QuiNumberKeys((text) => this.format().read(text));
  private readonly hasLines = this.element.localName === 'textarea';
  private text = '';
  private report: (text: string) => void = () => undefined;
  private touched: () => void = () => undefined;

  readonly format = input.required<QuiTextFormat>({ alias: 'quiTypedText' });
  /** After every change: the key of a message if it was not taken, or if what a deletion has left can't stay so. */
  readonly refused = output<string | undefined>();

  constructor() {
    // The same text may read differently later, such as an amount when the customer has left the field.
    effect(() => {
      this.format();
      untracked(() => this.refresh());
    });
  }

  writeValue(value: unknown): void {
    this.text = String(value ?? '');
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
    this.numberKeys.forget();
    this.touched();
  }

  protected type(event: Event): void {
    const { value, selectionStart } = this.element;
    const caret = selectionStart ?? value.length;
    const [before, after] = [value.slice(0, caret), value.slice(caret)];
    if (this.isDeletion(before, after, event as InputEvent)) {
      // When only the gap between two groups went, the customer meant the character beside it.
      const isGap = this.removeSeparators(value) === this.removeSeparators(this.show(this.text));
      const gapWay = isGap ? (event as InputEvent).inputType : '';
      const start = /Backward$/.test(gapWay) ? before.slice(0, -1) : before;
      return this.take(start, undefined, /Forward$/.test(gapWay) ? after.slice(1) : after, event);
    }
    const inserted = this.findInserted(before, after, event as InputEvent);
    this.take(before.slice(0, before.length - inserted.length), inserted, after, event);
  }

  /** Done by hand: the browser would take the line breaks out of a text, and join two numbers to one. */
  protected paste(event: ClipboardEvent): void {
    const copied = event.clipboardData?.getData('text');
    const pasted = this.hasLines ? copied : copied?.replace(/[\r\n]+$/, '');
    if (!pasted || this.element.readOnly) {
      return;
    }
    event.preventDefault();
    const { value, selectionStart, selectionEnd } = this.element;
    const after = value.slice(selectionEnd ?? value.length);
    this.take(value.slice(0, selectionStart ?? value.length), pasted, after, event);
  }

  /** A keyboard that composes a word tells all of it each time, also when it has only become shorter. */
  private isDeletion(before: string, after: string, { inputType, isComposing, type }: InputEvent): boolean {
    const isComposed = (isComposing || type === 'compositionend') && !this.format().isNumber;
    const [shown, start, end] = [this.show(this.text), before, after].map((text) => this.removeSeparators(text));
    const hasNothingNew = shown.startsWith(start) && shown.slice(start.length).endsWith(end);
    return !!inputType?.startsWith('delete') || (isComposed && hasNothingNew);
  }

  /** What has come in before the cursor. Not every keyboard tells it. */
  private findInserted(before: string, after: string, { data }: InputEvent): string {
    if (data && before.endsWith(data)) return data;
    const shown = this.show(this.text);
    const kept = shown.slice(0, shown.length - after.length);
    return before.startsWith(kept) && shown.endsWith(after) ? before.slice(kept.length) : before;
  }

  /** Without an `inserted` text it was a deletion. That always works: what is left stays, also if it can't be read. */
  private take(before: string, inserted: string | undefined, after: string, event: Event): void {
    const { isComposing, timeStamp: time } = event as InputEvent;
    const added = inserted ?? '';
    const isTyped = added.length < 2 || isComposing || event.type === 'compositionend';
    const [start, rest] = [before, after].map((part) => this.removeSeparators(part));
    const { text = inserted === undefined ? start + rest : this.text, refusal }: QuiReading = this.format().isNumber
      ? this.numberKeys.read({ before: start, inserted: added, after: rest, isTyped, time })
      : this.readText(start + added + rest);
    // A keyboard that is still composing would put its text in once more.
    if (!isComposing && refusal && inserted !== undefined) this.restore(before, after);
    else if (!isComposing) this.write(text, text.endsWith(rest) ? rest.length : 0);
    if (text !== this.text) {
      this.text = text;
      this.report(text);
    }
    this.refused.emit(refusal);
  }

  /** A single line shows no breaks, so its text has a blank for each: nobody could find a character that isn't seen. */
  private readText(text: string): QuiReading {
    const reading = this.format().read(text);
    if (this.hasLines || reading.refusal) return reading;
    return this.format().read(text.replace(/[\r\n]+/g, ' '));
  }

  /** Shows the text as it was, with what was selected in it: the next key replaces that, too. */
  private restore(before: string, after: string): void {
    const shown = this.show(this.text);
    if (shown !== this.element.value) this.display(shown);
    this.element.setSelectionRange(before.length, shown.length - after.length);
  }

  /** Shows the text with the cursor before as many characters as stood behind it. */
  private write(text: string, countAfter: number): void {
    const shown = this.show(text);
    if (shown === this.element.value) return;
    let caret = shown.length;
    while (caret > 0 && this.removeSeparators(shown.slice(caret)).length < countAfter) caret--;
    this.display(shown);
    this.element.setSelectionRange(caret, caret);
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

  /** The style sheet fits a long number into its box by dividing by its length. */
  private display(shown: string): void {
    this.element.value = shown;
    this.element.style.setProperty('--length', String(shown.length || 1));
  }

  private show(text: string): string {
    return this.format().show?.(text) ?? text;
  }

  private removeSeparators(text: string): string {
    const { separators } = this.format();
    return separators ? text.replace(separators, '') : text;
  }
}
