/*
 * Lets the customer pick an account in a sheet and writes the pick into the form field's model.
 * openHub copies the model's value into selectedAccount, select moves that mark, and done copies
 * it back and closes the sheet. Until then the model is untouched, so leaving the sheet another
 * way changes nothing.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, signal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import type { Account } from '#api/records/accounts/account';
import { QuiPressDirective } from '#kit/display/press/press.directive';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import type { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { isSameAccount } from './account-kinds';
import { AccountListItemComponent } from './account-list-item.component';
import { AccountsFacade } from './accounts.facade';

/** A field that holds one of the customer's accounts, chosen in a sheet. The choice counts with "Done". */
@Component({
  selector: 'app-account-list-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountListItemComponent,
    GenericHubContainerComponent,
    QuiDropdownFieldModule,
    QuiIconsModule,
    QuiPressDirective,
    QuiSeparatorModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './account-list-hub.component.html',
  styleUrl: './account-list-hub.component.scss',
})
export class AccountListHubComponent {
  /**
   * Undefined until the facade's stream gives a list.
   */
  private readonly found = toSignal(inject(AccountsFacade).getAccountsFound().current$);
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  /** Its value is the chosen account. */
  readonly model = input.required<QuiDropdownFieldModel<Account, Account>>();
  /** The accounts to choose from; without them the customer's own. */
  readonly data = input<readonly Account[] | null>();
  readonly hubTitle = input<string>();
  readonly showCardImage = input(true);
  readonly showRadio = input(true);

  /**
   * An empty array in data counts as a list and shows no accounts; null or undefined falls back to
   * the facade's list, and to an empty one before that has come.
   */
  protected readonly accounts = computed(() => this.data() ?? this.found() ?? []);
  /** The account marked in the open sheet. */
  protected readonly selectedAccount = signal<Account | undefined>(undefined);

  select(account: Account): void {
    this.selectedAccount.set(account);
  }

  /**
   * Compares by number where both have one, otherwise by id, so the mark holds when a reload
   * brings new objects for the same accounts.
   */
  isSelected(account: Account): boolean {
    return isSameAccount(account, this.selectedAccount());
  }

  /**
   * With nothing marked this sets the model to undefined.
   */
  done(): void {
    this.model().value = this.selectedAccount();
    this.hub().closeHub();
  }

  protected openHub(): void {
    if (this.model().disabled) return;
    // Starts from the model, so a mark left by a sheet that was closed without done() is gone.
    this.selectedAccount.set(this.model().value);
    this.hub().openHub();
  }
}
