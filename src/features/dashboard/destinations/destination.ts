import type { FlowData, FlowEvent } from '#core/flows/flow-events';
import type { FlowNames } from '#core/flows/journey';

/** A flow that an event of the dashboard opens, and what that flow starts with. */
export interface Destination {
  readonly flowName: string;
  readonly startData: (event: FlowEvent) => FlowData;
}

export function toFlow({ flowName }: FlowNames, startData: Destination['startData'] = () => ({})): Destination {
  return { flowName, startData };
}
