/*
 * Registers the instalment flow with its texts and pages, each behind a dynamic import, so that
 * their code is fetched when it is needed and not with this module. The flow moves between the
 * pages by step name.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { creditCardTexts } from '../credit-card-texts.journey';
import { privateActivateCreditCardInstallment } from '../credit-cards.flow-names';

export const installmentJourney = journey(privateActivateCreditCardInstallment, {
  flow: () => import('./installment.flow').then((m) => m.PrivateActivateCreditCardInstallmentFlow),
  texts: [cardTexts, creditCardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    // The keys are the step names that the flow uses, as in steps.convertToInstallment, so a step
    // renamed in one place must be renamed in the other.
    installmentTransaction: () =>
      import('./pages/installment-transaction.component').then((m) => m.CreditCardInstallmentTransactionComponent),
    convertToInstallment: () =>
      import('./pages/convert-to-installment.component').then((m) => m.ConvertToInstallmentComponent),
    stepOneInstallment: () =>
      import('./pages/step-one-installment.component').then((m) => m.StepOneInstallmentComponent),
    stepTwoInstallment: () =>
      import('./pages/step-two-installment.component').then((m) => m.StepTwoInstallmentComponent),
    stepThreeInstallment: () =>
      import('./pages/step-three-installment.component').then((m) => m.StepThreeInstallmentComponent),
  },
});
