/**
 * Gives the English wording for keys under `private.creditCards`, from the statements to the
 * mobile number. It is a plain default export, so whoever imports the module dynamically finds the
 * texts under `default`.
 */
export default {
  'private.creditCards.e_statement': 'Statements',
  'private.creditCards.card_limit': 'Card limit',
  'private.creditCards.installment_plans': 'Instalment plans',
  'private.creditCards.rewards': 'Rewards',
  'private.creditCards.insurance': 'Insurance',
  'private.creditCards.cash_advance': 'Cash advance',
  'private.creditCards.travel_notice': 'Travel notice',
  'private.creditCards.scheduled_payment': 'Scheduled payment',
  'private.creditCards.card_delivery': 'Card delivery',
  'private.creditCards.sadad_reference_number': 'Sadad reference number',
  'private.creditCards.phone_number': 'Mobile number',
};
