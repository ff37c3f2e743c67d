/*
 * Ties the step names of this journey to the code that serves them: the flow class, the texts in
 * two languages and a page for each step. Everything is given as a function around a dynamic
 * import, so a page is fetched when its function is called and not when this module is read. The
 * keys of pages have to match the step names, because the flow moves by those names.
 */
import { journey } from '#core/flows/journey';

import { privateAddBeneficiary } from './add-beneficiary.flow-names';

/**
 * One component serves five steps. They stay separate steps because the flow treats their events
 * separately: payWithMobile, for one, can also open the registration flow.
 */
const instantPayment = () => import('./pages/pay-with-ips.component').then((m) => m.PayWithIpsComponent);

/** It always lies on the transfer's flow, whose texts it uses as well. */
export const addBeneficiaryJourney = journey(privateAddBeneficiary, {
  flow: () => import('./add-beneficiary.flow').then((m) => m.PrivateAddTransfersBeneficiaryFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    landing: () => import('./pages/landing/landing-view.component').then((m) => m.LandingViewComponent),
    payWithIban: () => import('./pages/pay-with-iban-view.component').then((m) => m.PayWithIbanViewComponent),
    payWithAccount: () => import('./pages/pay-with-account-view.component').then((m) => m.PayWithAccountViewComponent),
    swiftBic: () => import('./pages/swift-bic-view.component').then((m) => m.SwiftBicViewComponent),
    verifyBeneficiary: () => import('./pages/verify-beneficiary.component').then((m) => m.VerifyBeneficiaryComponent),
    recipientsBank: () => import('./pages/recipients-bank-view.component').then((m) => m.RecipientsBankViewComponent),
    payWithMobile: instantPayment,
    payWithMobileP2p: instantPayment,
    payWithEmail: instantPayment,
    payWithNationalId: instantPayment,
    payWithIbanIps: instantPayment,
    scanningQrCode: () => import('./pages/scanning-qr-code-view.component').then((m) => m.ScanningQrCodeViewComponent),
    qrCode: () => import('./pages/qr-code-view.component').then((m) => m.QrCodeViewComponent),
    // This page is borrowed from the transfers folder, which is why the flow listens here for a
    // step name of privateTransfers.
    amountPage: () => import('../pages/amount/amount-page.component').then((m) => m.AmountPageComponent),
  },
});
