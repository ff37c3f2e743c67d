import { privateFaq } from '#features/faq/faq.flow-names';
import { privateNotifications } from '#features/notifications/notifications.flow-names';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';

import { byFlowName } from '../destination';

/** Where the header's buttons and its search lead. */
export const headerDestinations = byFlowName(privateFaq, privateNotifications, privateSettingsDashboard);
