import { afterNextRender, Directive, ElementRef, inject, signal } from '@angular/core';

const controls = 'a[href], button, input, select, textarea, [tabindex]';

/**
 * Makes what can be tapped usable from the keyboard and known to screen readers as a button.
 * Kit elements that listen to `(click)` get it by themselves; other elements ask for it with `quiPress`.
 */
@Directive({
  selector: '[quiPress], qui-text[click], qui-icon[click], qui-panel[click], qui-list-item[click]',
  host: {
    class: 'qui-press',
    tabindex: '0',
    '[attr.role]': 'role()',
    '(keydown.enter)': 'press($event)',
    '(keydown.space)': 'press($event)',
  },
})
export class QuiPressDirective {
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;
  protected readonly role = signal<'button' | null>('button');

  constructor() {
    // A button must not hold further controls: a screen reader would never reach them.
    afterNextRender(() => {
      if (this.host.querySelector(controls)) this.role.set(null);
    });
  }

  protected press(event: Event): void {
    if (event.target !== this.host) return;
    event.preventDefault();
    this.host.click();
  }
}
