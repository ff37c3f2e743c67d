import { journey } from '#core/flows/journey';

import { privateAddBeneficiary, privateGovernmentPayment, privateGovernmentRefund } from './government.flow-names';

const stepTexts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };
const texts = [stepTexts, { en: () => import('./forms/texts/en'), ar: () => import('./forms/texts/ar') }];

export const governmentPaymentJourney = journey(privateGovernmentPayment, {
  flow: () => import('./payment/government-payment.flow').then((m) => m.PrivateGovernmentPaymentFlow),
  texts,
  pages: {
    newGovernmentPayment: () =>
      import('./payment/pages/new-government-payment.component').then((m) => m.NewGovernmentPaymentComponent),
    review: () =>
      import('./payment/pages/government-payment-review.component').then((m) => m.GovernmentPaymentReviewComponent),
    success: () =>
      import('./payment/pages/government-payment-success.component').then((m) => m.GovernmentPaymentSuccessComponent),
    failed: () =>
      import('./payment/pages/government-payment-failed.component').then((m) => m.GovernmentPaymentFailedComponent),
  },
});

export const governmentRefundJourney = journey(privateGovernmentRefund, {
  flow: () => import('./refund/government-refund.flow').then((m) => m.PrivateGovernmentRefundFlow),
  texts,
  pages: {
    newGovernmentRefund: () =>
      import('./refund/pages/new-government-refund.component').then((m) => m.NewGovernmentRefundComponent),
    review: () =>
      import('./refund/pages/government-refund-review.component').then((m) => m.GovernmentRefundReviewComponent),
    success: () =>
      import('./refund/pages/government-refund-success.component').then((m) => m.GovernmentRefundSuccessComponent),
    failed: () =>
      import('./refund/pages/government-refund-failed.component').then((m) => m.GovernmentRefundFailedComponent),
  },
});

export const addMoiBeneficiaryJourney = journey(privateAddBeneficiary, {
  flow: () => import('./beneficiaries/add-moi-beneficiary.flow').then((m) => m.PrivateAddMoiBeneficiaryFlow),
  texts: stepTexts,
  pages: {
    addBeneficiaryForm: () =>
      import('./beneficiaries/pages/add-beneficiary-form.component').then((m) => m.AddBeneficiaryFormComponent),
    review: () =>
      import('./beneficiaries/pages/add-beneficiary-review.component').then((m) => m.AddBeneficiaryReviewComponent),
    success: () =>
      import('./beneficiaries/pages/add-beneficiary-success.component').then((m) => m.AddBeneficiarySuccessComponent),
  },
});
