/**
 * Maps the translation keys of the early settlement to their English wording. Components and row
 * builders name the keys as plain strings, so the compiler won't notice a key that is renamed only
 * here. Names in double braces are filled from the caller's parameters and must match them: the
 * rejection page passes `message`, the success page `number`. Each success subtitle has an
 * unnumbered twin for a request without a number. Some wording repeats rules kept in code, such as
 * the 2 MB limit on files, and has to change along with them.
 */
export default {
  'private.earlySettlement.failed': "We couldn't load the settlement amount",
  'private.earlySettlement.already_exists': "You've already asked to settle this lease.",
  'private.earlySettlement.already_exists_hint':
    'If your payment or documents are still missing, go on from the notice above your lease.',
  'private.earlySettlement.settlement_main.title': 'Settle your lease early',
  'private.earlySettlement.settlement_main.subtitle': "Pay what is left, and the car becomes yours. You'll need:",
  'private.earlySettlement.settlement_main.accept_conditions': 'I meet these conditions',
  'private.earlySettlement.pay_at_sadad': 'Pay with Sadad',
  'private.earlySettlement.learn_more.insurance':
    "The car must be insured in your name on the day of the transfer. You'll upload the certificate as a PDF file.",
  'private.earlySettlement.learn_more.periodicCheck':
    "If your car is due for its periodic inspection, we'll ask for the certificate as a PDF file.",
  'private.earlySettlement.learn_more.nationalId':
    "Your national ID or Iqama must be valid. You'll upload a copy as a PDF file.",
  'private.earlySettlement.fields.insurance': 'Valid insurance',
  'private.earlySettlement.fields.periodic_check': 'Periodic inspection',
  'private.earlySettlement.fields.national_id': 'National ID or Iqama',
  'private.earlySettlement.fields.oustanding_traffic': 'No unpaid fines',
  'private.earlySettlement.fields.insurance_certificate': 'Insurance certificate',
  'private.earlySettlement.fields.periodic_check_validation': 'Inspection certificate',
  'private.earlySettlement.fields.from_account': 'From',
  'private.earlySettlement.fields.car': 'Car',
  'private.earlySettlement.fields.early_settlement_amount': 'Settlement amount',
  'private.earlySettlement.fields.ownership_transfer_fees': 'Ownership transfer fee',
  'private.earlySettlement.fields.vat_fees': 'VAT',
  'private.earlySettlement.fields.total_amount': 'Total',
  'private.earlySettlement.fields.biller': 'Biller',
  'private.earlySettlement.fields.subscriber_number': 'Subscriber number',
  'private.earlySettlement.fields.amount': 'Amount',
  'private.earlySettlement.actions.next': 'Next',
  'private.earlySettlement.actions.upload_file': 'Choose a PDF file',
  'private.earlySettlement.actions.renew_car_registration': 'Renew registration',
  'private.earlySettlement.actions.customer_care': 'Contact customer care',
  'private.earlySettlement.actions.made_payment': "I've paid",
  'private.earlySettlement.actions.sadad': 'How to pay with Sadad',
  'private.earlySettlement.steps.details.title': 'What it costs',
  'private.earlySettlement.steps.details.subtitle': 'This pays off your lease and transfers the car to your name.',
  'private.earlySettlement.steps.payment.title': "How you'll pay",
  'private.earlySettlement.steps.payment.from': 'Pay from',
  'private.earlySettlement.steps.payment.sadad':
    "You'll pay through Sadad, from any bank. Once you confirm, we'll give you the numbers you need.",
  'private.earlySettlement.steps.documents.title': 'Upload your documents',
  'private.earlySettlement.steps.documents.subtitle': 'PDF files of up to 2 MB each.',
  'private.earlySettlement.steps.delivery.title': 'Delivery',
  'private.earlySettlement.steps.delivery.subtitle': "Choose where we send your car's new papers.",
  'private.earlySettlement.steps.delivery.address': 'Deliver to my address',
  'private.earlySettlement.steps.delivery.hand_in': 'Complete settlement',
  'private.earlySettlement.steps.review.title': 'Review your settlement',
  'private.earlySettlement.steps.review.subtitle': 'Check the details before you confirm.',
  'private.earlySettlement.steps.review.request': 'Request settlement',
  'private.earlySettlement.modal_not_funds.title': 'Not enough money in this account',
  'private.earlySettlement.modal_not_funds.description': 'Choose another account, or add money to this one first.',
  'private.earlySettlement.view': 'View this file',
  'private.earlySettlement.add_e_signature': 'I agree to sign electronically.',
  'private.earlySettlement.signature.title': 'Your e-signature',
  'private.earlySettlement.signature.description':
    "It signs the settlement and the transfer of the car, so you don't need to visit a branch. It is as binding as a signature on paper.",
  'private.earlySettlement.rejections.renew_car.title': 'Renew your registration first',
  'private.earlySettlement.rejections.renew_car.subtitle':
    'We can only transfer a car with a valid registration. Renew it, then settle your lease.',
  'private.earlySettlement.rejections.pay_traffic_renew.title': 'Your car has fines and an expired registration',
  'private.earlySettlement.rejections.pay_traffic_renew.subtitle':
    'Pay the traffic fines and renew the registration, then settle your lease.',
  'private.earlySettlement.rejections.pay_traffic_fines.title': 'Pay your traffic fines first',
  'private.earlySettlement.rejections.pay_traffic_fines.subtitle':
    "A car with unpaid fines can't be transferred. Pay them through Sadad, then settle your lease.",
  'private.earlySettlement.rejections.early_settlement_unsuccessful.title': "We couldn't settle your lease",
  'private.earlySettlement.rejections.early_settlement_unsuccessful.subtitle':
    'No money was taken. {{message}} Customer care can help you.',
  'private.earlySettlement.rejections.payment_not_found.title': "Your payment hasn't reached us yet",
  'private.earlySettlement.rejections.payment_not_found.subtitle':
    "Sadad payments can take a little while. Don't pay again: check later from the notice above your lease.",
  'private.earlySettlement.proceed_success.title': 'Now pay through Sadad',
  'private.earlySettlement.proceed_success.subtitle':
    'Pay from any bank, then come back here to upload your documents.',
  'private.earlySettlement.request_success.title': 'Your lease is settled',
  'private.earlySettlement.request_success.subtitle_orla_customer':
    "We've taken the payment from your account and are transferring the car to you. Your request number is {{number}}.",
  'private.earlySettlement.request_success.subtitle_non_orla_customer':
    'We have your payment and documents, and are transferring the car to you. Your request number is {{number}}.',
  'private.earlySettlement.request_success.subtitle_orla_customer_unnumbered':
    "We've taken the payment from your account and are transferring the car to you.",
  'private.earlySettlement.request_success.subtitle_non_orla_customer_unnumbered':
    'We have your payment and documents, and are transferring the car to you.',
  'private.earlySettlement.receipt_subtitle': 'Settlement receipt',
  'private.earlySettlement.payment_sadad.title': 'Pay with Sadad',
  'private.earlySettlement.payment_sadad.description':
    "In your bank's app or at an ATM, choose Sadad bill payment and enter these details.",
  'private.earlySettlement.fields.account': 'Lease account',
  'private.earlySettlement.fields.select_one': 'Choose an account',
};
