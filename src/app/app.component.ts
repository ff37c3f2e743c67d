/*
 * Draws the router outlet and the parts that may appear over any page, and wires up what has to
 * listen for as long as the app runs. The constructor first registers the back button, the end of
 * a session and incoming links, and only then starts the first flow, so that none of them misses
 * something the flow sets off. Signals made from the application's responses decide which deferred
 * parts load.
 */
import { ChangeDetectionStrategy, Component, computed, inject, Injector } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { RouterOutlet } from '@angular/router';

import { FlowManager } from '#core/flows/flow-manager';
import { whenIdle } from '#core/flows/when-idle';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiLoaderFullComponent } from '#kit/overlays/loader/loader.components';
import { QuiPageTransitionDirective } from '#kit/shell/page-transition.directive';
import { ApplicationFacade } from '#shared/application/application.facade';
import { LoginFacade } from '#shared/session/login.facade';
import { Logout } from '#shared/session/logout';
import { SessionEnd } from '#shared/session/session-end';

import { AdjustEnabledComponent } from './attribution/adjust-enabled.component';
import { prepareNoNetworkPage } from './errors/no-network/prepare-no-network';
import { listenToLinks } from './links/provide-links';
import { SessionExpiryComponent } from './session/session-expiry.component';
import { BackButton } from './start/back-button';
import { FirstFlow } from './start/first-flow';
import { registerOfflineWorker } from './start/offline-worker';
import { EnforceUpgradeComponent } from './upgrade/enforce-upgrade.component';

/** The root of the app: one outlet that the flows fill, and what must be able to show on every page. */
@Component({
  selector: 'app-root',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AdjustEnabledComponent,
    EnforceUpgradeComponent,
    QuiLoaderFullComponent,
    QuiPageTransitionDirective,
    RouterOutlet,
    SessionExpiryComponent,
  ],
  template: `
    @defer (when login.state === 'loggedIn') {
      <app-session-expiry />
    }
    @defer (when hasVersionRules()) {
      <app-enforce-upgrade />
    }
    @defer (when isAttributionWanted()) {
      <app-adjust-enabled />
    }
    <router-outlet />
    @defer (when busyIndicator.isBusy()) {
      <qui-loader-full [isLoading]="busyIndicator.isBusy()" />
    }
  `,
})
export class AppComponent {
  private readonly flowManager = inject(FlowManager);
  private readonly application = inject(ApplicationFacade);
  /**
   * The signal is undefined until the stream gives a value, which is why the computed values below
   * read it with "?.".
   */
  private readonly info = toSignal(this.application.applicationResponse.current$);
  private readonly loginParams = toSignal(this.application.appLoginParams.current$);
  protected readonly busyIndicator = inject(BusyIndicatorService);
  protected readonly login = inject(LoginFacade);
  /**
   * No answer yet, no list and an empty list all give false; a list of two rules gives !!2, which
   * is true.
   */
  protected readonly hasVersionRules = computed(() => !!this.loginParams()?.enforceUpgrade?.length);
  protected readonly isAttributionWanted = computed(() => !!this.info()?.enabledAdjust);

  constructor() {
    // Fetched here because inject() works only while the constructor runs, not later in the
    // callback that uses it.
    const logout = inject(Logout);
    inject(BackButton).register();
    const { ended$, leaving$ } = inject(SessionEnd);
    ended$.subscribe((reason) => {
      // Whoever logs out resets the flows; a session that ends by itself has nobody else for it.
      if (reason !== 'logout' && this.isPrivateFlowOpen) void logout.returnToLogin();
    });
    leaving$.subscribe((end) => void this.coverUntil(end));
    // Handed on so that the functions below can look up services after the constructor has
    // finished.
    const injector = inject(Injector);
    listenToLinks(injector);
    // The page for lost connections and the offline worker wait until the first flow has started,
    // then run side by side; if the start fails, neither is run.
    void inject(FirstFlow)
      .start()
      .then(() => Promise.all([prepareNoNetworkPage(injector), registerOfflineWorker()]));
  }

  /** A slow bank must not leave the accounts in sight as if nothing had been tapped. */
  private async coverUntil(end: Promise<void>): Promise<void> {
    // The promise itself identifies this entry, so the removal must get the same object and not a
    // new promise made from it.
    this.busyIndicator.addBusyIndicator(end);
    await end;
    await whenIdle(); // by then the login page is there
    this.busyIndicator.removeBusyIndicator(end);
  }

  /**
   * Looks through the whole stack, so a private flow beneath a public one still counts. An empty
   * stack gives false, and then a session's end leads nowhere.
   */
  private get isPrivateFlowOpen(): boolean {
    return this.flowManager.flowStack.some(({ instance }) => instance.module.startsWith('private'));
  }
}
