/*
 * Creates the advance through the facade, shows it for review and confirms it once the customer
 * agrees. The loaded record in `advance` feeds the rows, the charges and the total on the button,
 * and the same record is handed back on confirming. A refusal while it is being created sends the
 * customer back to the amount instead of showing a failed page.
 */
import { ChangeDetectionStrategy, Component, computed, ErrorHandler, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, NEVER, type Observable, throwError } from 'rxjs';

import { CardCashAdvance } from '#api/records/credit-cards/payments';
import { FlowEvents } from '#core/flows/flow-events';
import { isRefusal } from '#core/http/response';
import { amountOf, sumOf } from '#shared/money/money';
import { eventSender } from '#shared/page/event-sender';
import { endsSession } from '#shared/page/failures';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { advanceRows, chargeRows } from '../advance-rows';
import { CashAdvanceFacade } from '../cash-advance.facade';

/** The advance with the fees that the bank has worked out. */
@Component({
  selector: 'app-cash-advance-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, DetailRowsComponent, MoneyPipe, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.cashAdvance.summary.title"
      failedText="private.cashAdvance.summary.failed"
      [nextText]="
        charged()
          ? ('private.cashAdvance.common.buttons.confirm' | translate: { amount: charged() | money })
          : 'common.buttons.confirm'
      "
      [load]="advance"
      [form]="form"
      [canGoOn]="!!advance.value()"
      (next)="confirm.run()"
    >
      <app-review-facts [rows]="rows()" />
      <h2>{{ 'private.cashAdvance.summary.charges' | translate }}</h2>
      <app-detail-rows [rows]="charges()" />
      <h2>{{ 'private.cashAdvance.summary.terms' | translate }}</h2>
      <p>{{ 'private.cashAdvance.summary.termsDescription' | translate }}</p>
      <app-accept-terms
        aboveAction
        data-test="terms-box"
        [model]="form.termsAndConditions"
        [text]="'private.cashAdvance.summary.accept' | translate"
        [linkText]="'private.cashAdvance.summary.more' | translate"
      />
    </app-page>
  `,
  styles: 'p { color: var(--ink-600); font-size: var(--text-s); }',
})
export class CashAdvanceSummaryComponent {
  private readonly errorHandler = inject(ErrorHandler);
  private readonly facade = inject(CashAdvanceFacade);
  /**
   * Takes no flow name, unlike on the other pages of this journey: what is sent from here is a
   * general flow event.
   */
  private readonly send = eventSender();

  protected readonly form = new TermsAcceptanceFormModel();
  protected readonly advance = pageLoad(() =>
    this.facade.createCashAdvance().pipe(catchError((failure) => this.returnIfRefused(failure))),
  );
  protected readonly rows = computed((): DetailRow[] => [
    ...advanceRows(this.advance.value()),
    { id: 'charged', label: 'private.cashAdvance.summary.charged', value: this.charged(), isTotal: true },
  ]);
  protected readonly charges = computed(() => chargeRows(this.advance.value()));
  /** What the card is charged: the advance and its fees. */
  protected readonly charged = computed(() => {
    // Until the advance has come, the empty object leaves both parts undefined.
    const { amount, fee } = this.advance.value() ?? {};
    // An advance of 1,000 with a fee of 75 in the same currency gives 1,075. Amounts in different
    // currencies cannot be added, so the total is then undefined and the button falls back to its
    // plain text. The objects are tested and not their values, so a fee of zero still gives a
    // total.
    return amount && fee && amount.currency === fee.currency
      ? amountOf(sumOf([amount, fee]), amount.currency)
      : undefined;
  });
  /**
   * The cast relies on `canGoOn` in the template, which is false until `advance` has a value. The
   * flow moves on from the summary at `steps.success`, so the event sent here has to bear that
   * name.
   */
  protected readonly confirm = pageAction(
    () => this.facade.confirmCashAdvance(this.advance.value() as CardCashAdvance),
    { next: FlowEvents.Success },
  );

  /** An amount that the bank refuses can only be changed on the page before. */
  private returnIfRefused(failure: unknown): Observable<never> {
    // Only a refusal that leaves the session alive is dealt with here. Other failures are thrown
    // on to the page's loading.
    if (!isRefusal(failure) || endsSession(failure)) return throwError(() => failure);
    // The page never sees this failure, so it has to be reported here.
    this.errorHandler.handleError(failure);
    this.send(FlowEvents.Back);
    // `NEVER` neither emits nor completes, so the load stays pending while the flow goes back.
    // Ending it would pass for a load without a result.
    return NEVER;
  }
}
