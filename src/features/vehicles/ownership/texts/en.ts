/**
 * Holds the English texts of the ownership transfer, from the review to the confirmation. The
 * pages and their rows look them up by the full key as a plain string, so a key renamed here, even
 * just in its spelling, must be renamed there too. In `payFirst` the names `amount` and `number`
 * have to match the parameters that the documents page passes: the formatted total and the lease
 * number. The 2 MB in the documents' subtitle repeats the limit of 2000000 bytes set in the
 * document input, and PDF repeats the kind which that page asks for, so these change together.
 */
export default {
  'private.autoLeaseOwnershipTransfer.review.title': 'Transfer ownership',
  'private.autoLeaseOwnershipTransfer.review.subtitle':
    'Your lease is paid off. Check the details to put the car in your name.',
  'private.autoLeaseOwnershipTransfer.review.car': 'Car',
  'private.autoLeaseOwnershipTransfer.review.plate': 'Plate number',
  'private.autoLeaseOwnershipTransfer.review.leaseNumber': 'Lease number',
  'private.autoLeaseOwnershipTransfer.review.transferFee': 'Transfer fee',
  'private.autoLeaseOwnershipTransfer.review.vat': 'VAT',
  'private.autoLeaseOwnershipTransfer.review.total': 'Total',
  'private.autoLeaseOwnershipTransfer.review.nothingDebited': 'Nothing is taken from your account with this request.',
  'private.autoLeaseOwnershipTransfer.documents.title': 'Your documents',
  'private.autoLeaseOwnershipTransfer.documents.subtitle': 'Add each one as a PDF of up to 2 MB.',
  'private.autoLeaseOwnershipTransfer.documents.payFirst':
    'Pay {{amount}} through Sadad from any bank: the biller is Orla bank, the subscriber number {{number}}. Then add the payment receipt here.',
  'private.autoLeaseOwnershipTransfer.documents.frontsideLabel': 'Front of your ID',
  'private.autoLeaseOwnershipTransfer.documents.insurrance_certificate': 'Insurance certificate',
  'private.autoLeaseOwnershipTransfer.documents.periodic_check': 'Periodic inspection certificate',
  'private.autoLeaseOwnershipTransfer.documents.payment_receipt': 'Payment receipt',
  'private.autoLeaseOwnershipTransfer.delivery.title': 'Delivery',
  'private.autoLeaseOwnershipTransfer.delivery.request': 'Request the transfer',
  'private.autoLeaseOwnershipTransfer.delivery.subtitle': "Choose where we should send the car's new papers.",
  'private.autoLeaseOwnershipTransfer.delivery.address.title': 'Deliver to my address',
  'private.autoLeaseOwnershipTransfer.confirmation.successful.title': 'Request sent',
  'private.autoLeaseOwnershipTransfer.confirmation.successful.description':
    "We're transferring the car to your name. Keep this number in case you need to contact us.",
};
