import type { Area } from '#stand-in/bank/area';

import { accountTransactionRoutes } from './account-transactions.ts';
import { accountRoutes } from './accounts.ts';
import { chequeBookRoutes } from './cheque-books.ts';
import { letterRoutes } from './letters.ts';
import { newAccountRoutes } from './new-accounts.ts';
import { statementRoutes } from './statements.ts';

export const accountsArea: Area = {
  // The transactions come first: some of their paths have a word in place of an account's id.
  routes: [accountTransactionRoutes, accountRoutes, chequeBookRoutes, letterRoutes, newAccountRoutes, statementRoutes],
};
