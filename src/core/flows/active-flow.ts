import { inject, Injectable } from '@angular/core';
import { ActivatedRoute, ParamMap } from '@angular/router';
import type { Observable } from 'rxjs';

import type { FlowStep } from './flow-base';
import type { FlowEvent, NavigationData } from './flow-events';
import { FlowManager } from './flow-manager';

/** What a screen sees of the current flow: the data of its step, and the way to report what the customer did. */
@Injectable()
export class ActiveFlow {
  private readonly flowManager = inject(FlowManager);
  private readonly route = inject(ActivatedRoute);

  getName(): string | undefined {
    return this.flowManager.getCurrentFlow()?.name;
  }

  /** A copy of the steps of the current flow. */
  getSteps(): FlowStep[] {
    return structuredClone([...(this.flowManager.getCurrentFlow()?.steps ?? [])]);
  }

  getParams(): Observable<ParamMap> {
    return this.route.paramMap;
  }

  /**
   * The data that the current step was started with, or its value under a key. A page reads it once, as it is made:
   * when the customer moves on, this is the next page's data while the old page is still in sight.
   */
  getData(): NavigationData;
  getData<T>(key: string): T | undefined;
  getData(key?: string): unknown {
    const data = this.flowManager.getCurrentFlow()?.navigationData ?? {};
    return key ? data[key] : data;
  }

  /** Reports to the current flow what happened, without waiting for what it does. */
  sendEvent(event: FlowEvent): void {
    this.flowManager.sendEvent(event);
  }
}
