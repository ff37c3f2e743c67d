/*
 * Keeps the stack of running flows in step with the page that the router shows. Starting,
 * finishing and resetting first ask the flows involved, which may refuse, then replace the stack,
 * and finally go through `showAnswer` to `startStep`, which records the step and shows its page.
 * Since flows answer asynchronously, the stack can change during each wait; the code therefore
 * checks again afterwards whether its work still counts. The stack array is replaced and not
 * altered, so comparing references tells whether it has changed.
 */
import { inject, Injectable, InjectionToken } from '@angular/core';
import type { Router } from '@angular/router';

import { FLOW_NOOP, FLOW_REFUSED, FlowAnswer, FlowBase, StepChoice } from './flow-base';
import { FlowData, NavigationData, Transition } from './flow-events';
import {
  flowError,
  FlowExtras,
  FlowManager,
  FlowSource,
  FlowStackEntry,
  INPUT_EXCEPTION,
  RUNTIME_EXCEPTION,
  StartFlowOptions,
  StartStepOptions,
} from './flow-manager';
import { whenIdle } from './when-idle';

export interface FlowRouterConfig {
  /** Whether page addresses start with the route of the shell around the module. */
  handleShells: boolean;
}

export const FLOW_ROUTER_CONFIG = new InjectionToken<FlowRouterConfig>('FLOW_ROUTER_CONFIG', {
  providedIn: 'root',
  // Applies where no other configuration is provided.
  factory: () => ({ handleShells: false }),
});

/** The flow manager of the app: a step is shown by a navigation of the router to its page. */
@Injectable()
export class FlowManagerRouter extends FlowManager {
  override readonly OID = `FlowManagerRouter${Date.now()}`;
  readonly config = inject(FLOW_ROUTER_CONFIG);
  readonly dependencies = ['router'] as const;
  router!: Router;

  /** The starts in progress, by flow name: a double tap gets the promise of the first tap. */
  private readonly starting = new Map<string, Promise<boolean>>();
  /**
   * Counts the resets, so that a start can tell whether one happened while it was waiting.
   */
  private resets = 0;

  /**
   * Must run before the first page is shown, because `router` has no value until then. Anything
   * but a non-null object is refused.
   */
  configureDependencies(dependencies: { router: Router }): void {
    for (const name of this.dependencies) {
      if (typeof dependencies[name] !== 'object' || !dependencies[name]) {
        throw flowError(INPUT_EXCEPTION, `Dependency ${name} is not properly configured for FlowManager`);
      }
      this[name] = dependencies[name];
    }
  }

  /**
   * Both checks come before the first write to the map, which is what leaves it untouched after an
   * error.
   */
  override registerFlows(flows: readonly (FlowBase | FlowSource)[], module: string): void {
    const names = flows.map(({ name }) => name);
    if (!module) {
      throw flowError(INPUT_EXCEPTION, `The following flows are registered without a module: ${names.join()}`);
    }
    const known = names.filter((name) => this.flowMap.has(name));
    if (known.length) {
      throw flowError(INPUT_EXCEPTION, `The following flows are already registered: ${known.join()}`);
    }
    for (const flow of flows) {
      const load = flow instanceof FlowBase ? () => Promise.resolve(flow) : () => flow.load();
      const closedToLinks = !(flow instanceof FlowBase) && flow.closedToLinks;
      this.flowMap.set(flow.name, { name: flow.name, module, closedToLinks, load });
      // A ready instance gets its module and manager now; one behind a source gets them in
      // `fetchFlow`, once it is loaded.
      if (flow instanceof FlowBase) this.adopt(flow, module);
    }
  }

  override startStep(flow: FlowBase, stepName: string, { data, extras }: StartStepOptions = {}): Promise<boolean> {
    const step = this.getFlowStep(flow, stepName);
    if (!this.isFlowActive(flow)) {
      throw flowError(RUNTIME_EXCEPTION, `Flow ${flow.name} is requesting step ${stepName} when is not active.`);
    }
    if (!step) {
      const message = `Step ${stepName} does not exists in flow ${flow.name} or is not specified in the routes.`;
      throw flowError(RUNTIME_EXCEPTION, message);
    }
    // Kept for a page that fails to load. The new step is set before navigating, because the new
    // page reads its data as it is made.
    const before = { step: flow.step, navigationData: flow.navigationData };
    const navigationData: NavigationData = data ?? {};
    // Written onto the caller's own object, replacing a `transition` it already had; without one
    // in the extras it becomes None.
    navigationData.transition = extras?.transition || Transition.None;
    Object.assign(flow, { step: stepName, navigationData });
    return flow.showPage(stepName, navigationData, extras).catch((failure: unknown) => {
      // The page could not be fetched: the visible one must keep working.
      if (flow.navigationData === navigationData) Object.assign(flow, before);
      // Passed on so that `bringUp` can put the stack back as well.
      throw failure;
    });
  }

  /**
   * Wrong calls throw at once, while a refusal resolves to false. A second call during a start
   * gets the running promise, and its own data and options are ignored.
   */
  override startFlow(flowName: string, data: FlowData = {}, options: StartFlowOptions = {}): Promise<boolean> {
    const underWay = this.starting.get(flowName);
    if (underWay) return underWay;
    if (this.flowStack.some(({ name }) => name === flowName)) {
      throw flowError(RUNTIME_EXCEPTION, `The flow ${flowName} is already active`);
    }
    // While registrations are still put off, an unknown name passes here; `fetchFlow` rejects it
    // if it is still missing later.
    if (!this.mayKnow(flowName)) {
      throw flowError(RUNTIME_EXCEPTION, `The flow ${flowName} does not exist. Did you type it correctly?`);
    }
    const start = this.bringUp(flowName, data, options).finally(() => {
      // After a reset the same name may belong to a newer start, whose entry must survive the end
      // of the old one.
      if (this.starting.get(flowName) === start) this.starting.delete(flowName);
    });
    this.starting.set(flowName, start);
    return start;
  }

  /**
   * Only the top flow can finish, and only with another below it to return to.
   */
  override finishFlow(flow: FlowBase, data?: FlowData, extras?: FlowExtras): Promise<boolean> {
    const top = this.flowStack.at(-1);
    if (!top) throw flowError(RUNTIME_EXCEPTION, `A non started flow (${flow.name}) is trying to finish!!!`);
    if (top.instance !== flow) {
      throw flowError(RUNTIME_EXCEPTION, `A non active flow (${flow.name}) is trying to finish!!!`);
    }
    const below = this.flowStack.at(-2);
    if (!below) throw flowError(RUNTIME_EXCEPTION, "You're finishing the main flow of the application!!!");
    return this.stepDown(top, below.instance, data ?? {}, extras);
  }

  override resetFlowStack(data?: FlowData): Promise<void>;
  override resetFlowStack(flowName: string, data: FlowData, options: StartFlowOptions): Promise<boolean>;
  override resetFlowStack(...values: unknown[]): Promise<void | boolean> {
    // The number of arguments picks the variant: none or one returns to the main flow, three start
    // another flow above it.
    if (values.length === 2 || values.length > 3) {
      throw flowError(RUNTIME_EXCEPTION, `Wrong arguments provided: ${JSON.stringify(values)}`);
    }
    this.cutStack();
    if (values.length < 3) return this.returnToMainFlow(values.length ? (values[0] as FlowData) : {});
    const [flowName, data, options] = values as [string, FlowData, StartFlowOptions];
    // The main flow is on top after the cut; with `finish` set, the new flow would replace it.
    options.finish = false;
    return this.startFlow(flowName, data, options);
  }

  override async preloadFlows(flowNames: readonly string[]): Promise<void> {
    for (const name of flowNames) {
      await whenIdle();
      await this.fetchFlow(name).catch(() => undefined); // it is fetched again, and the error reported, when it starts
    }
  }

  /**
   * Repeated at each fetch, which does no harm: the same instance gets the same values.
   */
  private adopt(flow: FlowBase, module: string): FlowBase {
    flow.module = module;
    flow.flowManager = this;
    return flow;
  }

  private async fetchFlow(flowName: string): Promise<FlowBase> {
    if (!this.flowMap.has(flowName)) await this.whenAllKnown();
    const source = this.flowMap.get(flowName);
    if (!source) throw flowError(RUNTIME_EXCEPTION, `The flow ${flowName} does not exist. Did you type it correctly?`);
    return this.adopt(await source.load(), source.module);
  }

  private async bringUp(flowName: string, data: FlowData, options: StartFlowOptions): Promise<boolean> {
    const { finish, extras, mayOpen = () => true } = options;
    // A snapshot: if it is 0 here and a reset during loading makes the field 1, `isWanted` says
    // no.
    const { resets } = this;
    const top = this.flowStack.at(-1);
    // With an empty stack there is nobody to ask; the result is undefined, which is no refusal, so
    // the first flow can start.
    if ((await (finish ? top?.instance.finish() : top?.instance.pause())) === FLOW_REFUSED) return false;
    const flow = await this.fetchFlow(flowName);
    // No page of a session that has ended may be shown.
    const isWanted = () => resets === this.resets && mayOpen();
    if (!isWanted()) return false;
    const answer = await flow.start(data);
    // Asked a second time, because the flow's own `start` may have taken long enough for a reset.
    if (answer === FLOW_REFUSED || !isWanted()) return false;

    const before = this.flowStack;
    // With `finish`, [main, cards] becomes [main] here and then [main, transfers]; otherwise cards
    // stays in between.
    const staying = finish ? before.filter((entry) => entry !== top) : before;
    const opened = [...staying, { name: flowName, instance: flow }];
    // Must precede `showAnswer`, which shows nothing for a flow that is not on top.
    this.flowStack = opened;
    if (isChoice(answer) && answer.transition && extras) extras.transition = answer.transition;
    try {
      // The `await` matters: without it a rejected navigation would leave this block without
      // reaching the catch.
      return await this.showAnswer(flow, answer, { name: flow.steps[0].name, data }, extras);
    } catch (failure) {
      // The flow whose page is still visible gets its events again.
      if (before.length && this.flowStack === opened) this.flowStack = before;
      throw failure;
    }
  }

  private async stepDown(top: FlowStackEntry, below: FlowBase, data: FlowData, extras?: FlowExtras): Promise<boolean> {
    if ((await top.instance.finish()) === FLOW_REFUSED) return false;
    const answer = await below.resume(data);
    // A reset or another finish may have removed the entry during the waits; showing a page now
    // would disturb theirs.
    if (answer === FLOW_REFUSED || !this.flowStack.includes(top)) return false;
    this.flowStack = this.flowStack.filter((entry) => entry !== top);
    // Without a choice, the flow below returns to the step it was paused at, with the handed-back
    // data as that step's data.
    return this.showAnswer(below, answer, { name: below.step, data }, extras);
  }

  private cutStack(): void {
    if (!this.flowStack.length) {
      console.error(flowError(RUNTIME_EXCEPTION, 'No flows available, resetFlows used unwisely.'));
      return;
    }
    const [main, ...dropped] = this.flowStack;
    this.resets++;
    // Otherwise a new start of the same flow would be given the promise of one that the reset has
    // made void.
    this.starting.clear();
    for (const { instance } of dropped) instance.cancel();
    this.flowStack = [main];
  }

  private async returnToMainFlow(data: FlowData): Promise<void> {
    const main = this.getCurrentFlow();
    if (!main) return;
    const answer = await main.resume(data);
    // The main flow returns to its first step, not to its last one. The navigation is not awaited,
    // so the reset resolves before the page is shown.
    if (answer !== FLOW_REFUSED) void this.showAnswer(main, answer, { name: main.steps[0].name, data });
  }

  /** Shows the step that a flow chose or, without a choice, the usual one. */
  private showAnswer(flow: FlowBase, answer: FlowAnswer, usual: StepChoice, extras?: FlowExtras): Promise<boolean> {
    // Another flow may have come on top while this one was still deciding: then its page stays.
    if (!this.isFlowActive(flow)) return Promise.resolve(false);
    // A choice without data gives its page an empty object, not the data from `usual`.
    const { name, data } = isChoice(answer) ? answer : usual;
    return this.startStep(flow, name, { data, extras });
  }
}

/**
 * Compares references: a look-alike of either constant would count as a choice.
 */
function isChoice(answer: FlowAnswer): answer is StepChoice {
  return answer !== FLOW_NOOP && answer !== FLOW_REFUSED;
}
