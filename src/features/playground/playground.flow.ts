/*
 * Decides which events move the showcase on. Each step has a handler that accepts the names of the
 * other two steps and passes the name straight to goForward, so an event name must equal a step
 * name. Events that match no branch are ignored.
 */
import { FlowBase } from '#core/flows/flow-base';
import { FlowEvent } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { publicPreviews } from '#features/public/previews/previews.flow-names';

import { playground } from './playground.flow-names';

const { steps } = playground;

/** The showcase: every part of the kit, whole sample pages and the phone's features, side by side. */
@FlowOf(playground)
export class PlaygroundFlow extends FlowBase {
  componentsProcess({ name }: FlowEvent): void {
    if (name === steps.features || name === steps.native) this.goForward(name);
    // Only this step leads out to another flow. The event must carry that flow's own name, which
    // is not one of the steps.
    if (name === publicPreviews.flowName) this.openFlow(publicPreviews);
  }

  featuresProcess({ name }: FlowEvent): void {
    if (name === steps.components || name === steps.native) this.goForward(name);
  }

  nativeProcess({ name }: FlowEvent): void {
    if (name === steps.components || name === steps.features) this.goForward(name);
  }
}
