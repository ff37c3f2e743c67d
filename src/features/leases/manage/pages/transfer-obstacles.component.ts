/*
 * Checks the car again when the page opens and turns the two findings, a needed renewal and open
 * traffic violations, into one word for the obstacle. That word picks the texts and tells whether
 * there is a way on to the documents. A local signal lets the fines be dealt with before the
 * renewal, which changes the obstacle without another check.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { privateAutoLeaseOwnershipTransfer } from '#features/vehicles/vehicles.flow-names';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { QuestionComponent } from '#shared/results/question.component';

import { OwnershipTransferFacade } from '../../ownership-transfer.facade';

/**
 * The keys are the values obstacle can take, so a new value there needs an entry here. 'none'
 * spells out an undefined description to keep the shape alike.
 */
const TEXTS = {
  both: {
    title: 'private.autoLeaseManageAccount.information_view.information_view_renew_and_traffic_title',
    desc: 'private.autoLeaseManageAccount.information_view.information_view_renew_and_traffic_subtitle',
  },
  renewal: {
    title: 'private.autoLeaseManageAccount.information_view.information_view_renew_title',
    desc: 'private.autoLeaseManageAccount.information_view.information_view_renew_subtitle',
  },
  fines: {
    title: 'private.autoLeaseManageAccount.information_view.information_view_traffic_title',
    desc: 'private.autoLeaseManageAccount.information_view.information_view_traffic_subtitle',
  },
  none: { title: 'private.autoLeaseManageAccount.information_view.nothing_in_the_way', desc: undefined },
};

/** What keeps a paid-off car from being transferred, and the way on. */
@Component({
  selector: 'app-auto-lease-manage-account-information-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, PageComponent, QuestionComponent],
  templateUrl: './transfer-obstacles.component.html',
})
export class AutoLeaseInformationView {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly transfer = inject(OwnershipTransferFacade);

  protected readonly texts = TEXTS;
  protected readonly check = pageLoad(() => this.transfer.getCheckResponse());
  protected readonly paysFinesFirst = signal(false);
  /**
   * With both findings the result is 'both', and it becomes 'fines' once paysFinesFirst is set,
   * because the renewal branch is then passed over. A renewal alone gives 'renewal'. Before the
   * check has answered the result is 'none' as well, so that word alone does not prove the car has
   * been checked.
   */
  protected readonly obstacle = computed(() => {
    const { hasTrafficViolations, needsRenewIstemara } = this.check.value() ?? {};
    if (needsRenewIstemara && !this.paysFinesFirst()) return hasTrafficViolations ? 'both' : 'renewal';
    return hasTrafficViolations ? 'fines' : 'none';
  });
  /**
   * Only the obstacles that include a renewal lead on to the documents.
   */
  protected readonly canGoOn = computed(() => this.obstacle() === 'both' || this.obstacle() === 'renewal');

  protected goDocuments(): void {
    this.activeFlow.sendEvent({ name: privateAutoLeaseOwnershipTransfer.steps.documents });
  }

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
