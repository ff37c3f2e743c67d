/*
 * Renders four regions, two without anything the Tab key reaches and two with a control, and
 * compares their `tabindex`.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiScrollRegionDirective } from './scroll-region.directive';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiScrollRegionDirective],
  template: `
    <div quiScrollRegion><h1 tabindex="-1">Insurance</h1></div>
    <div quiScrollRegion><input disabled /></div>
    <div quiScrollRegion><button>Pay</button></div>
    <div quiScrollRegion><span tabindex="0">Learn more</span></div>
  `,
})
class RegionsComponent {}

it('is reached by the Tab key itself only where nothing inside it is', async () => {
  const fixture = TestBed.createComponent(RegionsComponent);
  // The directive looks for controls only after a render, so the attribute needs another pass
  // before it is right.
  await fixture.whenStable();
  const regions: HTMLElement[] = [...fixture.nativeElement.querySelectorAll('div')];
  // A heading with -1 and a disabled input don't count as reachable; a button and a span with 0
  // do.
  expect(regions.map((region) => region.getAttribute('tabindex'))).toEqual(['0', '0', null, null]);
});
