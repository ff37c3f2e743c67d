/*
 * Runs hubs and modals against a real page, router and overlay container, and checks what closes
 * them, where the focus goes and what stays behind. Both suites start from setUp, which renders
 * the page, focuses its button and hands over the template that becomes the sheet. Each suite's
 * own open() then opens the sheets and waits until they are drawn. State is read through
 * functions, because it changes after the sheets are opened.
 */
import { ChangeDetectionStrategy, Component, signal, TemplateRef, viewChild } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';

import { QuiBackPressService } from '../services/back-press.service';
import { provideTestTexts } from '../testing/test-texts';
import { QuiHubService } from './hub/hub.service';
import { QuiHubConfig } from './hub/hub.types';
import { QuiModalService } from './modal/modal.service';
import { QuiModalCloseIconPosition, QuiModalConfig, QuiModalSize } from './modal/modal.types';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `<button>Open</button>
    <ng-template #sheet>
      <h2>Filter</h2>
      @if (!isAtLastStep()) {
        <button (click)="isAtLastStep.set(true)">Next</button>
      }
    </ng-template>`,
})
class PageComponent {
  /**
   * Turning this on removes the very button that was pressed, which the focus test relies on.
   */
  protected readonly isAtLastStep = signal(false);
  readonly sheet = viewChild.required<TemplateRef<unknown>>('sheet');
}

const setUp = async () => {
  TestBed.configureTestingModule({
    providers: [provideTestTexts(), provideRouter([{ path: '**', component: PageComponent }])],
  });
  const fixture = TestBed.createComponent(PageComponent);
  document.body.append(fixture.nativeElement);
  // The required view child can only be read once the page is rendered; reading sheet() earlier
  // would throw.
  await fixture.whenStable();
  const opener = (fixture.nativeElement as HTMLElement).querySelector('button')!;
  // The page's button has the focus before a sheet opens, so a test can tell whether it comes back
  // there.
  opener.focus();
  // Looks only inside the overlay container; otherwise a search for "button" would find the page's
  // own button first.
  const find = (selector: string) => document.querySelector<HTMLElement>(`.cdk-overlay-container ${selector}`);
  return { fixture, template: fixture.componentInstance.sheet(), opener, find };
};
const press = (key: string) => document.body.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));

describe('QuiHubService', () => {
  // Opens one hub per config, in the given order, so the last one is the newest and lies on top.
  const open = async (...configs: QuiHubConfig[]) => {
    const page = await setUp();
    const hubs = configs.map((config) => TestBed.inject(QuiHubService).open(page.template, config));
    await page.fixture.whenStable();
    return { ...page, hubs, areVisible: () => hubs.map((hub) => hub.isVisible()) };
  };

  it('closes its hubs when the page changes, except those that are to stay', async () => {
    const { hubs, areVisible } = await open({}, {}, {}, { closeOnNavigation: false });
    const closed = vi.fn();
    hubs[0].closeHub$.subscribe(closed);
    hubs[1].close();
    expect(areVisible()).toEqual([true, false, true, true]);
    await TestBed.inject(Router).navigateByUrl('/next');
    expect(areVisible()).toEqual([false, false, false, true]);
    // This hub was already closed by the navigation, so a second close must not announce anything:
    // the count stays at one.
    hubs[0].close();
    expect(closed).toHaveBeenCalledTimes(1);
    hubs[3].close();
  });

  it("closes the newest sheet at a press of the phone's back button, unless it has to stay", async () => {
    const { hubs, areVisible } = await open({}, {}, { disableClose: true });
    const backPress = TestBed.inject(QuiBackPressService);
    // The newest hub refuses to close, and the press is not passed on to the two below it: it
    // counts as unhandled and all three stay.
    expect([backPress.isHandled(), areVisible()]).toEqual([false, [true, true, true]]);
    hubs[2].close();
    // The array is evaluated from left to right, so the visibility is read after the press has
    // closed the second hub.
    expect([backPress.isHandled(), areVisible()]).toEqual([true, [true, false, false]]);
    // The first of these presses closes the last open hub; the second finds nothing to close and
    // is left to the app.
    expect([backPress.isHandled(), backPress.isHandled()]).toEqual([true, false]);
  });

  it('takes the focus, names the sheet after its heading and gives the focus back', async () => {
    const { fixture, hubs, opener, find } = await open({});
    expect(document.activeElement).toBe(find('.qui-hub'));
    expect(find('.qui-hub')!.getAttribute('aria-label')).toBe('Filter');
    // While the sheet is open, the page below it is inert and cannot be reached by focus or tap.
    expect(opener.closest('[inert]')).not.toBeNull();
    find('button')!.focus();
    find('button')!.click();
    await fixture.whenStable();
    // The focused button has gone with the first step. The focus must return to the sheet instead
    // of falling out of it.
    expect(document.activeElement).toBe(find('.qui-hub'));
    hubs[0].close();
    expect(opener.closest('[inert]')).toBeNull();
    expect(document.activeElement).toBe(opener);
  });

  it.each([
    ['closes', {}, false],
    ['stays, where only the app may close it,', { disableClose: true }, true],
  ])('%s at the Escape key and a tap beside it', async (_case, config, stays) => {
    // Two equal hubs show that each action reaches one hub only: Escape takes the newest, and the
    // tap then takes the one that is left.
    const { hubs, find, areVisible } = await open(config, config);
    press('Escape');
    expect(areVisible()).toEqual([true, stays]);
    find('.qui-hub__overlay-back-drop')!.click();
    expect(areVisible()).toEqual([stays, stays]);
    // disableClose holds back the customer, not the app, so close() still clears the hubs away for
    // the next test.
    hubs.forEach((hub) => hub.close());
  });

  it('takes several classes of the caller', async () => {
    const { hubs, find } = await open({ customHubClass: 'qui-hub--no-padding qui-hub--autocomplete' });
    expect(find('.qui-hub')!.classList).toContain('qui-hub--no-padding');
    hubs[0].close();
  });

  it.each([
    ['closes when it is pulled down', 60, 0, false],
    ['stays when it is pushed up', -60, 0, true],
    ['lets its content scroll back first', 60, 40, true],
  ])('%s', async (_case, distance, scrolled, stays) => {
    const { hubs, find, areVisible } = await open({});
    const content = find('.qui-hub__content')!;
    // With 40 pixels scrolled, a pull of 60 belongs to the content and must not move the sheet.
    content.scrollTop = scrolled;
    for (const [type, clientY] of [
      ['pointerdown', 0],
      ['pointermove', distance],
      ['pointerup', distance],
    ] as const) {
      // All three events carry the same pointer id and count as primary, so they form one gesture
      // of a single finger.
      content.dispatchEvent(new PointerEvent(type, { bubbles: true, isPrimary: true, pointerId: 1, clientY }));
    }
    expect(areVisible()).toEqual([stays]);
    hubs[0].close();
  });

  it('leaves a picture that slides out and can neither be touched nor found by an id', async () => {
    let endAnimation = () => {};
    const finished = new Promise<void>((resolve) => (endAnimation = resolve));
    // Without getAnimations on elements, closeLayer leaves no picture behind, so the method has to
    // exist here.
    Element.prototype.getAnimations = () => [{ finished }] as unknown as Animation[];
    const { hubs, find } = await open({});
    find('h2')!.id = 'title';
    hubs[0].close();
    // Checked in the same turn as close(), because the picture is removed in a promise callback,
    // which can only run later.
    expect(find('.qui-leaving[inert] h2')!.textContent).toBe('Filter');
    // The real heading went with its layer, and the copy has lost its id, so the lookup finds
    // neither.
    expect(document.getElementById('title')).toBeNull();
    endAnimation();
    await vi.waitFor(() => expect(find('.qui-leaving')).toBeNull());
    // The prototype is shared by the whole file, so the stub is taken off again.
    Reflect.deleteProperty(Element.prototype, 'getAnimations');
  });

  it('refuses anything but a template', async () => {
    await setUp();
    expect(() => TestBed.inject(QuiHubService).open({} as TemplateRef<unknown>)).toThrow('Invalid parameters');
  });
});

describe('QuiModalService', () => {
  // Returns count as a function, since a plain number would be copied once and not follow later
  // changes of the list.
  const open = async (options: Partial<QuiModalConfig>) => {
    const page = await setUp();
    const modals = TestBed.inject(QuiModalService);
    const modal = modals.open({ template: page.template, ...options });
    let count = 0;
    modals.modalOpened$.subscribe((opened) => (count = opened.length));
    await page.fixture.whenStable();
    return { ...page, modal, count: () => count };
  };

  // The columns are the name of the case, the options, whether a close icon is drawn, and the
  // width class expected on the container.
  it.each<[string, Partial<QuiModalConfig>, boolean, string]>([
    ['its defaults', {}, true, 'width-full'],
    ['no header', { showHeader: false }, false, 'width-full'],
    ['a hidden icon', { iconClosePosition: QuiModalCloseIconPosition.Hidden }, false, 'width-full'],
    ['another size', { size: QuiModalSize.size500 }, true, 'width-500'],
  ])('draws a dialog with %s', async (_case, options, hasIcon, width) => {
    const { modal, find } = await open(options);
    expect(find('.qui-modal__close') !== null).toBe(hasIcon);
    expect(find('.qui-modal__container')!.className).toContain(width);
    expect(find('qui-modal')!.classList.contains('qui-modal--full-size')).toBe(width === 'width-full');
    modal.close();
  });

  it('announces once that it closes, whichever way, and leaves the list of open modals', async () => {
    const { modal, count, find } = await open({ closeOnBackdropClicked: true });
    const closed = vi.fn();
    modal.closeModal$.subscribe(closed);
    expect(count()).toBe(1);
    // Three ways to close follow one another. The first does the work, and the other two must find
    // the modal closed and stay silent.
    find('.qui-modal__backdrop--event')!.click();
    modal.closeModalWithAnimation();
    modal.close();
    expect([closed.mock.calls.length, count(), modal.isVisible()]).toEqual([1, 0, false]);
  });

  it('stays when nothing on it lets the customer close it', async () => {
    // With no header there is no close icon, and closing by the backdrop was not asked for, so
    // Escape is refused too.
    const { modal, find } = await open({ showHeader: false });
    press('Escape');
    expect(find('.qui-modal__backdrop--event')).toBeNull();
    // The back button would otherwise change the page behind the question.
    expect(TestBed.inject(QuiBackPressService).isHandled()).toBe(true);
    // The press counts as handled although nothing closed, unlike that of a hub with disableClose,
    // which is left unhandled.
    expect(modal.isVisible()).toBe(true);
    modal.close();
  });

  it('goes with the page that asks, not with every change of page', async () => {
    const { modal, fixture } = await open({});
    // The page comes from the test bed, not from the router, so its element stays in the document
    // when the address changes.
    await TestBed.inject(Router).navigateByUrl('/next');
    expect(modal.isVisible()).toBe(true);
    (fixture.nativeElement as HTMLElement).remove();
    // Needs another address than before, because by default the router ignores a navigation to the
    // current one.
    await TestBed.inject(Router).navigateByUrl('/other');
    expect(modal.isVisible()).toBe(false);
  });
});
