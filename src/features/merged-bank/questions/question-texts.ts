/*
 * Gives the question pages one set of names for their wording and two sets of translation keys
 * behind those names. A page that injects `QUESTION_TEXTS` gets the deposit set from the token's
 * factory unless an injector above it lists `MERGED_BANK_TEXTS`, which puts the merged bank's set
 * in its place. Only keys pass through here, so turning a key into words is left to whoever reads
 * it.
 */
import { InjectionToken, type Provider } from '@angular/core';

/**
 * This object is both the default wording and the source of the `QuestionTexts` type. A name added
 * here must also be added to `mergedBankTexts`, or that object no longer compiles. The values are
 * lookup keys, so respelling one here alone would cut it off from its text.
 */
const depositTexts = {
  yes: 'private.activateAccount.inputs.common.yes',
  no: 'private.activateAccount.inputs.common.no',
  noticeTitle: 'private.activateAccount.common.modal.title',
  noticeText: 'private.activateAccount.common.modal.subtitle',
  noticeButton: 'private.activateAccount.common.modal.button',
  pepTitle: 'private.activateAccount.pepView.title',
  pepLead: 'private.activateAccount.pepView.subtitle',
  whatIsPep: 'private.activateAccount.pepView.whatIsPep',
  taxResident: 'private.activateAccount.inputs.politicallyExposedPerson.taxResidencyField.label',
  refusal: 'private.activateAccount.inputs.politicallyExposedPerson.taxResidencyField.noDiscloseOption',
  isPep: 'private.activateAccount.inputs.politicallyExposedPerson.pepField.label',
  isRelated: 'private.activateAccount.inputs.politicallyExposedPerson.pepRelationshipField.label',
  uploadTitle: 'private.activateAccount.uploadView.title',
  uploadLead: 'private.activateAccount.uploadView.subtitle',
  wealthLead: 'private.activateAccount.wealthView.subtitle',
  wealthLevel: 'private.activateAccount.inputs.mainFormView.wealthLevel.label',
  sourceOfWealth: 'private.activateAccount.inputs.mainFormView.sourceOfWealth.label',
  transactions: 'private.activateAccount.inputs.mainFormView.expecteNumTransactions.label',
  countries: 'private.activateAccount.inputs.mainFormView.countriestransfer.label',
  selectThree: 'private.activateAccount.selectUpToThree',
  pendingTitle: 'private.activateAccount.pendingActivationView.title',
  pendingMessage: 'private.activateAccount.pendingActivationView.message',
  name: 'private.activateAccount.summaryView.name',
  accountNumber: 'private.activateAccount.summaryView.accountNumber',
  iban: 'private.activateAccount.summaryView.iban',
  pendingReason: 'private.activateAccount.pendingActivationView.subtitle',
  acceptTerms: 'common.terms.accept_terms_and_conditions',
  readTerms: 'common.terms.learn_more',
};

/**
 * Taken from the object so that the names are listed once. There is no `as const`, so each value
 * has the type `string`, and that lets the other set put different keys under the same names.
 */
export type QuestionTexts = typeof depositTexts;

/**
 * The annotation makes the compiler refuse a name that is absent or unknown. The groups do not run
 * parallel to those above: `pepTitle` comes from the `details` group here, and `acceptTerms` has a
 * key of its own where the deposit set uses a `common` one. A key can therefore not be derived by
 * swapping the prefix.
 */
const mergedBankTexts: QuestionTexts = {
  yes: 'private.tundraActivateAccount.common.yes',
  no: 'private.tundraActivateAccount.common.no',
  noticeTitle: 'private.tundraActivateAccount.pepModal.title',
  noticeText: 'private.tundraActivateAccount.pepModal.subtitle',
  noticeButton: 'private.tundraActivateAccount.pepModal.accept',
  pepTitle: 'private.tundraActivateAccount.details.activate_account',
  pepLead: 'private.tundraActivateAccount.pep.select_option',
  whatIsPep: 'private.tundraActivateAccount.pep.what_is_pep',
  taxResident: 'private.tundraActivateAccount.pep.tax_resident_label',
  refusal: 'private.tundraActivateAccount.pep.no_disclose_option',
  isPep: 'private.tundraActivateAccount.pep.previously_been_a_pep_label',
  isRelated: 'private.tundraActivateAccount.pep.relationship_with_pep_label',
  uploadTitle: 'private.tundraActivateAccount.upload.upload_documents',
  uploadLead: 'private.tundraActivateAccount.upload.upload_a_copy',
  wealthLead: 'private.tundraActivateAccount.uploadDetails.fill_info',
  wealthLevel: 'private.tundraActivateAccount.uploadDetails.wealth_level',
  sourceOfWealth: 'private.tundraActivateAccount.uploadDetails.source_of_wealth',
  transactions: 'private.tundraActivateAccount.uploadDetails.expected_number_transactions',
  countries: 'private.tundraActivateAccount.uploadDetails.countries_to_transfer',
  selectThree: 'private.tundraActivateAccount.uploadDetails.select_three',
  pendingTitle: 'private.tundraActivateAccount.pending.pending_activation',
  pendingMessage: 'private.tundraActivateAccount.pending.back_to_you',
  name: 'private.tundraActivateAccount.activatedAccount.name',
  accountNumber: 'private.tundraActivateAccount.activatedAccount.account_number',
  iban: 'private.tundraActivateAccount.activatedAccount.iban',
  pendingReason: 'private.tundraActivateAccount.pending.due_to_sensitivity',
  acceptTerms: 'private.tundraActivateAccount.pep.acceptTandC',
  readTerms: 'private.tundraActivateAccount.pep.learnMore',
};

/** The keys of the texts that the bank words for each activation: those of a first account, unless a page says otherwise. */
export const QUESTION_TEXTS = new InjectionToken<QuestionTexts>('QUESTION_TEXTS', { factory: () => depositTexts });

/**
 * Takes effect only for the injector whose providers list it and for those below; elsewhere the
 * factory's default still answers.
 */
export const MERGED_BANK_TEXTS: Provider = { provide: QUESTION_TEXTS, useValue: mergedBankTexts };
