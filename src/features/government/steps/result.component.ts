/*
 * Shows the end of a payment or refund, in one layout for both outcomes. `hasFailed` switches the
 * icon, the button text and its test id together, while the parent decides what the button does
 * through `action`. Leaving the page is handled here, by an event to the active flow.
 */
import { booleanAttribute, ChangeDetectionStrategy, Component, inject, input, output } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';

/** How a payment or a refund has ended, with one more thing to do: see the receipt, or try again. */
@Component({
  selector: 'app-government-result',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      [iconType]="hasFailed() ? 'failure' : 'checkmark'"
      [title]="heading()"
      [desc]="lead()"
      [params]="{ reason: reason() ?? '' }"
      [rows]="rows()"
      [actionText]="hasFailed() ? 'common.retry' : 'components.receipt.view'"
      [actionTest]="hasFailed() ? 'try-again' : 'view-receipt'"
      (action)="action.emit()"
      (done)="done()"
    />
  `,
  styles: ':host { display: block; block-size: 100%; }',
})
export class GovernmentResultComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * The transform lets a parent write the bare attribute `hasFailed`, which arrives as an empty
   * string and becomes true.
   */
  readonly hasFailed = input(false, { transform: booleanAttribute });
  readonly heading = input.required<string>();
  readonly lead = input.required<string>();
  /** What the bank has said; a parameter of `lead`. */
  readonly reason = input<string>();
  readonly rows = input<readonly DetailRow[]>([]);
  readonly action = output();

  protected done(): void {
    // A failed result sends Cancel and a good one Confirm. The refund flow depends on this: its
    // failed step ends on Cancel, its success step on Confirm.
    this.activeFlow.sendEvent({ name: this.hasFailed() ? FlowEvents.Cancel : FlowEvents.Confirm });
  }
}
