import { combineLatest, map } from 'rxjs';

import { LoginTokenRequestEnums } from '#api/records/public/login';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiPasswordFieldModel, QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import type { ApplicationFacade } from '#shared/application/application.facade';
import { cardPinRules, creditDebitCard } from '#shared/forms/credential-rules';

const { Type } = LoginTokenRequestEnums;

export type CardProduct = 'debitCard' | 'creditCard';

const PRODUCT_TEXTS: Record<CardProduct, string> = {
  debitCard: 'public.forgotCredentials.verify.product.debitCard',
  creditCard: 'public.forgotCredentials.verify.product.creditCard',
};

/** A card of the bank and its PIN, with which customers log in or prove who they are. */
export class ForgotCredentialsVerifyForm extends QuiFormModel {
  readonly verifyProductSelect: QuiDropdownFieldModel<{ value: CardProduct; text: string }, CardProduct>;
  readonly debitCardNumber: QuiTextFieldModel;
  readonly creditCardNumber: QuiTextFieldModel;
  readonly password: QuiPasswordFieldModel;

  constructor(application: ApplicationFacade) {
    super();
    const placeholder = translated('public.forgotCredentials.verify.product.placeholderCard');
    const products = offeredProducts(application).map((value) =>
      translated(PRODUCT_TEXTS[value]).pipe(map((text: string) => ({ value, text }))),
    );
    this.verifyProductSelect = new QuiDropdownFieldModel({
      label: translated('public.forgotCredentials.verify.product.label'),
      emptyText: translated('public.forgotCredentials.verify.product.placeholderProduct'),
      data: combineLatest(products),
      validators: [QuiValidators.required],
    });
    this.debitCardNumber = new QuiTextFieldModel({
      id: 'debitCardNumber',
      label: translated('public.forgotCredentials.verify.product.debitCardNumber'),
      placeholder,
    });
    this.creditCardNumber = new QuiTextFieldModel({
      id: 'creditCardNumber',
      label: translated('public.forgotCredentials.verify.product.creditCardNumber'),
      placeholder,
    });
    this.password = new QuiPasswordFieldModel({
      id: 'password',
      label: translated('public.forgotCredentials.verify.pin.label'),
      placeholder: translated('public.forgotCredentials.verify.pin.placeholder'),
      validators: cardPinRules,
    });
    this.init();
    this.verifyProductSelect.valueChange$.subscribe((product) => this.checkNumberOf(product));
  }

  /** The number of the chosen card, without blanks. */
  get cardNumber(): string {
    return (this.isDebit ? this.debitCardNumber : this.creditCardNumber).value.replaceAll(' ', '');
  }

  /** The card as the bank takes it, and the PIN as password. */
  getCard() {
    return {
      atmCardNumber: this.isDebit ? this.cardNumber : null,
      creditCardNumber: this.isDebit ? null : this.cardNumber,
      password: this.password.value,
      type: this.isDebit ? Type.ATM : Type.CCARD,
    };
  }

  private get isDebit(): boolean {
    return this.verifyProductSelect.value === 'debitCard';
  }

  /** Only the number that shows is checked: the other one keeps what was typed and must not stand in the way. */
  private checkNumberOf(product?: CardProduct): void {
    const rules = [QuiValidators.required, ...creditDebitCard];
    this.debitCardNumber.validators = product === 'debitCard' ? rules : [];
    this.creditCardNumber.validators = product === 'creditCard' ? rules : [];
  }
}

/** The bank may switch off the login with a kind of card; to recover a password every card will do. */
function offeredProducts({ isAForgotCredentials, fastLoginParams }: ApplicationFacade): CardProduct[] {
  const products: CardProduct[] = [];
  if (isAForgotCredentials || fastLoginParams?.debitCardMobileActive !== false) products.push('debitCard');
  if (isAForgotCredentials || fastLoginParams?.creditCardMobileActive !== false) products.push('creditCard');
  return products;
}
