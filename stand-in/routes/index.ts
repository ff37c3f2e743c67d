import type { Router } from 'express';

import { accountTransactionRoutes } from './account-transactions.ts';
import { accountRoutes } from './accounts.ts';
import { applicationRoutes } from './application.ts';
import { commonsRoutes } from './commons.ts';
import { labelRoutes } from './labels.ts';
import { loginRoutes } from './login.ts';
import { mergedBankRoutes } from './merged-bank.ts';
import { onboardingRoutes } from './onboarding.ts';
import { pushRoutes } from './push.ts';
import { recoveryRoutes } from './recovery.ts';
import { referenceListRoutes } from './reference-lists.ts';
import { registrationRoutes } from './registration.ts';
import { secondFactorRoutes } from './second-factor.ts';
import { standingOrderRoutes } from './standing-orders.ts';
import { userRoutes } from './users.ts';

/** Every family of resources that the bank answers. */
export const routes: Router[] = [
  // Its paths with a word in place of an account's id come first.
  accountTransactionRoutes,
  accountRoutes,
  applicationRoutes,
  commonsRoutes,
  labelRoutes,
  loginRoutes,
  mergedBankRoutes,
  onboardingRoutes,
  pushRoutes,
  recoveryRoutes,
  referenceListRoutes,
  registrationRoutes,
  secondFactorRoutes,
  standingOrderRoutes,
  userRoutes,
];
