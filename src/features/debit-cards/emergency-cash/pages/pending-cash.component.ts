/*
 * Shows the cash request that is waiting, counts down the time it has left and lets the customer
 * cancel it. The parent supplies the request, and the countdown starts from it once the inputs are
 * set. Cancelling goes through the facade, and its outcome leads the flow to one of the two result
 * pages.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, input, type OnInit, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import type { EmergencyCashPendingRequest } from '#api/records/debit-cards/emergency-cash';
import { countdown } from '#core/records/countdown';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { pageAction } from '#shared/page/page-action';
import { QuestionComponent } from '#shared/results/question.component';
import { toFailedPage } from '#shared/results/to-failed-page';
import { Wording } from '#shared/wording/wording';

import { emergencyCashManagement } from '../../debit-cards.flow-names';
import { EmergencyCashFacade } from '../emergency-cash.facade';
import { timeLeft } from '../time-left';

const { steps } = emergencyCashManagement;

/** The request that waits: what to type at the ATM, and for how long. */
@Component({
  selector: 'app-pending-cash',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuestionComponent, QuiButtonModule, SelectBranchComponent, TranslatePipe],
  templateUrl: './pending-cash.component.html',
  styles: `
    :host,
    section {
      display: grid;
      gap: var(--space-3);
    }
    section {
      margin-block-end: var(--space-3);
      padding: var(--space-6);
      border-radius: var(--radius-l);
      background: var(--sand-0);
      box-shadow: var(--shadow-1);
      text-align: center;
    }
    p {
      color: var(--ink-600);
    }
    b {
      font-variant-numeric: tabular-nums;
      font-weight: 500;
    }
  `,
})
export class PendingCashComponent implements OnInit {
  private readonly destroyRef = inject(DestroyRef);
  private readonly facade = inject(EmergencyCashFacade);

  /**
   * Required, so it can't be read while the class is being constructed; ngOnInit is the first hook
   * in which it is set.
   */
  readonly request = input.required<EmergencyCashPendingRequest>();

  protected readonly wording = inject(Wording);
  protected readonly branches = BranchLocationsData;
  /** None while the bank doesn't say how long the request waits. */
  protected readonly countdownTime = signal('');
  /**
   * The name under next is both the event and the step: the flow's first handler passes it
   * straight on as its target. A failure goes to the other result page instead.
   */
  protected readonly cancel = pageAction(() => this.facade.cancelEmergencyCash(), {
    flow: emergencyCashManagement,
    next: 'cancelWithdrawalSuccess',
    failed: toFailedPage(steps.cancelWithdrawalFail),
  });

  ngOnInit(): void {
    const { millisecondsToExpiration: milliseconds } = this.request();
    // Compared with undefined and not tested for truth, so a request with 0 milliseconds left
    // still starts the countdown.
    if (milliseconds === undefined) return;
    // Whole seconds, rounded down: 90,500 milliseconds start at 90, so the customer isn't promised
    // more time than there is. The DestroyRef is passed explicitly because ngOnInit runs outside
    // the injection context, and it stops the countdown when the component goes away.
    countdown(Math.floor(milliseconds / 1000))
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe((seconds) => this.countdownTime.set(timeLeft(seconds)));
  }
}
