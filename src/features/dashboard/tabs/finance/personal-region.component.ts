/*
 * Loads the customer's personal finances together with their offers and permission, derives what
 * the region shows, and leads on to a finance, a callback or a new application. A step requested
 * through `land` waits in `landing` until the load has a value; `arrive` then acts on it after
 * rendering, because it opens hubs found by view queries. `apply` guards the way to the
 * calculator, with or without an offer. `PersonalFinanceFacade` holds the state these steps share,
 * such as the pending application, a refusal and the selected finance.
 */
import {
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { LoanOfferLmp } from '#api/records/personal-finance/offers';
import { ActiveFlow } from '#core/flows/active-flow';
import { LabelPipe } from '#core/ui/label.pipe';
import { NotificationService } from '#core/ui/notification.service';
import { PfNewFacade } from '#features/personal-finance/new-finance/pf-new.facade';
import { PersonalFinanceFacade } from '#features/personal-finance/personal-finance.facade';
import {
  PERSONAL_FINANCE_DASHBOARD_FLOWS,
  PERSONAL_FINANCE_NEW_FLOWS,
} from '#features/personal-finance/personal-finance.flow-names';
import { attributionTokens } from '#features/personal-finance/personal-finance.options';
import {
  FinanceRepaymentComponent,
  NotEligibleComponent,
  PfCalculatorComponent,
  PfCallbackComponent,
  PfPendingNoticeComponent,
  TopUpGateComponent,
} from '#features/personal-finance/personal-finance.tab';
import { type Finance, waitsForCall } from '#features/personal-finance/personal-finance.types';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { Attribution } from '#shared/application/attribution';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { failureText } from '#shared/page/failures';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { privateDashboard } from '../../dashboard.flow-names';
import { ArchivePfComponent } from './finance-archive.component';
import { FinanceCardComponent } from './finance-card.component';
import { FinanceRegionComponent } from './finance-region.component';
import { OffersListHubComponent } from './offers-list.component';

const { landings } = privateDashboard;

/** The customer's personal finances, their application, and the ways to a new one. */
@Component({
  selector: 'app-personal-region',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNumberPipe,
    ArchivePfComponent,
    FinanceCardComponent,
    FinanceRegionComponent,
    FinanceRepaymentComponent,
    GenericHubContainerComponent,
    LabelPipe,
    MissingContentComponent,
    NotEligibleComponent,
    OffersListHubComponent,
    PfCalculatorComponent,
    PfCallbackComponent,
    PfPendingNoticeComponent,
    QuiButtonModule,
    TopUpGateComponent,
    TranslatePipe,
  ],
  templateUrl: './personal-region.component.html',
  styles: '.lead { margin-block-end: var(--space-4); color: var(--ink-600); }',
})
export class PersonalRegionComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly attribution = inject(Attribution);
  private readonly newFinance = inject(PfNewFacade);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  protected readonly facade = inject(PersonalFinanceFacade);

  /**
   * Required queries throw when read before the view exists. These hubs are read only in `apply`
   * and `arrive`, and `arrive` runs after rendering.
   */
  private readonly calculator = viewChild.required<GenericHubContainerComponent>('calculator');
  private readonly calls = viewChild.required<GenericHubContainerComponent>('calls');
  private readonly offersHub = viewChild.required<GenericHubContainerComponent>('offersHub');
  /**
   * Optional, unlike the hubs: when no notice is rendered, `apply` has nothing to open and simply
   * returns.
   */
  private readonly pendingNotice = viewChild(PfPendingNoticeComponent);
  /**
   * The step still to be acted on. `land` sets it and `arrive` clears it, so one request opens a
   * page once.
   */
  private readonly landing = signal<string | undefined>(undefined);

  readonly load = pageLoad(() => this.facade.loadOverview());

  protected readonly failureText = failureText;
  protected readonly ids = MenuOptionIds.Finance.Dashboard.PersonalFinance;
  protected readonly landings = landings;
  protected readonly offer = signal<LoanOfferLmp | undefined>(undefined);
  protected readonly finances = computed(() => this.load.value()?.finances ?? []);
  protected readonly hasFullyPaidPF = computed(() => this.finances().some(({ isFullyPaid }) => isFullyPaid));
  /**
   * Also true before the load has a value, unless an application is pending, because `finances` is
   * empty until then.
   */
  protected readonly hasNothing = computed(
    () => !this.facade.pendingPersonalFinanceApplication && !this.finances().length,
  );
  protected readonly offers = computed(() => this.load.value()?.offers.value ?? []);
  protected readonly showsOffers = computed(() => this.hasNothing() && !!this.offers().length);
  /** Why an application or offers may be missing. Offers are only for those who have nothing yet. */
  protected readonly failure = computed(() => {
    // The fallback to {} allows destructuring before the load has a value. A failed permission
    // wins over failed offers, and failed offers go unmentioned for a customer who already has a
    // finance or an application.
    const { offers, permission } = this.load.value() ?? {};
    return permission?.failure ?? (this.hasNothing() ? offers?.failure : undefined);
  });
  protected readonly waitsForCall = computed(() => waitsForCall(this.facade.pendingPersonalFinanceApplication));

  /** The risk check decides on the first page. */
  protected readonly startApplication = pageAction(() => this.facade.findRisk(), {
    next: () => {
      // Set before the event, so the flow that opens finds the mark in place.
      this.newFinance.application.isHandedOver = true;
      this.activeFlow.sendEvent({
        name: PERSONAL_FINANCE_NEW_FLOWS.flowName,
        data: { step: PERSONAL_FINANCE_NEW_FLOWS.steps.pfNewSelectSalary },
      });
    },
  });

  constructor() {
    afterRenderEffect(() => {
      // Read outside `untracked`, so that a later call of `land` runs the effect again even when
      // the data is already there.
      const landing = this.landing();
      // `arrive` writes `landing` and reads other signals; untracked, those reads do not become
      // triggers of this effect. Clearing `landing` causes one more run with undefined, which
      // opens nothing, since a callback shown in the first run is already marked as seen.
      if (this.load.value()) untracked(() => this.arrive(landing));
    });
  }

  /** Opens what a link or the plus button asks for, as soon as the region has loaded. */
  land(step: string | undefined): void {
    this.landing.set(step);
    // After a failure any request, even one without a step, tries the load again. A landing on the
    // finance dashboard refreshes the data, but a load already under way is left to finish.
    if (this.load.failed() || this.failure()) this.load.retry();
    else if (step === landings.financeDashboard && !this.load.isLoading()) this.load.refresh();
  }

  protected open(finance: Finance): void {
    this.facade.selectedLoanAccount = finance;
    this.activeFlow.sendEvent({ name: PERSONAL_FINANCE_DASHBOARD_FLOWS.flowName });
  }

  protected apply(offer?: LoanOfferLmp): void {
    const { loansInitializeResponse, pendingPersonalFinanceApplication, refusal } = this.facade;
    // A pending application that was not refused leads to its notice instead of a new start. A
    // refused one passes on to the next check, where the refusal becomes the message if there is
    // no initialize response; without a refusal, the message comes from `failure`.
    if (pendingPersonalFinanceApplication && !refusal) return this.pendingNotice()?.open();
    if (!loansInitializeResponse) {
      return this.notifications.danger({
        description: this.translate.instant(refusal ?? failureText(this.failure())),
      });
    }
    // The offer and the new application are set up before the hub opens, so the calculator does
    // not start from an earlier choice.
    this.offer.set(offer);
    this.newFinance.begin(offer);
    this.attribution.track(offer ? attributionTokens.applyFromOffer : attributionTokens.apply);
    this.calculator().openHub();
  }

  private arrive(landing: string | undefined): void {
    // Cleared before anything is decided: if the callback takes precedence, the requested landing
    // is dropped rather than opened later.
    this.landing.set(undefined);
    // The callback opens once by itself. Its mark is kept in the facade, not here, because the
    // component of a tab is created anew each time the tab opens.
    if (this.waitsForCall() && !this.facade.hasSeenCallback) {
      this.facade.hasSeenCallback = true;
      // The calculator is reached through `apply`, so a link meets the same checks as a tap. A
      // link to the offers does nothing when there are none to show.
      this.calls().openHub();
    } else if (landing === landings.pfCalculatorHub) this.apply();
    else if (landing === landings.offersListHub && this.showsOffers()) this.offersHub().openHub();
  }
}
