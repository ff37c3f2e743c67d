/** What steps and flows hand to each other; sender and receiver agree on the members. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type FlowData = Record<string, any>;

/** What a screen or a flow reports to the flow on top of the stack. */
export interface FlowEvent<Name extends string = string> {
  /** What happened: a `FlowEvents` value, the name of a step or flow, or an event of the feature. */
  name: Name;
  /** A value that the handler may pass on to a step or a flow. */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  data?: any;
}

/** The event names that all features share. */
export const FlowEvents = {
  Back: 'back',
  Confirm: 'confirm',
  Next: 'next',
  Cancel: 'cancel',
  Success: 'success',
} as const;

export type SharedEvent = (typeof FlowEvents)[keyof typeof FlowEvents];

/** Whether an event belongs to one feature. The shared ones may come late, from a page that has just been left. */
export const isOwnEvent = (name: string): boolean => !Object.values<string>(FlowEvents).includes(name);

/** How one page gives way to the next. In right-to-left languages Forward and Back look swapped. */
export enum Transition {
  Forward = 'Forward',
  Back = 'Back',
  BottomToTop = 'BottomToTop',
  TopToBottom = 'TopToBottom',
  Fade = 'Fade',
  None = 'None',
}

/** The data of a flow's current step. `forceTransition`, where a caller gave it, wins over `transition`. */
export type NavigationData = FlowData & { transition?: Transition; forceTransition?: Transition };
