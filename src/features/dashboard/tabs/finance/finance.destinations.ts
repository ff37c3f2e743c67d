import { privateResidentialFinance } from '#features/home-finance/home-finance.flow-names';
import {
  EARLY_SETTLEMENT_FLOWS,
  privateAutoLeaseManageAccount,
  privateAutoLeasePay,
} from '#features/leases/leases.flow-names';
import {
  PERSONAL_FINANCE_DASHBOARD_FLOWS,
  PERSONAL_FINANCE_NEW_FLOWS,
  TOP_UP_FLOWS,
} from '#features/personal-finance/personal-finance.flow-names';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';

import { byFlowName } from '../../destination';

/** Where an event about finance leads. Customer care is reached through the settings. */
export const financeDestinations = byFlowName(
  EARLY_SETTLEMENT_FLOWS,
  PERSONAL_FINANCE_DASHBOARD_FLOWS,
  PERSONAL_FINANCE_NEW_FLOWS,
  privateAutoLeaseManageAccount,
  privateAutoLeasePay,
  privateResidentialFinance,
  privateSettingsDashboard,
  TOP_UP_FLOWS,
);
