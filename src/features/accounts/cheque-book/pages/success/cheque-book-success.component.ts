import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { privateChequeBook } from '../../cheque-book.flow-names';

/** The cheque books are ordered. */
@Component({
  selector: 'app-cheque-book-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      iconType="checkmark"
      title="private.chequeBook.successView.title"
      desc="private.chequeBook.successView.subtitle"
      (done)="done()"
    />
  `,
})
export class ChequeBookSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected done(): void {
    this.activeFlow.sendEvent({ name: privateChequeBook.events.done });
  }
}
