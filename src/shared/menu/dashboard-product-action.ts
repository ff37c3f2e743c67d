/** The ids of the products that the dashboard offers to open. Values and names differ in places: the bank's do. */
export enum DashboardProductAction {
  open_new_account = 'OPEN_NEW_ACCOUNT',
  accounts_page_transfer = 'ACCOUNTS_PAGE_TRANSFER',
  accounts_page_cards = 'ACCOUNTS_PAGE_CARD',
  new_sadad_payment = 'NEW_SADAD_PAYMENT',
  apply_credit_card = 'APPLY_CREDIT_CARD',
  apply_for_finance = 'APPLY_FOR_FINANCE',
  open_new_wealth_account = 'NEW_WEALTH_ACCOUNT',
  open_new_golden_account = 'OPEN_NEW_GOLDEN_ACCOUNT',
  open_new_takaful = 'OPEN_NEW_TAKAFUL',
}
