/*
 * One failure page for two cases, told apart by whether the step brought a reason. With one, the
 * text says that redeeming failed and why; without one, that the rewards couldn't be loaded.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { LabelPipe } from '#core/ui/label.pipe';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The points couldn't be loaded or, with a `reason` in the step's data, redeemed. */
@Component({
  selector: 'app-rewards-failure',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, LabelPipe],
  template: `
    <app-generic-result-page
      iconType="failure"
      [title]="reason ? 'private.muraRewards.failure.notRedeemed' : 'private.muraRewards.failure.title'"
      [desc]="reason ? 'private.muraRewards.failure.reason' : 'private.muraRewards.failure.subtitle'"
      [params]="{ reason: reason | label }"
      (done)="done()"
    />
  `,
})
export class RewardsFailureComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Set by the amount page when posting fails. The flow's start enters this step without data,
   * which selects the loading texts.
   */
  protected readonly reason = this.activeFlow.getData<string>('reason');

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
