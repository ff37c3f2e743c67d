/*
 * Shows the conditions for settling a lease and lets the customer go on once the bank's check
 * finds nothing in the way. Loading the accounts here also decides how the customer pays, which
 * the flow relies on in later steps. The check ends in one of three ways: a rejection, the next
 * step, or a notice that a settlement already exists. A tap on a condition either opens an
 * explanation or leads to the payment of fines.
 */
import { ChangeDetectionStrategy, Component, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { privateGovernmentPayment } from '#features/government/government.flow-names';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiNotificationLevel } from '#kit/overlays/notification/notification.types';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';

import { EARLY_SETTLEMENT_FLOWS } from '../../leases.flow-names';
import { ConsentBoxComponent } from '../../parts/consent-box.component';
import { EarlySettlementFacade } from '../early-settlement.facade';
import { obstacleOf, rejectedFor } from '../rejection';

/**
 * Has no explanation, unlike the papers: its row leads to another flow.
 */
const FINES = {
  id: 'oustandingTraffic',
  text: 'private.earlySettlement.fields.oustanding_traffic',
  value: 'private.earlySettlement.pay_at_sadad',
};
/**
 * The ids link a tapped row to its explanation in `explain`, so they must stay distinct.
 */
const PAPERS = [
  {
    id: 'insurance',
    text: 'private.earlySettlement.fields.insurance',
    explanation: 'private.earlySettlement.learn_more.insurance',
  },
  {
    id: 'periodicCheck',
    text: 'private.earlySettlement.fields.periodic_check',
    explanation: 'private.earlySettlement.learn_more.periodicCheck',
  },
  {
    id: 'nationalId',
    text: 'private.earlySettlement.fields.national_id',
    explanation: 'private.earlySettlement.learn_more.nationalId',
  },
].map((paper) => ({ ...paper, value: 'common.links.learnMore' }));

/** What must be in order before a lease is settled. Next has the bank check the car. */
@Component({
  selector: 'app-early-settlement-main-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ConsentBoxComponent, GenericHubContainerComponent, MenuListComponent, PageComponent, TranslatePipe],
  templateUrl: './conditions.component.html',
})
export class EarlySettlementMainViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(EarlySettlementFacade);
  private readonly notifications = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  /**
   * A required query throws if it is read before the view exists, so it is used in the tap handler
   * and not during construction.
   */
  private readonly sheet = viewChild.required(GenericHubContainerComponent);

  protected readonly conditions = [...PAPERS, FINES];
  /**
   * Starts with the insurance, the first paper, so the sheet has content before anything is
   * tapped.
   */
  protected readonly explained = signal(PAPERS.at(0));
  /** Whoever comes back from the next page has ticked it before. */
  protected readonly acceptConditions = new QuiCheckboxFieldModel({ defaultValue: !!this.facade.draft.checkResponse });
  /**
   * The facade sets `isORLACustomer` from this list: one account or more makes it true, an empty
   * or missing list false.
   */
  protected readonly accounts = pageLoad(() => this.facade.getAccounts());
  protected readonly check = pageAction(() => this.facade.checkCustomer(), {
    flow: EARLY_SETTLEMENT_FLOWS,
    // The order matters: an obstacle wins over an existing settlement. With no obstacle and
    // `earlyAlreadyExists` set, the customer sees the notice.
    next: (check) => {
      const obstacle = obstacleOf(check);
      if (obstacle) return rejectedFor(obstacle);
      if (!check.earlyAlreadyExists) return { name: FlowEvents.Next };
      // `void` turns the result into undefined, so no event is returned and the flow gets no Next.
      return void this.notifications.info({
        title: this.translate.instant('private.earlySettlement.already_exists'),
        description: this.translate.instant('private.earlySettlement.already_exists_hint'),
        level: QuiNotificationLevel.Long,
      });
    },
  });

  protected explain(id: string): void {
    // The flow listens for this name on the first step and opens the payment flow.
    if (id === FINES.id) return this.activeFlow.sendEvent({ name: privateGovernmentPayment.flowName });
    // Set before the sheet opens, so that it shows the tapped paper and not the previous one.
    this.explained.set(PAPERS.find((paper) => paper.id === id));
    this.sheet().openHub();
  }
}
