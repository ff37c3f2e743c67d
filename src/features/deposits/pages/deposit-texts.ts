/**
 * Holds the translation keys with which one list component presents two kinds of deposit. A page
 * passes one of the two sets as an input, so the component need not know which product it shows.
 */
export const timeDepositTexts = {
  title: 'private.timeDeposit.timeDepositAccounts.title',
  subtitle: 'private.timeDeposit.timeDepositAccounts.subtitle',
  none: 'private.timeDeposit.timeDepositAccounts.noTransactions',
  total: 'private.timeDeposit.timeDepositAccounts.totalCapitalValue',
  from: 'private.timeDeposit.timeDepositAccounts.from',
  to: 'private.timeDeposit.timeDepositAccounts.to',
  capital: 'private.timeDeposit.timeDepositAccounts.details.capitalAmount',
  contract: 'private.timeDeposit.timeDepositAccounts.details.contractNo',
  profit: 'private.timeDeposit.timeDepositAccounts.details.profitAmount',
  atMaturity: 'private.timeDeposit.timeDepositAccounts.details.amountAtMaturity',
  start: 'private.timeDeposit.timeDepositAccounts.details.startDate',
  maturity: 'private.timeDeposit.timeDepositAccounts.details.maturityDate',
};

/**
 * Derived from the time deposit set, so a name added there is a compile error in the Beneva set
 * until it is given there too. The values are typed as plain strings, since the set has no `as
 * const`; that lets the other set hold different keys.
 */
export type DepositTexts = typeof timeDepositTexts;

export const benevaTexts: DepositTexts = {
  title: 'private.beneva.benevaAccounts.title',
  subtitle: 'private.beneva.benevaAccounts.subtitle',
  none: 'private.beneva.benevaAccounts.noTransactions',
  total: 'private.beneva.benevaAccounts.totalCapitalValue',
  from: 'private.beneva.benevaAccounts.from',
  to: 'private.beneva.benevaAccounts.to',
  capital: 'private.beneva.benevaAccounts.details.capitalAmount',
  contract: 'private.beneva.benevaAccounts.details.contractNo',
  profit: 'private.beneva.benevaAccounts.details.profitAmount',
  atMaturity: 'private.beneva.benevaAccounts.details.amountAtMaturity',
  start: 'private.beneva.benevaAccounts.details.startDate',
  maturity: 'private.beneva.benevaAccounts.details.maturityDate',
};
