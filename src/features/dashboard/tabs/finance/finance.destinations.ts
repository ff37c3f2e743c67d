import { privateSettingsDashboard } from '#features/settings/settings.flow-names';

import { byFlowName } from '../../destination';

/** Where an event about finance leads. Customer care is reached through the settings. */
export const financeDestinations = byFlowName(privateSettingsDashboard);
