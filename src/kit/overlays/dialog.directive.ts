import { afterEveryRender, afterNextRender, Directive, ElementRef, inject, Injector, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { tappedControl } from '../display/press/tapped-control';

const headings = 'h1, h2, h3, h4, h5, h6, [class*="__title"]';

/** Makes an element a dialog that takes the focus when it opens and is called after the first heading in it. */
@Directive({
  selector: '[quiDialog]',
  host: {
    role: 'dialog',
    'aria-modal': 'true',
    tabindex: '-1',
    '[attr.aria-label]': 'name()',
    '(click)': 'keepFocus($event)',
  },
})
export class QuiDialogDirective {
  private readonly translate = inject(TranslateService);
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;
  private readonly injector = inject(Injector);
  protected readonly name = signal('');

  constructor() {
    // The focus goes to the dialog itself: in its first field it would bring up the keyboard before anything is read.
    afterNextRender(() => this.takeFocus());
    afterEveryRender({
      read: () => {
        const texts = [...this.host.querySelectorAll(headings)].map(({ textContent }) => textContent?.trim());
        this.name.set(texts.find(Boolean) ?? this.translate.instant('qui-component.dialog'));
      },
    });
  }

  /** A tap may take its own control away, such as one that leads to the next step of a sheet. */
  protected keepFocus(event: Event): void {
    const control = tappedControl(event);
    afterNextRender(() => control.isConnected || this.takeFocus(), { injector: this.injector });
  }

  private takeFocus(): void {
    if (!this.host.contains(document.activeElement)) this.host.focus({ preventScroll: true });
  }
}
