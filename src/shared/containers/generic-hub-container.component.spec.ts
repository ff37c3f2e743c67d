/*
 * Tests the sheet container through a small page that binds its inputs and writes down its
 * outputs. `create` sets up a fresh page for a test, `sheets` finds what is open, and `told` keeps
 * the outputs in the order they came. The cases cover opening twice, overriding the looks, the
 * header actions, the phone's back button and the removal of the page's sheet.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { ChangeDetectionStrategy, Component, signal, viewChild } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiBackPressService } from '#kit/services/back-press.service';
import { provideTestTexts } from '#kit/testing/test-texts';

import { GenericHubContainerComponent } from './generic-hub-container.component';

/**
 * The host element carries one class for the sheet and one for its backdrop, and
 * `headerContentLeft` is set, so that the tests can see where these end up.
 */
@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent],
  template: `
    @if (hasHub()) {
      <app-generic-hub-container
        class="qui-hub--autocomplete background-none"
        headerContentLeft="Cancel"
        [heading]="heading()"
        [headerTitle]="title()"
        [showHeader]="true"
        (close)="told.push('close')"
        (next)="told.push('next')"
        (open)="told.push('open')"
      >
        <p>Choose a purpose</p>
      </app-generic-hub-container>
    }
  `,
})
class PageComponent {
  readonly hub = viewChild.required(GenericHubContainerComponent);
  readonly hasHub = signal(true);
  readonly title = signal<string | undefined>('Purpose');
  /**
   * Undefined at first: the header row then comes from `showHeader`, and its left action merely
   * reports `back`.
   */
  readonly heading = signal<string | undefined>(undefined);
  readonly told: string[] = [];
}

describe('a sheet of a page', () => {
  // Sheets that are still moving out are not counted, so a test need not wait for the end of an
  // animation.
  const sheets = () => document.querySelectorAll('.qui-hub:not(.qui-leaving *)');
  const create = async () => {
    TestBed.configureTestingModule({ providers: [provideTestTexts(), provideHttpClientTesting()] });
    const fixture = TestBed.createComponent(PageComponent);
    await fixture.whenStable();
    return { fixture, page: fixture.componentInstance };
  };

  it('leaves nothing open when it was opened by a double tap', async () => {
    const { fixture, page } = await create();
    page.hub().openHub();
    page.hub().openHub();
    await fixture.whenStable();
    // The second opening replaced the first sheet, so there is one and not two.
    expect([sheets().length, sheets()[0].textContent]).toEqual([1, expect.stringContaining('Choose a purpose')]);
    page.hub().closeHub();
    expect(sheets()).toHaveLength(0);
    // Two openings but one `close`: the sheet that gave way was forgotten before it was closed, so
    // its ending was not reported.
    expect(page.told).toEqual(['open', 'open', 'close']);
    // Closing again with nothing open must not throw.
    page.hub().closeHub();
  });

  it('looks as its element says, unless it is opened with other settings', async () => {
    const { fixture, page } = await create();
    page.hub().openHub({ customOverlayClass: 'darker' });
    await fixture.whenStable();
    expect(sheets()[0].classList).toContain('qui-hub--autocomplete');
    // The setting replaces the whole overlay class of the component, so `background-none` gives
    // way to `darker` and does not join it. The class of the sheet is a setting of its own and
    // stays.
    expect(document.querySelector('.cdk-overlay-backdrop')?.className).toMatch(/darker(?!.*background-none)/);
  });

  it('hears the empty right end of its header, with a title and without', async () => {
    const { fixture, page } = await create();
    page.hub().openHub();
    for (const title of ['Purpose', undefined]) {
      page.title.set(title);
      await fixture.whenStable();
      const row = sheets()[0].querySelector('.qui-sheet-header__row')!;
      // With a title the row has three parts, without one it has two. The right end has to stay
      // the last child in both cases, or the tap below would miss it.
      expect(row.children).toHaveLength(title ? 3 : 2);
      (row.lastElementChild!.lastElementChild as HTMLElement).click();
    }
    expect(page.told).toEqual(['open', 'next', 'next']);
  });

  it.each([
    ['Purpose', 0],
    [undefined, 1],
  ])('with the heading %s, Cancel leaves %i open', async (heading, count) => {
    const { fixture, page } = await create();
    page.heading.set(heading);
    page.hub().openHub();
    await fixture.whenStable();
    // The first button in the sheet is its left action. With a heading it closes the sheet and 0
    // remain; without one it emits `back` alone and 1 remains.
    sheets()[0].querySelector<HTMLElement>('[role=button]')!.click();
    expect(sheets()).toHaveLength(count);
  });

  it('that cannot be swiped away takes the back button of the phone as its Cancel', async () => {
    const { fixture, page } = await create();
    page.heading.set('Purpose');
    page.hub().openHub({ disableClose: true });
    await fixture.whenStable();
    // The question is also the act: `isHandled` runs the way back of the sheet and answers true.
    // Asked again below, it finds nothing left to close and answers false.
    expect(TestBed.inject(QuiBackPressService).isHandled()).toBe(true);
    expect(sheets()).toHaveLength(0);
    expect(TestBed.inject(QuiBackPressService).isHandled()).toBe(false);
  });

  it('goes with its page', async () => {
    const { fixture, page } = await create();
    page.hub().openHub();
    // Taking the container out of the template destroys it, and its destroy hook has to take the
    // open sheet along.
    page.hasHub.set(false);
    await fixture.whenStable();
    expect(sheets()).toHaveLength(0);
  });
});
