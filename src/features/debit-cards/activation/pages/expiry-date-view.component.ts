/*
 * Asks for the expiry date printed on the card and activates the card with it. The form accepts
 * only text that readExpiry can read, the page action parses that text again and passes it to the
 * facade, and success leads to the confirmation step. A card that is already active gets another
 * lead text but the same form.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { canFreeze, canUnfreeze } from '#shared/cards/card-status';
import { CardSummaryComponent } from '#shared/cards/card-summary.component';
import { fieldRule } from '#shared/forms/field-rule';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { activateCardsManagement } from '../../debit-cards.flow-names';
import { CardActivationFacade } from '../card-activation.facade';
import { readExpiry } from '../card-expiry';

class ExpiryDateForm extends QuiFormModel {
  /**
   * On 1 September 2029 or later "08/29" is refused, while on 31 August 2029 it still passes,
   * because a card is valid to the end of its month.
   */
  readonly expiryDate = new QuiTextFieldModel({
    id: 'expiryDate',
    label: translated('private.activateCards.expiry'),
    placeholder: translated('private.activateCards.mm_yy'),
    validators: [
      QuiValidators.required,
      fieldRule('cardExpiry', 'private.activateCards.invalid', (text) => !!readExpiry(text)),
    ],
  });

  constructor() {
    super();
    // Comes after the fields are set: they are initialized once super returns, so init finds
    // expiryDate in place.
    this.init();
  }
}

/** The date that is printed on the card. */
@Component({
  selector: 'app-expiry-date-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardSummaryComponent, PageComponent, QuiTextFieldModule],
  template: `
    <app-page
      heading="private.activateCards.title"
      [lead]="isActivated ? 'private.activateCards.alreadyActivated' : 'private.activateCards.subtitle'"
      nextText="private.activateCards.activate"
      [form]="form"
      (next)="activate.run()"
    >
      <app-card-summary [card]="card" />
      <qui-text-field inputMode="numeric" [model]="form.expiryDate" />
    </app-page>
  `,
})
export class ExpiryDateViewComponent {
  private readonly facade = inject(CardActivationFacade);

  protected readonly card = this.facade.selectedCard;
  /** Every credit card offers the activation, and the bank decides whether there is anything to activate. */
  protected readonly isActivated = canFreeze(this.card) || canUnfreeze(this.card);
  protected readonly form = new ExpiryDateForm();
  /**
   * The field holds text and not a date, so it is read anew when the action runs.
   */
  protected readonly activate = pageAction(
    () => this.facade.activatePrepaidCard(readExpiry(this.form.expiryDate.value)),
    { flow: activateCardsManagement, next: 'cardActivated' },
  );
}
