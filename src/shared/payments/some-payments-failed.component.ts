/*
 * Splits the outcomes of a payment into completed and failed lines and offers another try for the
 * failed ones. Both groups are computed from `outcomes`, so a new list regroups them. The
 * component pays nothing itself: it emits the lines to try again, or the wish to see the receipt
 * or to finish, and leaves the rest to its parent.
 */
import { ChangeDetectionStrategy, Component, computed, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { GenericResultPageComponent } from '../results/generic-result-page.component';
import { type Payable } from './payable';
import { PayableRowComponent } from './payable-row.component';

/** How one line of a payment ended. */
export interface PaymentOutcome<Line> extends Payable {
  /**
   * The caller's own object, handed back as it is for another try, so this component need not know
   * its shape.
   */
  readonly line: Line;
  /**
   * This flag alone decides the group; an `error` without it does not make a line count as failed.
   */
  readonly hasFailed: boolean;
  /** Why, in the bank's words. */
  readonly error?: string;
}

/** The result of a payment of which some lines, or all, have failed: which, why, and another try. */
@Component({
  selector: 'app-some-payments-failed',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    GenericResultPageComponent,
    PayableRowComponent,
    QuiButtonModule,
    TranslatePipe,
  ],
  templateUrl: './some-payments-failed.component.html',
  styleUrl: './sheet-content.scss',
  styles: `
    :host {
      display: block;
      block-size: 100%;
    }

    h2 {
      margin-block-start: var(--space-4);
      font-size: var(--text-m);
      text-align: start;
    }
  `,
})
export class SomePaymentsFailedComponent<Line> {
  readonly outcomes = input.required<readonly PaymentOutcome<Line>[]>();

  /**
   * The object is replaced as a whole, not merged: a caller that wants another title must hand in
   * all six keys.
   */
  readonly texts = input({
    title: 'private.somePaymentsFailed.title',
    subtitle: 'private.somePaymentsFailed.subtitle',
    completed: 'private.somePaymentsFailed.completed',
    failed: 'private.somePaymentsFailed.failed',
    failedDescription: 'private.somePaymentsFailed.failedDescription',
    tryAgain: 'private.somePaymentsFailed.buttons.tryAgain',
  });
  readonly tryAgainAllItems = output<Line[]>();
  readonly tryAgainSingleItem = output<Line>();
  readonly viewReceipt = output();
  readonly done = output();

  protected readonly completedItems = computed(() => this.outcomes().filter(({ hasFailed }) => !hasFailed));
  protected readonly failedItems = computed(() => this.outcomes().filter(({ hasFailed }) => hasFailed));
  /**
   * Holds a whole outcome rather than its line, so that the error is at hand, too; undefined means
   * that none is shown.
   */
  protected readonly shown = signal<PaymentOutcome<Line> | undefined>(undefined);

  protected retryAll(): void {
    // Unwraps the outcomes, as the parent expects its own lines. If the second and third of three
    // have failed, it emits those two in that order, in a single event.
    this.tryAgainAllItems.emit(this.failedItems().map(({ line }) => line));
  }
}
