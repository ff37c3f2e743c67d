/*
 * Shows the result page once the cheque books are ordered. Its rows come from the draft in the
 * facade, the shared order rows first and the chosen branch last, and the done output of the page
 * becomes the flow's own done event.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { ChequeBookFacade } from '../../cheque-book.facade';
import { privateChequeBook } from '../../cheque-book.flow-names';
import { orderRows } from '../../order-rows';

/** The cheque books are ordered. */
@Component({
  selector: 'app-cheque-book-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      title="private.chequeBook.successView.title"
      desc="private.chequeBook.successView.subtitle"
      [rows]="rows"
      (done)="done()"
    />
  `,
})
export class ChequeBookSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly draft = inject(ChequeBookFacade).draft;

  /**
   * Built once with the component, so later changes of the draft do not show. Without a branch the
   * last row has an undefined value.
   */
  protected readonly rows = [
    ...orderRows(this.draft),
    { label: 'private.chequeBook.summaryView.branch', value: this.draft.choices.branch?.description },
  ];

  protected done(): void {
    this.activeFlow.sendEvent({ name: privateChequeBook.events.done });
  }
}
