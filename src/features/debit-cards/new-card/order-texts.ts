/** The keys of the parts that a new card and a delivery have in common. The bank words them apart. */
export const newCardTexts = {
  fees: {
    card: 'private.newDebitCard.reviewDetails.inputs.cardsFees',
    vat: 'private.newDebitCard.reviewDetails.inputs.vat',
    total: 'private.newDebitCard.reviewDetails.inputs.total',
    prepaidCard: 'private.newDebitCard.reviewDetails.inputs.cardsFeesPrepaid',
    prepaidVat: 'private.newDebitCard.reviewDetails.inputs.vatPrepaid',
    prepaidTotal: 'private.newDebitCard.reviewDetails.inputs.totalPrepaid',
  },
  notice: {
    debit: 'private.newDebitCard.notification.debitTitle',
    prepaid: 'private.newDebitCard.notification.prepaidTitle',
  },
  receipt: {
    status: 'private.newDebitCard.receipt.inputs.status',
    approved: 'private.newDebitCard.receipt.inputs.approved',
    balance: 'private.newDebitCard.receipt.inputs.balance',
    description: 'private.newDebitCard.receipt.inputs.description',
    descriptionValue: 'private.newDebitCard.receipt.inputs.descriptionValue',
  },
};

export type OrderTexts = typeof newCardTexts;
