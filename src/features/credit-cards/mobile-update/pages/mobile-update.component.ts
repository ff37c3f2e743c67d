/*
 * Takes a card's new mobile number and sends it to the bank. The card's details load first,
 * because the change needs their `city`. Saving then runs the change with the typed number, and
 * `FlowEvents.Success` is the event set to follow it.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { cardLoad } from '#shared/cards/card-load';
import { MobileFieldComponent } from '#shared/forms/mobile-field.component';
import { localMobileRules } from '#shared/forms/mobile-number';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { CardMobileChangeFacade } from '../card-mobile-change.facade';

class UpdateMobileNumberForm extends QuiFormModel {
  /**
   * An empty field fails `required`; the shared rules for local numbers check what was typed.
   */
  readonly updateMobileNumber = new QuiTextFieldModel({
    label: translated('private.mobileUpdate.mobile_update.label'),
    validators: [QuiValidators.required, ...localMobileRules],
  });

  constructor() {
    super();
    // Called here and not left to the base constructor, because a subclass's fields are assigned
    // only after `super()` returns. Any earlier, `updateMobileNumber` would not exist yet.
    this.init();
  }
}

@Component({
  selector: 'app-mobile-update',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CreditCardSummaryComponent, MobileFieldComponent, PageComponent],
  template: `
    <app-page
      heading="private.mobileUpdate.mobile_update.title"
      lead="private.mobileUpdate.mobile_update.subtitle"
      failedText="private.creditCards.details.failed"
      nextText="common.buttons.save"
      [load]="details"
      [form]="form"
      (next)="change.run()"
    >
      <app-credit-card-summary [card]="card" />
      <app-mobile-field data-test="card-mobile" [model]="form.updateMobileNumber" />
    </app-page>
  `,
})
export class MobileUpdateComponent {
  private readonly facade = inject(CardMobileChangeFacade);

  /**
   * Read once, when the page is created. `facade` must stay above it, as fields are initialised in
   * order.
   */
  protected readonly card = this.facade.selectedCard;
  protected readonly form = new UpdateMobileNumberForm();
  protected readonly details = cardLoad(() => this.facade.getInsurancePlanStatus());
  /**
   * The number and the city are read when the action runs, so the number is the one last typed.
   * Without loaded details, `city` goes as undefined.
   */
  protected readonly change = pageAction(
    () => this.facade.createNewCardChangeNumber(this.form.updateMobileNumber.value, this.details.value()?.city),
    { next: FlowEvents.Success },
  );
}
