/*
 * Tests the wheel through a host that binds it as an app would, and the arithmetic of its motion
 * directly. The host feeds each reported value back into the wheel and keeps a record, so a case
 * can check both what is shown and what was reported. Reduced motion is switched on for the
 * wheel's cases, which makes turns end at once instead of over several frames.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiIosSelectorComponent } from './wheel.component';
import { fling, wheelSpeed } from './wheel-motion';

/**
 * The markup in the description is deliberate test data: the cases expect "<b>" in the text
 * content, which holds only if descriptions are shown as plain text.
 */
const numbers = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, place) => ({ value: from + place, description: `<b>${from + place}` }));

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIosSelectorComponent],
  template: `<qui-ios-selector [items]="items()" [selectedValue]="value()" (selectedValueChange)="take($event)" />`,
})
class HostComponent {
  readonly items = signal(numbers(1, 31));
  readonly value = signal<number | null | undefined>(31);
  readonly reported: unknown[] = [];
  take(value: number | null | undefined): void {
    this.reported.push(value);
    this.value.set(value);
  }
}

/**
 * `prepare` runs before the first wait, so what it sets counts as the state the wheel opens with,
 * not as a later change.
 */
const setUp = async (prepare?: (host: HostComponent) => void) => {
  const fixture = TestBed.createComponent(HostComponent);
  const host = fixture.componentInstance;
  prepare?.(host);
  await fixture.whenStable();
  const element: HTMLElement = fixture.nativeElement;
  return {
    host,
    settled: () => fixture.whenStable(),
    chosen: () => element.querySelector('[aria-selected=true]')?.textContent?.trim(),
    wheel: element.querySelector<HTMLElement>('[role=listbox]')!,
  };
};

describe('qui-ios-selector', () => {
  // `animate` asks this query and, on a match, goes straight to the target and calls `done`
  // without requesting a frame.
  beforeEach(() => vi.stubGlobal('matchMedia', () => ({ matches: true })));
  afterEach(() => vi.unstubAllGlobals());

  it('opens on the value that is set and says nothing about it', async () => {
    const { host, chosen } = await setUp();
    expect([chosen(), host.reported]).toEqual(['<b>31', []]);
  });

  // The report matters as much as the display: without it the host would still hold 99 or null
  // while the wheel shows 1.
  it.each([
    ['a value that is not on the wheel', 99],
    ['no value', null],
  ])('takes the first option for %s and reports it', async (_case, value) => {
    const { host, chosen } = await setUp((host) => host.value.set(value));
    expect([chosen(), host.reported]).toEqual(['<b>1', [1]]);
  });

  it('goes back to the last day when the month becomes shorter', async () => {
    const { host, settled, chosen } = await setUp();
    host.items.set(numbers(1, 30));
    await settled();
    expect([chosen(), host.reported]).toEqual(['<b>30', [30]]);
  });

  // Value 20 moves from place 19 to place 5 in the new list, so the wheel has to follow the value
  // and not the place. Nothing is reported, as the value is unchanged.
  it('keeps its value when the options before it go away', async () => {
    const { host, settled, chosen } = await setUp((host) => host.value.set(20));
    host.items.set(numbers(15, 31));
    await settled();
    expect([chosen(), host.reported]).toEqual(['<b>20', []]);
  });

  it('shows a single option once', async () => {
    const { host, settled, wheel } = await setUp();
    host.items.set(numbers(45, 45));
    await settled();
    // Hidden elements are left out of the count; what remains must be a single, selected option.
    const shown = [...wheel.querySelectorAll<HTMLElement>('[data-index]')].filter(
      ({ style }) => style.visibility !== 'hidden',
    );
    expect(shown.map((option) => option.getAttribute('aria-selected'))).toEqual(['true']);
    expect(host.value()).toBe(45);
  });

  it('keeps what it shows when the options are gone for a moment', async () => {
    const { host, settled, chosen } = await setUp();
    host.items.set([]);
    await settled();
    expect(chosen()).toBe('<b>31');
  });

  // From 31, the last option, down leads to 1 and up leads back. The wait in between lets the
  // first value return through the host before the next key.
  it('goes round with the arrow keys', async () => {
    const { host, settled, wheel } = await setUp();
    wheel.dispatchEvent(new KeyboardEvent('keydown', { key: 'ArrowDown' }));
    await settled();
    wheel.dispatchEvent(new KeyboardEvent('keydown', { key: 'ArrowUp' }));
    await settled();
    expect(host.reported).toEqual([1, 31]);
  });
});

describe('the motion of a wheel', () => {
  // At 40 pixels an entry, -0.4 pixels a millisecond is 10 entries a second; 8 would be -200 and
  // is held at -30. A finger at rest yields negative zero, which `toBeCloseTo` accepts as 0.
  it.each([
    ['at rest', 0, 0],
    ['with a slow push upwards', -0.4, 10],
    ['with a wild push downwards', 8, -30],
  ])('is let go %s', (_case, velocity, speed) => expect(wheelSpeed(velocity, 40)).toBeCloseTo(speed));

  // The way is the speed squared over 16, in the direction of the speed, and the time is the speed
  // over 8. So 30 gives 56.25, rounded to entry 56, after 3.75 seconds, and -8 from 2 goes back 4
  // to -2. Targets are not wrapped here.
  it.each([
    [0, 2.4, 2, 0],
    [4, 0, 1, 0.5],
    [8, 0, 4, 1],
    [-8, 2, -2, 1],
    [30, 0, 56, 3.75],
  ])('at %d entries a second from %d it rests at %d after %d s', (speed, from, target, seconds) => {
    expect(fling(from, speed)).toEqual({ target, seconds });
  });
});
