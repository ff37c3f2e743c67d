import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';

import { ActivationFacade } from './activation.facade';

/** Leads along the facade's road. The steps that both activations have are handled here. */
export abstract class ActivationFlow extends FlowBase {
  protected abstract readonly facade: ActivationFacade;

  override async start(): Promise<FlowAnswer> {
    this.facade.reset();
    return FLOW_NOOP;
  }

  detailsProcess(event: FlowEvent): void {
    this.walk(event);
  }
  pepProcess(event: FlowEvent): void {
    this.walk(event);
  }
  taxResidencyProcess(event: FlowEvent): void {
    this.walk(event);
  }
  dependantsProcess(event: FlowEvent): void {
    this.walk(event);
  }
  reviewDependantsProcess(event: FlowEvent): void {
    this.walk(event);
  }
  addDependantsProcess(event: FlowEvent): void {
    this.walk(event);
  }
  pepRelatedProcess(event: FlowEvent): void {
    this.walk(event);
  }
  uploadProcess(event: FlowEvent): void {
    this.walk(event);
  }

  /** A page names the step that it leads to, so a second tap skips none. */
  protected walk({ name }: FlowEvent): void {
    if (name === (this.facade.stepAfter(this.step) ?? this.facade.resultStep)) this.goForward(name);
    const previous = this.facade.stepBefore(this.step);
    if (name === FlowEvents.Back && previous) this.goBack(previous);
    else if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow();
  }
}
