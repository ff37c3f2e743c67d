/*
 * Shows one option for each account that the given model offers, or a message when it offers none.
 * A tap calls the model's `choose`, and the mark is read back from its `account()`, so the choice
 * is kept in the model alone.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { PayingAccount } from '#shared/accounts/paying-account';
import { SourceOptionComponent } from '#shared/accounts/source-option.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

/** The accounts on offer, where choosing one is all that the page is about. */
@Component({
  selector: 'app-account-panels',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MissingContentComponent, SourceOptionComponent],
  template: `
    @for (account of model().accounts(); track account.id) {
      <app-source-option
        [attr.data-test]="'account-' + account.id"
        [source]="account"
        [isChosen]="account === model().account()"
        (chosen)="model().choose(account)"
      />
    } @empty {
      <app-missing-content icon="wallet" heading="private.creditCards.noAccount" />
    }
  `,
  styleUrl: './panels.scss',
})
export class AccountPanelsComponent {
  /**
   * The mark compares by identity: `account()` must return an object out of `accounts()`, not an
   * equal copy.
   */
  readonly model = input.required<PayingAccount>();
}
