import { afterEveryRender, Directive, ElementRef, inject, signal } from '@angular/core';

/** A heading that takes the focus when its page comes in has -1: the Tab key doesn't reach it. */
const controls = 'a[href], :is(button, input, select, textarea):enabled, [tabindex]:not([tabindex="-1"])';

/** Lets the keyboard scroll a part of the page that holds nothing else to go to, such as long terms. */
@Directive({ selector: '[quiScrollRegion]', host: { '[attr.tabindex]': 'hasControls() ? null : 0' } })
export class QuiScrollRegionDirective {
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;
  protected readonly hasControls = signal(true);

  constructor() {
    afterEveryRender({ read: () => this.hasControls.set(this.host.querySelector(controls) !== null) });
  }
}
