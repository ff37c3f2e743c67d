import type { Router } from 'express';

import { accountTransactionRoutes } from './account-transactions.ts';
import { accountRoutes } from './accounts.ts';
import { addressRoutes } from './addresses.ts';
import { applicationRoutes } from './application.ts';
import { beneficiaryRoutes } from './beneficiaries.ts';
import { cancellationRoutes } from './cancellations.ts';
import { chequeBookRoutes } from './cheque-books.ts';
import { commonsRoutes } from './commons.ts';
import { emergencyCashRoutes } from './emergency-cash.ts';
import { labelRoutes } from './labels.ts';
import { letterRoutes } from './letters.ts';
import { loginRoutes } from './login.ts';
import { mergedBankRoutes } from './merged-bank.ts';
import { newAccountRoutes } from './new-accounts.ts';
import { onboardingRoutes } from './onboarding.ts';
import { pushRoutes } from './push.ts';
import { recoveryRoutes } from './recovery.ts';
import { referenceListRoutes } from './reference-lists.ts';
import { registrationRoutes } from './registration.ts';
import { secondFactorRoutes } from './second-factor.ts';
import { standingOrderRoutes } from './standing-orders.ts';
import { statementRoutes } from './statements.ts';
import { userRoutes } from './users.ts';

/** Every family of resources that the bank answers. */
export const routes: Router[] = [
  // Its paths with a word in place of an account's id come first.
  accountTransactionRoutes,
  accountRoutes,
  addressRoutes,
  applicationRoutes,
  beneficiaryRoutes,
  cancellationRoutes,
  chequeBookRoutes,
  commonsRoutes,
  emergencyCashRoutes,
  labelRoutes,
  letterRoutes,
  loginRoutes,
  mergedBankRoutes,
  newAccountRoutes,
  onboardingRoutes,
  pushRoutes,
  recoveryRoutes,
  referenceListRoutes,
  registrationRoutes,
  secondFactorRoutes,
  standingOrderRoutes,
  statementRoutes,
  userRoutes,
];
