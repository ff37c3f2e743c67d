/*
 * Builds the menu options of the account page: the buttons below the balance, the services and the
 * kinds of transfers to cancel. A service's id is a flow name, and PrivateAccountsFlow opens a
 * flow when an event of that name is in its own services list. A service added here therefore
 * needs an entry there too, or its event does nothing.
 */
import { emergencyCashManagement } from '#features/debit-cards/debit-cards.flow-names';
import { privateAddIncident } from '#features/incidents/incidents.flow-names';
import { menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

import { privateChequeBook } from './cheque-book/cheque-book.flow-names';
import { privateEStatements } from './e-statements/e-statements.flow-names';
import { privateIssueBalanceCertificate, privateIssueIbanLetter } from './letters/letters.flow-names';

/**
 * These ids come from the shared menu tree, unlike those of the services, and their options are
 * built from the id alone, without icon or text.
 */
const { ShowCardsButton, ShowMoreActionsButton, ShowTransferButton } = MenuOptionIds.Accounts.Dashboard.HubOptions;
const { Sarie, Swift } = MenuOptionIds.Accounts.Details.Transactions.TransactionCancel;

/** The buttons below the balance. */
export const accountDetailsButtons = [ShowTransferButton, ShowCardsButton, ShowMoreActionsButton].map((id) =>
  menuOption({ id }),
);

/** The services of an account: each id is the name of the flow that it opens. */
export const accountServices = [
  menuOption({ id: privateEStatements.flowName, icon: 'file-text', text: 'private.accounts.services.e_statements' }),
  menuOption({ id: privateIssueIbanLetter.flowName, icon: 'bank', text: 'private.accounts.services.iban_letter' }),
  menuOption({
    id: privateIssueBalanceCertificate.flowName,
    icon: 'seal-check',
    text: 'private.accounts.services.balance_certificate',
  }),
  menuOption({
    id: privateChequeBook.flowName,
    icon: 'pencilandoutline',
    text: 'private.accounts.services.cheque_book',
  }),
  menuOption({ id: emergencyCashManagement.flowName, icon: 'banknote', text: 'private.accounts.emergency_cash' }),
  menuOption({
    id: privateAddIncident.flowName,
    icon: 'exclamation-circle',
    text: 'private.accounts.incidentsAndComplaints',
  }),
];

/** The kinds of transfers that the customer may call back. */
export const transactionCancelOptions = [Sarie, Swift].map((id) => menuOption({ id }));
