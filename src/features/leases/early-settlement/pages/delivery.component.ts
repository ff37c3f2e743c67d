/*
 * Lets the customer confirm or edit the delivery address for the papers. Confirming stores the
 * address in the shared draft and then splits: with an own account the flow goes on to the review,
 * where the papers travel with the submission, while a Sadad payer uploads them from here.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { AddressLinesComponent } from '#shared/address/address-lines.component';
import { addressParts } from '#shared/address/address-parts';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';

import { EarlySettlementFacade } from '../early-settlement.facade';

/** Where the car's new papers go. A Sadad payer hands everything in here. */
@Component({
  selector: 'app-early-settlement-delivery',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AddressLinesComponent, ChoicePanelComponent, PageComponent],
  templateUrl: './delivery.component.html',
})
export class EarlySettlementDeliveryComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly addresses = inject(DeliveryAddressFacade);
  private readonly facade = inject(EarlySettlementFacade);
  /**
   * Next follows a successful hand-in. By then the facade has stored the completed settlement and
   * the success type that the last page needs.
   */
  private readonly handIn = pageAction(() => this.facade.handInDocuments(), { next: FlowEvents.Next });

  protected readonly draft = this.facade.draft;
  protected readonly address = pageLoad(() => this.addresses.findDeliveryAddress());
  protected readonly addressParts = addressParts;

  protected editDeliveryTypesAddress(): void {
    // The flow, not this page, opens the editor, and adds that the address is not the permanent
    // one.
    this.activeFlow.sendEvent({ name: deliveryAddressEdit.flowName });
  }

  protected confirm(): void {
    // Must come before the hand-in, since the facade reads the address from the draft when it
    // builds the request.
    this.draft.deliveryAddress = this.address.value();
    if (this.draft.isORLACustomer) this.activeFlow.sendEvent({ name: FlowEvents.Next });
    else this.handIn.run();
  }
}
