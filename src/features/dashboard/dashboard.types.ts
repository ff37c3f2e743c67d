/** The tabs of the dashboard. */
export enum DashboardTab {
  ACCOUNTS = 'ACCOUNTS',
  CCARDS = 'CCARDS',
  PAYMENTS = 'PAYMENTS',
  FINANCE = 'FINANCE',
  WEALTH = 'WEALTH',
  TAKAFUL = 'TAKAFUL',
}
