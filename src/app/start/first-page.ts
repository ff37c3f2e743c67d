import { afterNextRender, DOCUMENT, inject, Injectable, Injector } from '@angular/core';

/** So long the first page has the phone to itself, for coming in and for the keyboard, unless the customer is faster. */
const UNDISTURBED_MS = 1000;

/** Tells when the work may begin that the start has put off. */
@Injectable({ providedIn: 'root' })
export class FirstPage {
  private readonly document = inject(DOCUMENT);
  private readonly injector = inject(Injector);
  private settle!: () => void;

  readonly settled = new Promise<void>((resolve) => (this.settle = resolve));

  /** Called once the first flow has chosen its page. */
  async whenDrawn(): Promise<void> {
    this.document.addEventListener('input', this.settle, { once: true });
    await new Promise((resolve) => afterNextRender(() => setTimeout(resolve), { injector: this.injector }));
    setTimeout(this.settle, UNDISTURBED_MS);
  }
}
