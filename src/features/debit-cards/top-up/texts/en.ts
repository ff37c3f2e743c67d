/**
 * English wording for the pages that top up a prepaid card, keyed by the names that the pages look
 * up. The amount in double braces is a slot that the caller fills with a parameter of that same
 * name, so keep its spelling.
 */
export default {
  'private.prepaid_card_top_up.init_title': 'Top up your card',
  'private.prepaid_card_top_up.init_sub_title': 'The money is on your card straight away.',
  'private.prepaid_card_top_up.fields.from': 'From',
  'private.prepaid_card_top_up.fields.amount': 'Amount',
  'private.prepaid_card_top_up.fields.amountHelperText': 'Whole amounts, up to {{amount}} at a time.',
  'private.prepaid_card_top_up.actions.topUp': 'Top up',
  'private.prepaid_card_top_up.actions.viewReceipt': 'View receipt',
  'private.prepaid_card_top_up.success_title': 'Your card is topped up',
  'private.prepaid_card_top_up.success_sub_title': 'The money is ready to spend.',
  'private.prepaid_card_top_up.date': 'Date',
  'private.prepaid_card_top_up.reference': 'Reference number',
  'private.prepaid_card_top_up.balance': 'Account balance',
};
