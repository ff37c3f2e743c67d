import type { Router } from 'express';

import { applicationRoutes } from './application.ts';
import { labelRoutes } from './labels.ts';
import { loginRoutes } from './login.ts';
import { mergedBankRoutes } from './merged-bank.ts';
import { pushRoutes } from './push.ts';
import { registrationRoutes } from './registration.ts';
import { secondFactorRoutes } from './second-factor.ts';
import { userRoutes } from './users.ts';

/** Every family of resources that the bank answers. */
export const routes: Router[] = [
  applicationRoutes,
  labelRoutes,
  loginRoutes,
  mergedBankRoutes,
  pushRoutes,
  registrationRoutes,
  secondFactorRoutes,
  userRoutes,
];
