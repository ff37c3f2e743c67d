import { provideAccountsFlows } from '#features/accounts/accounts.flows';
import { provideChequeBookFlows } from '#features/accounts/cheque-book/cheque-book.flows';
import { provideDashboardFlows } from '#features/dashboard/dashboard.flows';
import { provideEStatementsFlows } from '#features/accounts/e-statements/e-statements.flows';
import { provideLetterFlows } from '#features/accounts/letters/letters.flows';
import { provideNewAccountFlows } from '#features/accounts/new-account/new-account.flows';
import { providePlaygroundFlows } from '#features/playground/playground.flows';
import { provideAuthFlows } from '#features/public/auth/auth.flows';
import { provideErrorFlows } from '#features/public/errors/errors.flows';
import { provideForgotCredentialsFlows } from '#features/public/forgot-credentials/forgot-credentials.flows';
import { provideOnboardingFlows } from '#features/public/onboarding/onboarding.flows';
import { provideResetPasswordFlows } from '#features/public/reset-password/reset-password.flows';
import { provideSignupFlows } from '#features/public/signup/signup.flows';
import { provideDeliveryAddressEditFlow } from '#shared/address/delivery-address-edit.flows';

import { provideNoNetworkFlow } from './errors/no-network/no-network.flows';

/** The flows of every feature, in the order of the alphabet. Only their names load at the start. */
export const provideAppFlows = () => [
  provideAccountsFlows(),
  provideAuthFlows(),
  provideChequeBookFlows(),
  provideDashboardFlows(),
  provideDeliveryAddressEditFlow(),
  provideErrorFlows(),
  provideEStatementsFlows(),
  provideForgotCredentialsFlows(),
  provideLetterFlows(),
  provideNewAccountFlows(),
  provideNoNetworkFlow(),
  provideOnboardingFlows(),
  providePlaygroundFlows(),
  provideResetPasswordFlows(),
  provideSignupFlows(),
];
