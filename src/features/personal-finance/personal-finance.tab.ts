// What the dashboard's finance tab shows of this feature.
export { PfCalculatorComponent } from './parts/calculator.component';
export { PfCallbackComponent } from './parts/callback.component';
export { PfRadioBoxedComponent } from './parts/choice-box.component';
export { FinanceNoticeComponent } from './parts/finance-notice.component';
export { FinanceRepaymentComponent } from './parts/finance-repayment.component';
export { NotEligibleComponent } from './parts/not-eligible.component';
export { PfPendingNoticeComponent } from './parts/pending-notice.component';
export { TopUpGateComponent } from './parts/top-up-gate.component';

/**
 * Functions, so a language is fetched only when its loader is called. They name the same text
 * modules as the journeys do, which lets the tab use these texts outside a flow.
 */
export const personalFinanceTexts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };
