import {
  EnvironmentInjector,
  EnvironmentProviders,
  ErrorHandler,
  inject,
  Injectable,
  InjectionToken,
  makeEnvironmentProviders,
  provideEnvironmentInitializer,
  runInInjectionContext,
} from '@angular/core';
import { Router } from '@angular/router';

import { ActiveFlow } from './active-flow';
import type { FlowBase } from './flow-base';
import { FlowManager } from './flow-manager';
import { FLOW_ROUTER_CONFIG, FlowManagerRouter, FlowRouterConfig } from './flow-manager-router';
import type { FlowTexts, Journey } from './journey';
import { whenIdle } from './when-idle';

/**
 * Puts a flow's texts into use and resolves when those of the current language are there. It gets the same object at
 * every start of the flow. The app binds it to its translations.
 */
export const FLOW_TEXTS_LOADER = new InjectionToken<(texts: FlowTexts) => Promise<void>>('FLOW_TEXTS_LOADER', {
  providedIn: 'root',
  factory: () => () => Promise.resolve(),
});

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

/** Registers `journeys` at the start, and those of `loadMore` when a flow is first requested that is not among them. */
export function provideJourneys(
  journeys: readonly Journey[],
  loadMore?: () => Promise<readonly Journey[]>,
): EnvironmentProviders {
  return provideEnvironmentInitializer(() => {
    const registry = inject(Journeys);
    registry.register(journeys);
    if (loadMore) inject(FlowManager).registerLater(async () => registry.register(await loadMore()));
  });
}

/** Makes journeys known to the flow manager, and fetches their parts when they start. */
@Injectable({ providedIn: 'root' })
export class Journeys {
  private readonly flowManager = inject(FlowManager);
  private readonly injector = inject(EnvironmentInjector);
  private readonly known: Journey[] = [];

  register(journeys: readonly Journey[]): void {
    for (const journey of journeys) {
      const { flowName: name, moduleName, closedToLinks } = journey.names;
      this.flowManager.registerFlows([{ name, closedToLinks, load: this.loaderOf(journey) }], moduleName);
      this.known.push(journey);
    }
  }

  /** The text tables of all journeys, by module. */
  async textTables(): Promise<{ moduleName: string; locales: FlowTexts }[]> {
    await this.flowManager.whenAllKnown();
    return this.known.flatMap(({ names: { moduleName }, texts = [] }) =>
      [texts].flat().map((locales) => ({ moduleName, locales })),
    );
  }

  private loaderOf(journey: Journey): () => Promise<FlowBase> {
    let flow: FlowBase | undefined;
    const loadFlow = async () => {
      if (journey.names.moduleName.startsWith('private')) void prefetchPages(journey);
      const FlowClass = await journey.flow();
      return (flow ??= runInInjectionContext(this.injector, () => new FlowClass()));
    };
    return async () => (await Promise.all([flow ?? loadFlow(), this.loadTexts(journey)]))[0];
  }

  /**
   * Never fails: a flow without its own texts still works with the labels that the bank's server sends. The texts get
   * another chance at the next start.
   */
  private async loadTexts({ texts = [] }: Journey): Promise<void> {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const patience = new Promise<void>((resolve) => (timer = setTimeout(resolve, TEXTS_PATIENCE_MS)));
    const load = this.injector.get(FLOW_TEXTS_LOADER);
    try {
      await Promise.race([Promise.all([texts].flat().map((table) => load(table))), patience]);
    } catch (error) {
      this.injector.get(ErrorHandler).handleError(error);
    } finally {
      clearTimeout(timer);
    }
  }
}

/** The first page comes with the flow and the others soon after, so that no result waits for its code. */
async function prefetchPages({ names, pages }: Journey): Promise<void> {
  for (const key of Object.keys(names.steps)) {
    await pages[key]?.().catch(() => undefined); // the router fetches it again and reports the error
    await whenIdle();
  }
}
