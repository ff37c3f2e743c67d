import { afterEveryRender, Directive, ElementRef, inject, signal } from '@angular/core';

const controls = 'a[href], button, input, select, textarea, [tabindex]';

/** Lets the keyboard scroll a part of the page that holds nothing else to go to, such as long terms. */
@Directive({ selector: '[quiScrollRegion]', host: { '[attr.tabindex]': 'hasControls() ? null : 0' } })
export class QuiScrollRegionDirective {
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;
  protected readonly hasControls = signal(true);

  constructor() {
    afterEveryRender({ read: () => this.hasControls.set(this.host.querySelector(controls) !== null) });
  }
}
