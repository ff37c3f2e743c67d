import type { Router } from 'express';

import { applicationRoutes } from './application.ts';
import { labelRoutes } from './labels.ts';
import { loginRoutes } from './login.ts';
import { secondFactorRoutes } from './second-factor.ts';

/** Every family of resources that the bank answers. */
export const routes: Router[] = [applicationRoutes, labelRoutes, loginRoutes, secondFactorRoutes];
