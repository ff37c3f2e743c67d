import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { privateAutoLeaseManageAccount } from '#features/leases/leases.flow-names';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';

/** What the flows of a leased car have in common. */
export abstract class VehicleServiceFlow extends FlowBase {
  /** Drops what the customer has entered. */
  protected abstract forget(): void;

  override async finish(): Promise<FlowAnswer> {
    this.forget();
    return FLOW_NOOP;
  }

  override cancel(): void {
    this.forget();
  }

  /** Cancel ends the flow, and so does Back where no step comes before. */
  protected leave({ name }: FlowEvent, stepBefore?: string): void {
    if (name === FlowEvents.Back && stepBefore) this.goBack(stepBefore);
    else if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow();
  }

  protected offerCustomerCare({ name }: FlowEvent): void {
    if (name === privateSettingsDashboard.flowName) this.openFlow(privateSettingsDashboard);
  }

  protected endOnLeaseSummary(): void {
    this.endFlow({ step: privateAutoLeaseManageAccount.steps.main });
  }
}
