/*
 * Sends made-up touches to the window and checks when the directive emits a refresh and when it
 * gives scrolling back. Fake timers stand in for its delays.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { PullToRefreshDirective } from './pull-to-refresh.directive';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PullToRefreshDirective],
  template: `<div appPullToRefresh [ptrDisabled]="isOff()" (ptrRefresh)="refreshes = refreshes + 1"></div>`,
})
class PageComponent {
  readonly isOff = signal(false);
  refreshes = 0;
}

describe('a pull on the page', () => {
  const create = () => {
    const fixture = TestBed.createComponent(PageComponent);
    fixture.detectChanges();
    const page = fixture.componentInstance;
    const content: HTMLElement = fixture.nativeElement.firstElementChild;
    // The listeners sit on the window and read only `touches` and `target`, so a plain event with
    // one touch is enough.
    const touch = (type: string, pageY = 0) => {
      window.dispatchEvent(Object.assign(new Event(type), { touches: [{ pageY }] }));
      // Runs the timer without delay that sets `overflowY` to hidden after a move.
      vi.advanceTimersByTime(0);
    };
    const pull = (distance: number) => {
      touch('touchstart', 100);
      touch('touchmove', 100 + distance);
      touch('touchend');
    };
    return { fixture, page, content, touch, pull };
  };

  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  // The threshold lies between the first two cases: 259 gives 129.5 + 0.5 * 20.5 = 139.75, just
  // under 140, and 260 gives 130 + 10 = 140.
  it.each([
    ['too short', 259, 0],
    ['long enough', 260, 1],
    ['upwards', -400, 0],
  ])('that is %s', (_case, distance, refreshes) => {
    const { page, pull } = create();
    pull(distance);
    expect(page.refreshes).toBe(refreshes);
  });

  it('lets the page scroll again when it is over', () => {
    const { content, pull } = create();
    pull(300);
    expect(content.style.overflowY).toBe('hidden');
    // After a refresh the reset waits 1500 ms.
    vi.advanceTimersByTime(1500);
    expect(content.style.overflowY).toBe('');
    // This pull reaches only 100, so the end of the touch resets at once, without that wait.
    pull(100);
    vi.advanceTimersByTime(10);
    expect(content.style.overflowY).toBe('');
  });

  it('that began by scrolling does not refresh, the next one does', () => {
    const { page, content, touch, pull } = create();
    touch('touchstart', 100);
    // Away from the top during the first move: the whole touch now counts as scrolling, even
    // though the second move, 600 further down, would be long enough.
    content.scrollTop = 50;
    touch('touchmove', 300);
    content.scrollTop = 0;
    touch('touchmove', 700);
    touch('touchend');
    expect(page.refreshes).toBe(0);
    pull(300);
    expect(page.refreshes).toBe(1);
  });

  it('does nothing while something else needs the movement', () => {
    const { fixture, page, pull } = create();
    page.isOff.set(true);
    // Carries `isOff` into the directive's input before the touches begin.
    fixture.detectChanges();
    pull(300);
    expect(page.refreshes).toBe(0);
  });
});
