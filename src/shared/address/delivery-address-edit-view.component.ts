/*
 * Lets the customer edit an address in one sheet and confirm it in a second. `known` finds the
 * current address and `take` fills the form; `save` and `editAgain` move between the sheets, which
 * share that form. `confirm` then builds the new address, sends it to the bank first if the change
 * is permanent, and `finish` hands it to the facade and the flow. Cancelling leaves the facade's
 * address and the bank's as they were.
 */
import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map, of, tap } from 'rxjs';

import { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { LoadingComponent } from '../page/loading.component';
import { PageComponent } from '../page/page.component';
import { pageAction } from '../page/page-action';
import { pageLoad } from '../page/page-load';
import { DetailRowsComponent } from '../rows/detail-rows.component';
import { DeliveryAddressFacade } from './delivery-address.facade';
import { DeliveryAddressEditFormModel } from './delivery-address-edit-form.model';

/** Two sheets: the address to change, then the same once more to confirm. */
@Component({
  selector: 'app-delivery-address-edit-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    GenericHubContainerComponent,
    LoadingComponent,
    PageComponent,
    QuiButtonModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  templateUrl: './delivery-address-edit-view.component.html',
  styles: `
    .sheet {
      display: grid;
      gap: var(--space-5);
    }
  `,
})
export class DeliveryAddressEditViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly destroyRef = inject(DestroyRef);
  private readonly facade = inject(DeliveryAddressFacade);

  private readonly editHub = viewChild.required<GenericHubContainerComponent>('editHub');
  private readonly confirmHub = viewChild.required<GenericHubContainerComponent>('confirmHub');

  protected readonly form = new DeliveryAddressEditFormModel();
  protected readonly rows = computed(() => this.form.shownFields.map(({ label, value }) => ({ label, value })));
  /**
   * Only a real `true` changes the address at the bank; when the flow has no such data, the change
   * stays with the application.
   */
  private readonly isPermanentAddress = this.activeFlow.getData<boolean>('isPermanentAddress') === true;
  /**
   * The address as it was found, kept for the parts that the form has no field for. It stays
   * undefined when none was found.
   */
  private address?: DeliveryAddress;

  /**
   * After a failed load the address is undefined: `take` is skipped and the form stays empty for
   * the customer to fill in.
   */
  protected readonly known = pageLoad(() =>
    this.facade.findDeliveryAddress().pipe(tap((address) => address && this.take(address))),
  );
  protected readonly confirm = pageAction(
    () => {
      // The form comes last so that its values win: with 7421 stored and 9 typed, the building
      // number is 9, while the latitude stays 24.71. Without a found address, the form's values
      // stand alone.
      const address = new DeliveryAddress({ ...this.address?.json(), ...this.form.getValues() });
      // Both branches give the address, so `finish` serves either. If the update fails, `next`
      // doesn't run, and the facade keeps what it had.
      return this.isPermanentAddress
        ? this.facade.doUpdateDeliveryAddress(address).pipe(map(() => address))
        : of(address);
    },
    { next: (address) => this.finish(address) },
  );

  constructor() {
    // The sheet comes from a required view query, which throws when read before the view has been
    // created.
    afterNextRender(() => this.editHub().openHub());
    // The form is made with `new`, outside of dependency injection, so Angular doesn't clean it up
    // by itself.
    this.destroyRef.onDestroy(() => this.form.dispose());
  }

  protected save(): void {
    if (!this.form.getValid()) return;
    this.editHub().closeHubWithAnimation();
    this.confirmHub().openHub();
  }

  protected editAgain(): void {
    this.confirmHub().closeHubWithAnimation();
    this.editHub().openHub();
  }

  protected cancel(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }

  private take(address: DeliveryAddress): void {
    this.address = address;
    // The defaults turn missing parts into empty texts, the same value that the fields start with.
    const { streetName = '', buildingNumber = '', neighborhood = '', postalCode = '', city = '' } = address;
    this.form.setValuesNoEmit({ streetName, buildingNumber, neighborhood, postalCode, city });
  }

  private finish(address: DeliveryAddress): void {
    // Set before the event, so that whoever handles Confirm already finds the new address.
    this.facade.currentDeliveryAddress = address;
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
