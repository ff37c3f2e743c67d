/*
 * Shows three slides along with a language switch and the identity check. The application record
 * is asked for when the page is created and reaches the template as a signal. From here an event
 * leads either to the login step or on into onboarding, and the way to the login also records that
 * onboarding is done.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiCarouselModule } from '#kit/display/carousel/carousel.component';
import { ApplicationFacade } from '#shared/application/application.facade';
import { PageComponent } from '#shared/page/page.component';
import { AppStoreService } from '#shared/storage/app-store.service';

import { publicAuth } from '../../../auth/auth.flow-names';
import { SwitchLanguageComponent } from '../../../auth/switch-language.component';
import { VerifyIdentityHubComponent } from '../../identity/verify-identity-hub.component';
import { publicOnboarding } from '../../onboarding.flow-names';

/** For the first run: what the app is good for, and the ways in for customers and for people who want to become one. */
@Component({
  selector: 'app-onboarding-welcome-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageComponent,
    QuiButtonModule,
    QuiCarouselModule,
    SwitchLanguageComponent,
    TranslatePipe,
    VerifyIdentityHubComponent,
  ],
  templateUrl: './welcome.component.html',
  styleUrl: './welcome.component.scss',
})
export class OnboardingWelcomeViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly applicationFacade = inject(ApplicationFacade);
  private readonly store = inject(AppStoreService);

  /**
   * The signal is undefined until a response that is not null arrives, and the template has to
   * cope with that. toSignal() ends its subscription when the component is destroyed.
   */
  protected readonly application = toSignal(this.applicationFacade.applicationResponse.valueNotNull$);
  /**
   * title and subtitle hold text keys, not texts, so a new slide needs its entries in the texts of
   * each language.
   */
  protected readonly slides = [
    {
      picture: 'assets/images/welcome/accounts.svg',
      title: 'public.onboarding.welcome.carousel.first.title',
      subtitle: 'public.onboarding.welcome.carousel.first.subtitle',
    },
    {
      picture: 'assets/images/welcome/payments.svg',
      title: 'public.onboarding.welcome.carousel.second.title',
      subtitle: 'public.onboarding.welcome.carousel.second.subtitle',
    },
    {
      picture: 'assets/images/welcome/safety.svg',
      title: 'public.onboarding.welcome.carousel.third.title',
      subtitle: 'public.onboarding.welcome.carousel.third.subtitle',
    },
  ];

  constructor() {
    // Sees to it that a response comes for the signal above, as this page may be the first to need
    // it.
    this.applicationFacade.ensureApplicationLoaded();
  }

  /**
   * Somebody who goes to log in counts as done with onboarding, even though no account was opened
   * here. The flag is written before the event is sent, because the event may lead away from this
   * page.
   */
  protected goToLoginPage(): void {
    this.store.setItem('onboarding-complete', true);
    this.activeFlow.sendEvent({ name: publicAuth.steps.login });
  }

  /**
   * The event carries the name of the onboarding flow and not that of a single step, unlike the
   * one for the login above.
   */
  protected toSuccessStep(): void {
    this.activeFlow.sendEvent({ name: publicOnboarding.flowName });
  }
}
