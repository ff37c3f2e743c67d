/*
 * Checks which flows are left on the stack after one event sent to the settings dashboard, with a
 * new test flow for each row.
 */
import { startTestFlow } from '#core/flows/testing/flow-harness';

import { PrivateSettingsDashboardFlow } from './settings.flow';
import { privateSettingsDashboard } from './settings.flow-names';

describe('the settings above another feature', () => {
  // Notifications take the place of the settings, while the FAQ opens above them.
  it.each([
    ['back', ['main']],
    ['dashboard', ['main']],
    ['notifications', ['main', 'notifications']],
    ['faq', ['main', 'settingsDashboard', 'faq']],
  ])('"%s" leads to %j', async (name, stack) => {
    const options = { neighbours: ['notifications', 'faq'] };
    const flow = await startTestFlow(privateSettingsDashboard, PrivateSettingsDashboardFlow, options);
    await flow.send({ name });
    expect(flow.stack).toEqual(stack);
  });
});
