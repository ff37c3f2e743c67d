import { registerRecords } from '#core/records/record-lookup';
import { AccountEStatements, InvoicesDetails } from './account-statements';
import { AccountTransaction } from './account-transactions';
import { UnderInstallmentTransaction } from './accounts-cards-and-vehicles';
import { MakeMeBeneficiaryPetition } from './beneficiaries';
import { OrderChequeBookStatus } from './bills-funds-and-offers';
import { RefundRecordAPI } from './blocked-cards-and-refunds';
import { PendingDeclinedTransactionsRest, PendingTransaction } from './cards';
import { CompletedTransaction, EligibleForInstallmentTransaction } from './credit-card-transactions';
import { CardEStatements, CardStatement } from './credit-cards';
import { CustomerNotificationHistory } from './notifications';
import { SadadMOIPaymentHistoryAPI } from './payment-history';
import { LoanTransactions } from './personal-finance';
import { FinancialTransaction, MoneyRequestPetition } from './transfer-orders-and-favourites';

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
