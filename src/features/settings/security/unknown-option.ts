import { FlowEvents } from '#core/flows/flow-events';

/** An option that no step knows is not available yet. Done or Cancel may come late, from a page that has just been left. */
export const isUnknownOption = (name: string): boolean => !Object.values<string>(FlowEvents).includes(name);
