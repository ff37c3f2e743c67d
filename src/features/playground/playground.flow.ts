import { Flow, FlowBase } from '#core/flows/flow-base';
import { FlowEvent, Transition } from '#core/flows/flow-events';

import { playground } from './playground.flow-names';

const { flowName, steps } = playground;

/** The showcase: every part of the kit, whole sample pages and the phone's features, side by side. */
@Flow({
  driver: 'router',
  name: flowName,
  steps: [
    { name: steps.components, component: 'ComponentsView' },
    { name: steps.features, component: 'FeaturesView' },
    { name: steps.native },
  ],
})
export class PlaygroundFlow extends FlowBase {
  componentsProcess({ name }: FlowEvent): void {
    if (name === steps.features || name === steps.native) this.show(name);
  }

  featuresProcess({ name }: FlowEvent): void {
    if (name === steps.components || name === steps.native) this.show(name);
  }

  nativeProcess({ name }: FlowEvent): void {
    if (name === steps.components || name === steps.features) this.show(name);
  }

  private show(name: string): void {
    void this.startStep(name, { extras: { transition: Transition.Forward } });
  }
}
