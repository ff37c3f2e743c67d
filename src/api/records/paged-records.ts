import { registerRecords } from '#core/records/record-lookup';

import { OrderChequeBookStatus } from './accounts/cheque-books';
import { InvoicesDetails } from './accounts/invoices';
import { AccountEStatements } from './accounts/statements';
import { AccountTransaction } from './accounts/transactions';
import { EligibleForInstallmentTransaction, UnderInstallmentTransaction } from './credit-cards/installments';
import { CardEStatements, CardStatement } from './credit-cards/statements';
import { CompletedTransaction, PendingDeclinedTransactionsRest, PendingTransaction } from './credit-cards/transactions';
import { SadadMOIPaymentHistoryAPI } from './government/payment-history';
import { RefundRecordAPI } from './government/refunds';
import { CustomerNotificationHistory } from './notifications/alerts';
import { LoanTransactions } from './personal-finance/loans';
import { FinancialTransaction } from './transfers/history';
import { MakeMeBeneficiaryPetition } from './transfers/make-me-beneficiary';
import { MoneyRequestPetition } from './transfers/money-requests';

/** The records of paged lists, which REST services ask for by these names. */
registerRecords({
  AccountEStatements,
  AccountTransaction,
  CardEStatements,
  CardStatement,
  CompletedTransaction,
  CustomerNotificationHistory,
  EligibleForInstallmentTransaction,
  FinancialTransaction,
  InvoicesDetails,
  LoanTransactions,
  MakeMeBeneficiaryPetition,
  MoneyRequestPetition,
  OrderChequeBookStatus,
  PendingDeclinedTransactionsRest,
  PendingTransaction,
  RefundRecordAPI,
  SadadMOIPaymentHistoryAPI,
  UnderInstallmentTransaction,
});
