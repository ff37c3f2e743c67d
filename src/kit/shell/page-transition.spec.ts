/*
 * Checks which transition a flow leads to, and what the directive does with a page that comes in
 * through a router outlet. The first tests ask the animation service alone, with a flow and a
 * language given by setUp. The last one navigates for real and follows the focus and the
 * data-entering attribute until the animation ends.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router, RouterOutlet } from '@angular/router';

import { NavigationData, Transition } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';

import { QuiLanguageService } from '../services/language.service';
import { QuiRouteAnimationService } from '../services/route-animation.service';
import { QuiPageTransitionDirective } from './page-transition.directive';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `<h1>Accounts</h1>
    @if (hasFailed()) {
      <button (click)="hasFailed.set(false)"><i>Try again</i></button>
    }`,
})
class AccountsComponent {
  protected readonly hasFailed = signal(true);
}

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [RouterOutlet, QuiPageTransitionDirective],
  template: '<router-outlet />',
})
class RootComponent {}

describe('page transitions', () => {
  const setUp = (navigationData: NavigationData | undefined, language = 'en') => {
    localStorage.clear();
    // Without navigation data there is no flow at all, so getCurrentFlow returns undefined.
    const flow = navigationData && { navigationData };
    TestBed.configureTestingModule({
      providers: [
        provideRouter([{ path: 'accounts', component: AccountsComponent }]),
        { provide: FlowManager, useValue: { getCurrentFlow: () => flow } },
      ],
    });
    TestBed.inject(QuiLanguageService).currentLanguageCode = language;
  };

  // Arabic turns Back into Forward but leaves Fade as it is, and a forced transition wins over the
  // plain one: None with TopToBottom forced gives TopToBottom.
  it.each<[string, NavigationData | undefined, string, string]>([
    ['no flow', undefined, 'en', '.None'],
    ['a step back', { transition: Transition.Back }, 'en', '.Back'],
    ['a step back in Arabic', { transition: Transition.Back }, 'ar', '.Forward'],
    ['a fade in Arabic', { transition: Transition.Fade }, 'ar', '.Fade'],
    ['a forced one', { transition: Transition.None, forceTransition: Transition.TopToBottom }, 'en', '.TopToBottom'],
  ])('follow the current flow: %s', (_case, data, language, state) => {
    setUp(data, language);
    expect(TestBed.inject(QuiRouteAnimationService).getFlowState({ isActivated: false })).toBe(state);
  });

  it('start with the page, which then has the focus on its heading', async () => {
    setUp({ transition: Transition.Forward });
    let endAnimation = () => {};
    const finished = new Promise<void>((resolve) => (endAnimation = resolve));
    // Set on the prototype because the page does not exist yet. The attribute stays until this
    // promise resolves, which leaves time to look at it.
    HTMLElement.prototype.getAnimations = () => [{ finished }] as unknown as Animation[];
    const fixture = TestBed.createComponent(RootComponent);
    document.body.append(fixture.nativeElement);
    await fixture.whenStable();
    await TestBed.inject(Router).navigateByUrl('/accounts');
    await fixture.whenStable();

    const page = (fixture.nativeElement as HTMLElement).querySelector('router-outlet + *')!;
    expect(document.activeElement!.textContent).toBe('Accounts');
    expect(page.getAttribute('data-entering')).toBe('Forward');

    // The heading has it again when a tap takes its own button away.
    const button = page.querySelector('button')!;
    // The focus has to leave the heading first, or the check after the tap would prove nothing.
    // When the button goes, the focus falls back to the body, and only then does the directive
    // move it.
    button.focus();
    button.querySelector('i')!.click();
    await fixture.whenStable();
    expect(document.activeElement!.textContent).toBe('Accounts');
    endAnimation();
    // The attribute goes a few promise steps after the animation has finished, not at once.
    await vi.waitFor(() => expect(page.getAttribute('data-entering')).toBeNull());
    Reflect.deleteProperty(HTMLElement.prototype, 'getAnimations');
  });
});
