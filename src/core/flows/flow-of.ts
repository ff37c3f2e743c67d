import { Flow, type FlowBase } from './flow-base';
import type { FlowEvent } from './flow-events';
import type { FlowNames } from './journey';

type HandlerName<Steps extends FlowNames['steps']> = `${Steps[keyof Steps]}Process`;

/** A handler for every step, and none for a step that does not exist. */
type Handlers<Steps extends FlowNames['steps'], Instance> = Record<HandlerName<Steps>, (event: FlowEvent) => unknown> &
  Record<Exclude<Extract<keyof Instance, `${string}Process`>, HandlerName<Steps>>, never>;

/** Declares the flow of these names. A missing or misspelt handler does not compile. */
export function FlowOf<Steps extends FlowNames['steps']>({ flowName, steps }: FlowNames<Steps>) {
  const declare = Flow({ driver: 'router', name: flowName, steps: Object.values(steps).map((name) => ({ name })) });
  return <Instance extends FlowBase>(flow: { prototype: Instance & Handlers<Steps, Instance> }): void => declare(flow);
}
