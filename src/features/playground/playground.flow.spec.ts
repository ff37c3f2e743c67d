/*
 * Drives the showcase flow through a test harness and checks the page after each event.
 */
import { FlowEvents } from '#core/flows/flow-events';
import { startTestFlow } from '#core/flows/testing/flow-harness';

import { PlaygroundFlow } from './playground.flow';
import { playground } from './playground.flow-names';

it('goes from each part of the showcase to the other two and nowhere else', async () => {
  const flow = await startTestFlow(playground, PlaygroundFlow);
  expect(flow.page).toBe('playground/components');
  // Starting from components, these six events cover each ordered pair of different steps once:
  // components to features, features to native, native to components, and then the three reverse
  // moves.
  for (const step of ['features', 'native', 'components', 'native', 'features', 'components']) {
    await flow.send({ name: step });
    expect(flow.page).toBe(`playground/${step}`);
  }
  // The last move ended on components, so this checks that the general flow events and the step's
  // own name leave that step where it is.
  for (const name of [...Object.values(FlowEvents), 'components']) {
    await flow.send({ name });
    expect(flow.page).toBe('playground/components');
  }
});
