/*
 * Draws a tab control whose tabs and marks come from signals of a small screen, and records what
 * each tab emits. The screen never writes those events back into its marks, so the tests also show
 * that the control settles by itself. Each change waits until rendering is stable, because the
 * control corrects the active tabs only after a render.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiTabsModule } from './tab-control.component';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiTabsModule],
  template: `
    @if (active(); as active) {
      <qui-tab-control>
        @for (name of names(); track name) {
          <qui-tab-item
            [label]="name"
            [isActive]="active.includes(name)"
            (isActiveChange)="events.push(name + ' ' + $event)"
          >
            Content of {{ name }}
          </qui-tab-item>
        }
      </qui-tab-control>
    }
  `,
})
class ScreenComponent {
  readonly names = signal(['A', 'B', 'C']);
  /**
   * While this is undefined no control is drawn, so the first marks are there from its first
   * render; an empty list does draw it.
   */
  readonly active = signal<string[] | undefined>(undefined);
  readonly events: string[] = [];
}

describe('qui-tab-control', () => {
  async function create(active: string[] = []) {
    const fixture = TestBed.createComponent(ScreenComponent);
    const screen = fixture.componentInstance;
    const page: HTMLElement = fixture.nativeElement;
    const setActive = async (...names: string[]) => {
      screen.active.set(names);
      await fixture.whenStable();
      return screen.events.splice(0);
    };
    return {
      fixture,
      screen,
      setActive,
      events: await setActive(...active),
      tabs: () => [...page.querySelectorAll<HTMLElement>('[role=tab]')],
      content: () => page.querySelector('.qui-tab-control__content')?.textContent?.trim(),
    };
  }

  // With B and C marked, both are switched off before B is switched on, hence two false events and
  // one true. A was never active and stays silent.
  it.each([
    ['none', [], ['A true'], 'A'],
    ['one', ['B'], [], 'B'],
    ['two', ['B', 'C'], ['B false', 'C false', 'B true'], 'B'],
  ])('keeps exactly one tab active when the screen marks %s', async (_case, marked, expected, shown) => {
    const { events, content } = await create(marked);
    expect(events).toEqual(expected);
    expect(content()).toBe(`Content of ${shown}`);
  });

  it('follows the screen, and goes back to the first tab when none is left', async () => {
    const { setActive, content } = await create(['A']);
    // A was active before, so the newly marked B wins although A comes first.
    expect(await setActive('A', 'B')).toEqual(['A false', 'B false', 'B true']);
    expect(content()).toBe('Content of B');
    expect(await setActive()).toEqual(['A true']);
    expect(content()).toBe('Content of A');
  });

  it('changes with a press and with the arrow keys, and keeps the active tab when another one arrives', async () => {
    const { fixture, screen, tabs, content } = await create();
    tabs()[2].click();
    await fixture.whenStable();
    expect(content()).toBe('Content of C');
    screen.names.update((names) => ['Z', ...names]);
    await fixture.whenStable();
    expect(content()).toBe('Content of C');
    // With Z in front, C is the last of four: (3 + 1) % 4 = 0 leads round to Z.
    tabs()[3].dispatchEvent(new KeyboardEvent('keydown', { key: 'ArrowRight' }));
    await fixture.whenStable();
    expect(content()).toBe('Content of Z');
  });
});
