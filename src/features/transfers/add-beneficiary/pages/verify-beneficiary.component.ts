/*
 * Has the customer confirm a newly saved beneficiary by a phone call and carries the result on in
 * the shared draft. The callback component does the activation and hands back the activated
 * record, which replaces the selected one before the flow moves on.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { Beneficiary } from '#api/records/transfers/beneficiary';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { PageComponent } from '#shared/page/page.component';

import { NewBeneficiaryCallbackComponent } from '../../beneficiaries/new-beneficiary-callback.component';
import { TransfersFacade } from '../../transfers.facade';

/** The beneficiary is saved; a phone call activates them. After Cancel they wait for it in their tab. */
@Component({
  selector: 'app-verify-beneficiary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewBeneficiaryCallbackComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.transfers.callback.title"
      lead="private.addTransfersBeneficiary.verify.lead"
      [canGoBack]="false"
    >
      @if (beneficiary) {
        <app-new-beneficiary-callback [beneficiary]="beneficiary" (activated)="goOn($event)" />
      }
    </app-page>
  `,
})
export class VerifyBeneficiaryComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly draft = inject(TransfersFacade).draft;

  /**
   * Read once, so the choice made in goOn() doesn't change the input of the callback component.
   * Without a selected beneficiary the page shows only its heading and lead.
   */
  protected readonly beneficiary = this.draft.selectedBeneficiary();

  protected goOn(activated: Beneficiary): void {
    this.draft.choose(activated);
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
