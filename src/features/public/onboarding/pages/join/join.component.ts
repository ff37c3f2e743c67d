/*
 * Shows the identity details held in the facade as sections, and asks the bank whether this person
 * may join. The details are read once, when the component is created, and both the sections and
 * the way the customer data are loaded depend on them. A yes from the bank returns the next event
 * for the flow, and a no shows a notification and stays on the page.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { OnlineAccountOpening } from '#api/records/public/account-opening';
import { FlowEvents } from '#core/flows/flow-events';
import { NotificationService } from '#core/ui/notification.service';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { SystemBrowserService } from '#native/browsers/system-browser.service';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { BankProblemComponent } from '../../../bank-problem.component';
import { OnBoardingFacade } from '../../onboarding.facade';
import { identitySections } from './identity-sections';

/** The customer looks over what the identity service says. The bank then says whether it may have them as a customer. */
@Component({
  selector: 'app-onboarding-join-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, BankProblemComponent, DetailRowsComponent, QuiPanelModule, QuiTextModule, TranslatePipe],
  templateUrl: './join.component.html',
})
export class OnboardingJoinViewComponent {
  private readonly browser = inject(SystemBrowserService);
  private readonly facade = inject(OnBoardingFacade);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);

  /**
   * Field initializers run from top to bottom, so this has to stay below the injected facade and
   * above the fields that use it.
   */
  protected readonly details = this.facade.onlineAccountOpeningDetails.value;
  /**
   * Without details there is nothing to show and the list is empty. The texts are made once with
   * the language current at that moment, or "en" if none is set, so a later change of language
   * does not rewrite them.
   */
  protected readonly sections = this.details
    ? identitySections(this.details, this.translate.getCurrentLang() ?? 'en', (key, params) =>
        this.translate.instant(key, params),
      )
    : [];
  /** It is sent back to the bank in the end, so nobody goes on without it. */
  protected readonly customerData = pageLoad(() => this.facade.loadCustomerData(), { isLazy: !this.details });
  /**
   * A truthy answer from getBlackList() counts as leave to join. With a falsy one no event is
   * returned.
   */
  protected readonly checkPerson = pageAction((details: OnlineAccountOpening) => this.facade.getBlackList(details), {
    next: (mayJoin) => (mayJoin ? { name: FlowEvents.Next } : this.showDangerNotification()),
  });

  /**
   * The address is itself looked up as a text, so each language can lead to its own page.
   */
  protected openLink(): void {
    this.browser.open(this.translate.instant('public.onboarding.join.linkToGo')).subscribe();
  }

  private showDangerNotification(): void {
    this.notifications.danger({
      title: this.translate.instant('public.onboarding.userError.title'),
      description: this.translate.instant('public.onboarding.userBlackListed.description'),
    });
  }
}
