import { QuiValidators } from '#kit/forms/models/qui-validators';
import { type QuiValidator } from '#kit/forms/models/validation';
import { emailRules } from '#shared/forms/app-validators';
import { fullMobileRules } from '#shared/forms/mobile-number';
import { type MenuOption, menuOption } from '#shared/menu/menu-option';

import { privateAddBeneficiary } from './add-beneficiary.flow-names';

export type AddTransfersBeneficiaryType =
  'iban' | 'account' | 'swift' | 'mobile' | 'email' | 'nationalId' | 'iqamahId' | 'corporate';

/** One way to name a recipient. */
export interface CredentialKind extends MenuOption {
  readonly id: AddTransfersBeneficiaryType;
  readonly rules: readonly QuiValidator[];
  /** The step after the landing page. */
  readonly step: string;
  /** For a kind that is paid at once and not saved: what the bank calls it, and the step that reviews the payment. */
  readonly proxy?: { readonly aliasType: string; readonly review: string };
  /** What the review says when the bank refuses the payment without a reason. */
  readonly refusal?: string;
}

/** The most that can be sent to a mobile number, an e-mail address or an ID, in any currency. */
export const ipsLimitAmount = 2500;

const { steps } = privateAddBeneficiary;
const { iban, maxLength, onlyNumbers, pattern } = QuiValidators;

const format = (expression: RegExp, customResourceKey: string): QuiValidator => ({
  type: 'error',
  function: pattern(expression),
  customResourceKey,
});
const digits = (length: number) => [onlyNumbers, QuiValidators.minLength(length), maxLength(length)];
const proxy = (aliasType: string, review: string) => ({ step: steps.recipientsBank, proxy: { aliasType, review } });
const byId = {
  ...proxy('NATID', steps.payWithNationalId),
  refusal: 'private.addTransfersBeneficiary.invalidId.subtitle',
};
const kind = (
  id: AddTransfersBeneficiaryType,
  text: string,
  more: Omit<CredentialKind, keyof MenuOption>,
): CredentialKind => ({
  ...menuOption({ id, text }),
  ...more,
  id,
});

export const credentialKinds: readonly CredentialKind[] = [
  kind('iban', 'private.addTransfersBeneficiary.kinds.iban', {
    rules: [iban],
    step: steps.payWithIban,
    refusal: 'private.addTransfersBeneficiary.invalidIban.subtitle',
  }),
  kind('account', 'private.addTransfersBeneficiary.kinds.account', { rules: digits(14), step: steps.payWithAccount }),
  kind('swift', 'private.addTransfersBeneficiary.kinds.swift', {
    rules: [
      format(/^\s*[a-z]{6}[a-z\d]{2}([a-z\d]{3})?\s*$/i, 'private.addTransfersBeneficiary.landing.swiftPattern'),
      QuiValidators.trimmed,
    ],
    step: steps.swiftBic,
  }),
  kind('mobile', 'private.addTransfersBeneficiary.kinds.mobile', {
    rules: fullMobileRules,
    ...proxy('MOBILE', steps.payWithMobile),
    refusal: 'private.addTransfersBeneficiary.payWithMobileP2P.unableToFind',
  }),
  kind('email', 'private.addTransfersBeneficiary.kinds.email', {
    rules: emailRules,
    ...proxy('EMAIL', steps.payWithEmail),
    refusal: 'private.addTransfersBeneficiary.invalidEmail.subtitle',
  }),
  kind('nationalId', 'private.addTransfersBeneficiary.kinds.nationalId', {
    rules: [format(/^1/, 'private.addTransfersBeneficiary.landing.nationalIdPattern'), ...digits(10)],
    ...byId,
  }),
  kind('iqamahId', 'private.addTransfersBeneficiary.kinds.iqamahId', {
    rules: [format(/^2/, 'private.addTransfersBeneficiary.landing.iqamahIdPattern'), ...digits(10)],
    ...byId,
  }),
  kind('corporate', 'private.addTransfersBeneficiary.kinds.corporate', {
    rules: digits(15),
    ...byId,
  }),
];

export const credentialKindOf = (id?: string): CredentialKind | undefined =>
  credentialKinds.find((one) => one.id === id);
