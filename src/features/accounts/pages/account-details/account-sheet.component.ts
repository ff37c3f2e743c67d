/*
 * Shows the details of the account in a sheet, with the IBAN and the number ready to be copied.
 * ShownAccount supplies both parts: account() the numbers and accountDetails() the rest. Opening
 * the sheet requests the details if they are missing and does not wait for them; the rows are
 * recomputed when they arrive.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';

import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { friendlyName } from '#shared/wording/friendly-name';
import { Wording } from '#shared/wording/wording';

import { ShownAccount } from './shown-account';

/** What others need to send money here, and what the bank knows about the account. */
@Component({
  selector: 'app-account-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, GenericHubContainerComponent],
  template: `
    <app-generic-hub-container top="44px" isReadOnly heading="private.accounts.details.title">
      <app-detail-rows plain [rows]="rows()" />
    </app-generic-hub-container>
  `,
})
export class AccountSheetComponent {
  private readonly shownAccount = inject(ShownAccount);
  private readonly wording = inject(Wording);
  /**
   * Can be read once the view has been rendered, so open() must not be called before that.
   */
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  protected readonly rows = computed((): DetailRow[] => {
    // Either source may still be undefined. The empty object lets the destructuring yield
    // undefined fields instead of throwing, so that the sheet can stand open before the details
    // are there.
    const { formatedIban, iban, number } = this.shownAccount.account() ?? {};
    const { accountCreatedDate, branchName, heldFunds, overdraftLimits, owner } =
      this.shownAccount.accountDetails() ?? {};
    return [
      rowToCopy('private.accounts.details.iban', formatedIban ?? iban),
      rowToCopy('private.accounts.details.number', number),
      { label: 'private.accounts.details.owner', value: friendlyName(owner) },
      { label: 'private.accounts.details.held', value: heldFunds },
      { label: 'private.accounts.details.overdraft', value: overdraftLimits },
      { label: 'private.accounts.details.branch', value: branchName },
      { label: 'private.accounts.details.opened', value: this.wording.date(accountCreatedDate) },
    ];
  });

  open(): void {
    // Details that are already there are not requested again when the sheet is opened a second
    // time.
    if (!this.shownAccount.accountDetails()) this.shownAccount.loadDetails({ isWanted: true });
    this.hub().openHub();
  }
}

function rowToCopy(label: string, number: string | undefined): DetailRow {
  // The copied text has no white space, whatever the grouping on screen: 'SA12 3456' is copied as
  // 'SA123456'. Without a number there is nothing to copy, and copy is undefined.
  return { label, value: accountNumber(number), copy: number?.replace(/\s/g, '') };
}
