import type { Area } from '#stand-in/bank/area';

import { accountTransactionRoutes } from './account-transactions.ts';
import { accountRoutes } from './accounts.ts';
import { chequeBookRoutes } from './cheque-books.ts';
import { letterRoutes } from './letters.ts';
import { newAccountRoutes } from './new-accounts.ts';
import { accounts, customers, roles } from './samples.ts';
import { statementRoutes } from './statements.ts';

export const accountsArea: Area = {
  routes: [accountTransactionRoutes, accountRoutes, chequeBookRoutes, letterRoutes, newAccountRoutes, statementRoutes],
  customers,
  accounts,
  roles,
};
