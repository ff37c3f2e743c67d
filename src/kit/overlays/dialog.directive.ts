import { afterEveryRender, afterNextRender, Directive, ElementRef, inject, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

const headings = 'h1, h2, h3, h4, h5, h6, [class*="__title"]';

/** Makes an element a dialog that takes the focus when it opens and is called after the first heading in it. */
@Directive({
  selector: '[quiDialog]',
  host: { role: 'dialog', 'aria-modal': 'true', tabindex: '-1', '[attr.aria-label]': 'name()' },
})
export class QuiDialogDirective {
  private readonly translate = inject(TranslateService);
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;
  protected readonly name = signal('');

  constructor() {
    // The focus goes to the dialog itself: in its first field it would bring up the keyboard before anything is read.
    afterNextRender(() => {
      if (!this.host.contains(document.activeElement)) this.host.focus({ preventScroll: true });
    });
    afterEveryRender({
      read: () => {
        const texts = [...this.host.querySelectorAll(headings)].map(({ textContent }) => textContent?.trim());
        this.name.set(texts.find(Boolean) ?? this.translate.instant('qui-component.dialog'));
      },
    });
  }
}
