/*
 * Adds the class for a normal or bold text and warns about other values.
 */
import { Directive, effect, ElementRef, inject, input } from '@angular/core';

/** Marks an element with the weight of its text: `<span quiFontWeight="bold">`. */
@Directive({ selector: '[quiFontWeight]' })
export class QuiFontWeightDirective {
  readonly quiFontWeight = input<string>();

  constructor() {
    const { classList } = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    // Runs again when the input changes. Undefined stays silent, but the bare attribute gives an
    // empty string, which warns.
    effect(() => {
      const weight = this.quiFontWeight();
      if (weight === 'normal' || weight === 'bold') classList.add(`qui-font-weight-${weight}`);
      else if (weight !== undefined) console.warn('QuiFontWeightDirective: Invalid Weight value');
    });
  }
}
