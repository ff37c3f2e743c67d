/*
 * Lets the customer change the city, region and street of a delivery and confirm them in a sheet.
 * The form starts with the address held in `PersonalInfoFacade`, and the sheet repeats the entries
 * as rows. Only the button in the sheet writes them back to the facade and sends `Confirm`; going
 * back from the sheet sends `Cancel` and leaves the held address as it was. That facade is the one
 * place shared with the rest of the app.
 */
import { ChangeDetectionStrategy, Component, computed, DestroyRef, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { NationalAddressODS } from '#api/records/personal-info/addresses';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { PersonalInfoFacade } from '#features/personal-info/personal-info.facade';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { PageComponent } from '#shared/page/page.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

/**
 * Only the city is required; region and street may stay empty.
 */
class DeliveryAddressViewFormModel extends QuiFormModel {
  readonly city = new QuiTextFieldModel({
    id: 'city',
    label: translated('private.editDeliveryAddress.city'),
    validators: [QuiValidators.required],
  });
  readonly region = new QuiTextFieldModel({ id: 'region', label: translated('private.editDeliveryAddress.region') });
  readonly street = new QuiTextFieldModel({ id: 'street', label: translated('private.editDeliveryAddress.street') });

  /**
   * The defaults cover both no address at all and an address with undefined parts, so the fields
   * then start as empty strings.
   */
  constructor({ city = '', region = '', street = '' }: Partial<NationalAddressODS> = {}) {
    super();
    // Has to be called here, since the fields above are created only after `super()` has returned
    // and the base constructor can't see them yet.
    this.init();
    this.city.value = city;
    this.region.value = region;
    this.street.value = street;
  }
}

/** City, region and street of one delivery. Nothing goes to the bank from here. */
@Component({
  selector: 'app-delivery-address-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    GenericHubContainerComponent,
    PageComponent,
    QuiButtonModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      heading="private.editDeliveryAddress.editDeliveryAddress"
      nextText="private.editDeliveryAddress.save"
      (next)="form.showErrorsInView(); hubEditAddress.openHub()"
    >
      <qui-text-field [model]="form.city" />
      <qui-text-field [model]="form.region" />
      <qui-text-field [model]="form.street" />
    </app-page>
    <app-generic-hub-container
      #hubEditAddress
      heading="private.editDeliveryAddress.title"
      [disableClose]="true"
      (back)="goCancel()"
    >
      <div class="content">
        <app-detail-rows plain [rows]="rows()" />
        <qui-button
          type="full"
          typeStyle="primary"
          data-test="confirm-address"
          [text]="'private.editDeliveryAddress.confirm' | translate"
          (execute)="goSaveDeliveryAddress()"
        />
      </div>
    </app-generic-hub-container>
  `,
  styleUrl: '../../../../shared/payments/sheet-content.scss',
})
export class DeliveryAddressViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly personalInfoFacade = inject(PersonalInfoFacade);

  /**
   * Needs `personalInfoFacade` from the line above it, so the order of these fields matters. The
   * address is read once, and typing changes the form but not the facade.
   */
  protected readonly form = new DeliveryAddressViewFormModel(this.personalInfoFacade.nationalAddressODS);
  protected readonly rows = computed((): DetailRow[] => [
    { label: 'private.editDeliveryAddress.city', value: this.form.city.value },
    { label: 'private.editDeliveryAddress.region', value: this.form.region.value },
    { label: 'private.editDeliveryAddress.street', value: this.form.street.value },
  ]);

  constructor() {
    // The form is created by hand, so Angular does not clean it up; it is disposed of together
    // with the view.
    inject(DestroyRef).onDestroy(() => this.form.dispose());
  }

  protected goSaveDeliveryAddress(): void {
    const before = this.personalInfoFacade.nationalAddressODS?.json();
    // The form's values come last and win over the old ones, while other parts of the old address
    // are kept. With no address before, `before` is undefined and spreads to nothing. The result
    // is a new object, stored before the event goes out so that whoever handles `Confirm` finds
    // the new address.
    this.personalInfoFacade.nationalAddressODS = new NationalAddressODS({ ...before, ...this.form.getValues() });
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }

  protected goCancel(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
