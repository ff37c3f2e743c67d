import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiLoaderService } from '#kit/overlays/loader/loader.service';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { GenericSkeletonContainerComponent } from '../containers/generic-skeleton-container.component';
import { DeliveryAddressFacade } from './delivery-address.facade';
import { DeliveryAddressEditFormModel } from './delivery-address-edit-form.model';
import { DetailRowsComponent } from '../rows/detail-rows.component';

/** Two sheets: the address to change, then the same once more to confirm. */
@Component({
  selector: 'app-delivery-address-edit-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    GenericHubContainerComponent,
    GenericSkeletonContainerComponent,
    QuiButtonModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiMobileHeaderModule,
    QuiShellModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  providers: [BusyIndicatorService],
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
  private readonly loader = inject(QuiLoaderService);
  protected readonly busyIndicator = inject(BusyIndicatorService);

  private readonly editHub = viewChild.required<GenericHubContainerComponent>('editHub');
  private readonly confirmHub = viewChild.required<GenericHubContainerComponent>('confirmHub');

  protected readonly form = new DeliveryAddressEditFormModel();
  protected readonly rows = computed(() => this.form.shownFields.map(({ label, value }) => ({ label, value })));
  protected readonly isSaving = signal(false);
  private readonly isPermanentAddress = this.activeFlow.getData<boolean>('isPermanentAddress') === true;
  private address?: DeliveryAddress;

  constructor() {
    const { currentDeliveryAddress, deliveryAddressResponse } = this.facade;
    if (currentDeliveryAddress) this.take(currentDeliveryAddress);
    else {
      this.facade.loadDeliveryAddress();
      this.busyIndicator.waitForKernGetResponseSecure(deliveryAddressResponse);
      deliveryAddressResponse.valueNotNull$.pipe(takeUntilDestroyed()).subscribe((address) => this.take(address));
    }
    afterNextRender(() => this.editHub().openHub());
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

  protected confirm(): void {
    const address = new DeliveryAddress({ ...this.address?.json(), ...this.form.getValues() });
    if (!this.isPermanentAddress) return this.finish(address);
    this.isSaving.set(true);
    // A failure goes to the app's error handler; the sheet stays for another try.
    const update = this.facade.doUpdateDeliveryAddress(address).subscribe(() => this.finish(address));
    update.add(() => this.isSaving.set(false));
    this.loader.waitFor(update);
  }

  protected cancel(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }

  private take(address: DeliveryAddress): void {
    this.address = address;
    const { streetName = '', buildingNumber = '', neighborhood = '', postalCode = '', city = '' } = address;
    this.form.setValuesNoEmit({ streetName, buildingNumber, neighborhood, postalCode, city });
  }

  private finish(address: DeliveryAddress): void {
    this.facade.currentDeliveryAddress = address;
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
