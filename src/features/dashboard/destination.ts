import type { FlowData, FlowEvent } from '#core/flows/flow-events';
import type { FlowNames } from '#core/flows/journey';

/** A flow that an event of the dashboard opens, and what that flow starts with. */
export interface Destination {
  readonly flowName: string;
  readonly startData: (event: FlowEvent) => FlowData;
}

/** Destinations by the name of the event that leads there. */
export type Destinations = Readonly<Record<string, Destination>>;

const eventData = ({ data }: FlowEvent): FlowData => ({ ...data });

/** The flow starts with the event's data, unless `startData` says otherwise. */
export function toFlow({ flowName }: FlowNames, startData = eventData): Destination {
  return { flowName, startData };
}

/** Flows that open on the event of their own name. */
export function byFlowName(...flows: FlowNames[]): Destinations {
  return Object.fromEntries(flows.map((names) => [names.flowName, toFlow(names)]));
}
