/*
 * Drives a real swipe container, with one action on its right side, through pointer, focus and
 * language changes in a single run. The steps build on each other: each starts from the position
 * the previous one left. After each step both the emitted positions and the scroll offset are
 * compared.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiLanguageService } from '#kit/services/language.service';

import { QuiSwipeContainerModule } from './swipe-container.component';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiSwipeContainerModule],
  template: `
    <qui-swipe-container (positionChange)="positions.push($event)">
      <ng-template #mainContent>Electricity</ng-template>
      <ng-template #rightContent><button>Delete</button></ng-template>
    </qui-swipe-container>
  `,
})
class ScreenComponent {
  readonly positions: string[] = [];
}

it('opens by a swipe or when the keyboard reaches an action, and keeps its place when the language turns round', async () => {
  // Only the right content gets a width, 80, so closed lies at 0 and swipedLeft at 0 + 80.
  vi.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockImplementation(function (this: HTMLElement) {
    return this.className.includes('right-content') ? 80 : 0;
  });
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 300, 60));
  const fixture = TestBed.createComponent(ScreenComponent);
  await fixture.whenStable();
  const { positions } = fixture.componentInstance;
  const row = (fixture.nativeElement as HTMLElement).querySelector('qui-swipe-container') as HTMLElement;
  // Every event of one swipe carries the same pointer id, so that the three belong to one gesture.
  const swipe = (from: number, to: number) => {
    for (const [type, clientX] of [
      ['pointerdown', from],
      ['pointermove', to],
      ['pointerup', to],
    ] as const)
      row.dispatchEvent(new PointerEvent(type, { clientX, isPrimary: true, pointerId: 1 }));
  };
  // Emptying the list with splice leaves only new events for the next check. The first placing
  // emits too.
  expect([positions.splice(0), row.scrollLeft]).toEqual([['closed'], 0]);
  swipe(250, 190);
  expect([positions.splice(0), row.scrollLeft]).toEqual([['swipedLeft'], 80]);
  swipe(190, 250);
  expect([positions.splice(0), row.scrollLeft]).toEqual([['closed'], 0]);
  row.querySelector('button')?.dispatchEvent(new FocusEvent('focusin', { bubbles: true }));
  expect([positions.splice(0), row.scrollLeft]).toEqual([['swipedLeft'], 80]);
  TestBed.inject(QuiLanguageService).currentLanguageCode = 'ar';
  await fixture.whenStable();
  // The screen still asks for closed, yet the open row stays open, with its offset negated.
  expect([positions.splice(0), row.scrollLeft]).toEqual([['swipedLeft'], -80]);
  localStorage.clear();
  vi.restoreAllMocks();
});
