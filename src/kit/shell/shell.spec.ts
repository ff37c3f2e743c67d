/*
 * Mounts one page with the shell, two mobile headers, a footer and a progress bar, and checks
 * where their content ends up in the DOM. Each test gets its own fixture from `setUp`, changes
 * signals of the page or the title of the header service, and awaits `whenStable` before it reads
 * the DOM again.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiFooterModule } from './footer.component';
import { QuiMobileHeaderModule } from './mobile-header.component';
import { QuiMobileHeaderService } from './mobile-header.service';
import { QuiProgressBarModule } from './progress-bar.component';
import { QuiShellModule } from './shell-container.component';

/**
 * The header template sits inside a div to show that the shell finds it below the top level of its
 * content. One header has an id and can be taken away by `hasHeader`; the other has none and gets
 * the action that names no header.
 */
@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiShellModule, QuiMobileHeaderModule, QuiFooterModule, QuiProgressBarModule],
  template: `
    <qui-shell-container>
      <div>
        <ng-template #quiShellHeaderTemplate>
          @if (hasHeader()) {
            <qui-mobile-header id="credentials" [type]="3" title="Card" logo="bell" />
          }
          <qui-mobile-header />
          <qui-mobile-header-left-action headerId="credentials">
            <button (click)="presses.set(presses() + 1)">{{ presses() }}</button>
          </qui-mobile-header-left-action>
          <qui-mobile-header-right-action><input /></qui-mobile-header-right-action>
        </ng-template>
      </div>
      <qui-footer><ng-template #centerFooterTemplate>Next</ng-template></qui-footer>
      <qui-progress-bar [progress]="progress()" />
    </qui-shell-container>
  `,
})
class PageComponent {
  readonly header = inject(QuiMobileHeaderService);
  readonly hasHeader = signal(true);
  readonly presses = signal(0);
  readonly progress = signal(50);
}

describe('the page shell', () => {
  const setUp = async () => {
    const fixture = TestBed.createComponent(PageComponent);
    // An element takes focus only while it is in the document, which the test of the input field
    // depends on.
    document.body.append(fixture.nativeElement);
    await fixture.whenStable();
    const find = <T extends HTMLElement>(selector: string) =>
      (fixture.nativeElement as HTMLElement).querySelector<T>(selector);
    return { fixture, page: fixture.componentInstance, find };
  };
  // The body is shared by the tests, and some of them query the whole document, so nothing may
  // stay behind.
  afterEach(() => document.body.replaceChildren());

  it('frames the page with its header, and puts each action into its own header', async () => {
    const { find } = await setUp();
    expect(find('.qui-shell__header')!.nextElementSibling!.className).toBe('qui-shell__content');
    // The page has no template named `#quiShellFooterTemplate`, so the shell draws no footer
    // frame; `qui-footer` is plain projected content here.
    expect(find('.qui-shell__footer')).toBeNull();
    expect(find('#credentials #left-action button')).not.toBeNull();
    expect(find('qui-mobile-header:not([id]) #right-action input')).not.toBeNull();
    expect(document.querySelectorAll('.qui-footer__item')).toHaveLength(1);
  });

  it('leaves the field in a header alone while the page refreshes around it', async () => {
    const { fixture, page, find } = await setUp();
    const field = find<HTMLInputElement>('#right-action input')!;
    field.focus();
    for (const letter of 'noura') {
      field.value += letter;
      // Redraws the button of the other action after each letter. If the input were created anew
      // on such a refresh, it would lose the focus.
      page.presses.update((count) => count + 1);
      await fixture.whenStable();
      expect(document.activeElement).toBe(field);
    }
  });

  it('follows a header that is drawn again, and says once when there is none', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    const { fixture, page, find } = await setUp();
    page.hasHeader.set(false);
    await fixture.whenStable();
    // A second refresh while the header is away: it must not warn again, and the 7 has to show up
    // once the header is back.
    page.presses.set(7);
    await fixture.whenStable();
    // Compares the whole list of calls, so a repeated warning fails too.
    expect(warn.mock.calls).toEqual([['QuiPortal: the portal cannot find the host']]);
    page.hasHeader.set(true);
    await fixture.whenStable();
    expect(find('#credentials #left-action')!.textContent!.trim()).toBe('7');
    fixture.destroy();
    // The button was moved into a header, and must still go away with the page that declared it.
    expect(document.querySelector('button')).toBeNull();
  });

  it('shows a title rather than a logo, and a title of the service where the header has none', async () => {
    const { fixture, page, find } = await setUp();
    expect(find('#credentials h1')!.textContent).toBe('Card');
    expect(find('#credentials .qui-header__logo')).toBeNull();
    page.header.setTitle('Travel notice');
    await fixture.whenStable();
    expect(find('qui-mobile-header:not([id]) h1')!.textContent).toBe('Travel notice');
  });

  // The width stays within 0 and 100 percent, a value that is no number counts as 0, and fractions
  // are not rounded.
  it.each([
    [-5, '0%'],
    [150, '100%'],
    ['abc', '0%'],
    [33.3, '33.3%'],
  ])('draws the progress %s as %s', async (progress, width) => {
    const { fixture, page, find } = await setUp();
    // The cast lets the text 'abc' into a signal of numbers.
    page.progress.set(progress as number);
    await fixture.whenStable();
    expect(find('.qui-progress-bar__progress')!.style.width).toBe(width);
  });
});
