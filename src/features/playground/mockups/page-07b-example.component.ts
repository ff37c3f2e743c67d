/*
 * Shows the shared transactions page under the key page07b and passes its isLoading flag straight
 * through, so the caller picks between the two states.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { TransactionsPageComponent } from '../parts/transactions-page.component';

/** The transactions of an account, loading or there. */
@Component({
  selector: 'app-page-07b-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TransactionsPageComponent],
  template: `<app-transactions-page page="page07b" [isLoading]="isLoading()" />`,
})
export class Page07bExampleComponent {
  readonly isLoading = input(false);
}
