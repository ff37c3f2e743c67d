import type { Type } from '@angular/core';
import type { Routes } from '@angular/router';

import type { FlowBase } from './flow-base';
import type { SharedEvent } from './flow-events';
import { stepPath } from './step-page';

type Names = Readonly<Record<string, string>>;

/** The names that a feature declares for one flow. */
export interface FlowNames<Steps extends Names = Names> {
  /** The first part of the flow's page addresses, such as "private/accounts". */
  readonly moduleName: string;
  readonly flowName: string;
  /** In their order: the flow begins at the first one unless its `start` chooses another. */
  readonly steps: Steps;
  /** Further event names that the flow's handlers know. */
  readonly events?: Names;
  /** Keeps links, notifications and shortcuts from opening a flow that needs an earlier choice. */
  readonly closedToLinks?: boolean;
}

/** What a page may report with these names: a step, an event, a flow to open, or what all flows know. */
export type EventOf<Flow extends FlowNames> =
  | SharedEvent
  | (Flow extends { readonly flowName: infer Name; readonly steps: infer Steps; readonly events?: infer Events }
      ? Name | Steps[keyof Steps] | Events[keyof Events]
      : never);

/** A table of texts for each language, fetched when needed. */
export type FlowTexts = Readonly<Record<string, () => Promise<{ default: Record<string, string> }>>>;

/** What is fetched when a flow first starts. */
export interface JourneyParts<Steps extends Names = Names> {
  readonly flow: () => Promise<new () => FlowBase>;
  /** Every table that its pages use. */
  readonly texts?: FlowTexts | readonly FlowTexts[];
  readonly pages: Readonly<Record<keyof Steps, () => Promise<Type<unknown>>>>;
}

/** A flow with its texts and pages, known by name until it is needed. */
export interface Journey extends JourneyParts {
  readonly names: FlowNames;
}

/** Declares a journey. A step without a page does not compile. */
export const journey = <Steps extends Names>(names: FlowNames<Steps>, parts: JourneyParts<Steps>): Journey => ({
  names,
  ...parts,
});

/** The routes of the journeys' pages, for a parent route with the path `below`. */
export function routesOf(journeys: readonly Journey[], below: string): Routes {
  return journeys.flatMap(({ names: { moduleName, flowName, steps }, pages }) =>
    Object.entries(steps).map(([key, name]) => ({
      path: `${moduleName}/${stepPath(flowName, { name })}`.slice(below.length + 1),
      loadComponent: pages[key],
    })),
  );
}
