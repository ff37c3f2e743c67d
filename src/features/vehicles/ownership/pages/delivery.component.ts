/*
 * Lets the customer pick the delivery address, shows the total once more and sends the transfer
 * request. Two loads feed the page: the delivery address, and a preload whose fees give the total
 * and which goes back to the facade with the request. The choice itself lives in the shared draft
 * and not in this component. Editing the address is left to a flow of its own, which is opened by
 * an event.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { OwnTransRest } from '#api/records/vehicles/ownership-transfer';
import { ActiveFlow } from '#core/flows/active-flow';
import { AddressLinesComponent } from '#shared/address/address-lines.component';
import { addressParts } from '#shared/address/address-parts';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { privateAutoLeaseOwnershipTransfer } from '../../vehicles.flow-names';
import { OwnershipRequestFacade } from '../ownership-request.facade';
import { totalRow } from './transfer-rows';

/** Where the car's new papers go, and the button that applies. Some customers see the total only here. */
@Component({
  selector: 'app-auto-lease-ownership-transfer-delivery-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AddressLinesComponent, ChoicePanelComponent, DetailRowsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.autoLeaseOwnershipTransfer.delivery.title"
      lead="private.autoLeaseOwnershipTransfer.delivery.subtitle"
      nextText="private.autoLeaseOwnershipTransfer.delivery.request"
      [load]="[address, preload]"
      [canGoOn]="isChosen() && !!address.value()?.city"
      (next)="confirm.run(preload.value()!, address.value()!)"
    >
      <app-choice-panel
        group="delivery"
        data-test="delivery-address"
        heading="private.autoLeaseOwnershipTransfer.delivery.address.title"
        [isChosen]="isChosen()"
        (chosen)="isChosen.set(true)"
      >
        <app-address-lines [parts]="parts()" (edit)="editDeliveryTypesAddress()" />
      </app-choice-panel>
      <app-detail-rows aboveAction [rows]="total()" />
    </app-page>
  `,
})
export class AutoLeaseOwnershipTransferDeliveryViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly addresses = inject(DeliveryAddressFacade);
  private readonly facade = inject(OwnershipRequestFacade);

  /**
   * This is the draft's own signal and not a copy, so `isChosen.set(true)` in the template writes
   * straight into the draft. Choosing the panel is not enough to go on: the address must also have
   * a city.
   */
  protected readonly isChosen = this.facade.draft.isDeliveryChosen;
  protected readonly address = pageLoad(() => this.addresses.findDeliveryAddress());
  protected readonly preload = pageLoad(() => this.facade.loadOwnershipPreload());
  /**
   * Takes both loaded values as arguments, so the request carries the same preload that the total
   * on screen was worked out from. The step named here as next is `confirmation`, whose page reads
   * the draft's `confirmed`.
   */
  protected readonly confirm = pageAction(
    (preload: OwnTransRest, address: DeliveryAddress) => this.facade.doOwnershipTransfer(preload, address),
    { flow: privateAutoLeaseOwnershipTransfer, next: 'confirmation' },
  );

  /**
   * `isTotal: false` has to come after the spread, or the `true` from `totalRow` would win. The
   * row exists before the preload has arrived, with an undefined value.
   */
  protected readonly total = computed(() => [{ ...totalRow(this.preload.value()?.feesDto), isTotal: false }]);
  protected readonly parts = computed(() => addressParts(this.address.value()));

  protected editDeliveryTypesAddress(): void {
    // `isPermanentAddress: false` tells the edit flow that this is not about the permanent
    // address.
    this.activeFlow.sendEvent({ name: deliveryAddressEdit.flowName, data: { isPermanentAddress: false } });
  }
}
