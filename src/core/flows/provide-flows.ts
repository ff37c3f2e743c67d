import {
  EnvironmentInjector,
  EnvironmentProviders,
  ErrorHandler,
  inject,
  InjectionToken,
  makeEnvironmentProviders,
  provideEnvironmentInitializer,
  runInInjectionContext,
  Type,
} from '@angular/core';
import { Router, Routes } from '@angular/router';

import { ActiveFlow } from './active-flow';
import type { FlowBase } from './flow-base';
import { FlowManager } from './flow-manager';
import { FLOW_ROUTER_CONFIG, FlowManagerRouter, FlowRouterConfig } from './flow-manager-router';
import { stepPath } from './step-page';

/** The names that a feature declares for one flow. */
export interface FlowNames<Steps extends Readonly<Record<string, string>> = Readonly<Record<string, string>>> {
  /** The first part of the flow's page addresses, such as "private/accounts". */
  readonly moduleName: string;
  readonly flowName: string;
  readonly steps: Steps;
  /** Further event names that the flow's handlers know. */
  readonly events?: Readonly<Record<string, string>>;
}

/** The texts of a flow, a table for each language, fetched when needed. */
export type FlowTexts = Readonly<Record<string, () => Promise<{ default: Record<string, string> }>>>;

/**
 * Puts a flow's texts into use and resolves when those of the current language are there. It gets the same object at
 * every start of the flow. The app binds it to its translations.
 */
export const FLOW_TEXTS_LOADER = new InjectionToken<(texts: FlowTexts) => Promise<void>>('FLOW_TEXTS_LOADER', {
  providedIn: 'root',
  factory: () => () => Promise.resolve(),
});

/** The texts of all flows, by module, for whoever needs them in one piece. */
export const FLOW_TEXT_TABLES = new InjectionToken<readonly { moduleName: string; locales: FlowTexts }[]>(
  'FLOW_TEXT_TABLES',
);

/** How long a flow waits for its texts before it starts without them. */
const TEXTS_PATIENCE_MS = 5000;

/** The flow engine, once for the whole app. */
export function provideFlowEngine(config: FlowRouterConfig = { handleShells: false }): EnvironmentProviders {
  return makeEnvironmentProviders([
    ActiveFlow,
    FlowManagerRouter,
    { provide: FlowManager, useExisting: FlowManagerRouter },
    { provide: FLOW_ROUTER_CONFIG, useValue: config },
    provideEnvironmentInitializer(() => inject(FlowManagerRouter).configureDependencies({ router: inject(Router) })),
  ]);
}

/** Makes a flow known by its name. Its class and its texts are fetched when it first starts. */
export function provideFlows(
  { flowName, moduleName }: FlowNames,
  { load, texts }: { load: () => Promise<new () => FlowBase>; texts?: FlowTexts },
): EnvironmentProviders {
  const register = provideEnvironmentInitializer(() => {
    const injector = inject(EnvironmentInjector);
    let flow: FlowBase | undefined;
    const loadFlow = async () => {
      const FlowClass = await load();
      return (flow ??= runInInjectionContext(injector, () => new FlowClass()));
    };
    const loadWithTexts = async () => (await Promise.all([flow ?? loadFlow(), texts && loadTexts(injector, texts)]))[0];
    inject(FlowManager).registerFlows([{ name: flowName, load: loadWithTexts }], moduleName);
  });
  const tables = texts ? [{ provide: FLOW_TEXT_TABLES, multi: true, useValue: { moduleName, locales: texts } }] : [];
  return makeEnvironmentProviders([register, tables]);
}

/** The routes of a flow's pages, below its module name. Each page is fetched when it is first shown. */
export function flowRoutes<Steps extends Readonly<Record<string, string>>>(
  { flowName, steps }: FlowNames<Steps>,
  pages: Readonly<Record<keyof Steps, () => Promise<Type<unknown>>>>,
): Routes {
  return Object.entries(steps).map(([key, name]) => ({
    path: stepPath(flowName, { name }),
    loadComponent: pages[key],
  }));
}

/**
 * Never fails: a flow without its own texts still works with the labels that the bank's server sends, a flow that
 * doesn't start doesn't. The texts get another chance at the next start.
 */
async function loadTexts(injector: EnvironmentInjector, texts: FlowTexts): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<void>((resolve) => (timer = setTimeout(resolve, TEXTS_PATIENCE_MS)));
  try {
    await Promise.race([injector.get(FLOW_TEXTS_LOADER)(texts), patience]);
  } catch (error) {
    injector.get(ErrorHandler).handleError(error);
  } finally {
    clearTimeout(timer);
  }
}
