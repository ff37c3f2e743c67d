import { DOCUMENT, inject, Injectable } from '@angular/core';

/** So long the first page has the phone to itself, for coming in and for the keyboard, unless the customer is faster. */
const UNDISTURBED_MS = 600;

/** Tells when the work may begin that the start has put off. */
@Injectable({ providedIn: 'root' })
export class FirstPage {
  private readonly document = inject(DOCUMENT);
  private settle!: () => void;

  readonly settled = new Promise<void>((resolve) => (this.settle = resolve));

  setAsShown(): void {
    setTimeout(this.settle, UNDISTURBED_MS);
    this.document.addEventListener('input', this.settle, { once: true });
  }
}
