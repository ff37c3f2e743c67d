/*
 * Presents a standing order as an amount, a title and a list of labelled rows, with buttons below.
 * The rows are computed from the order, so they follow when the parent passes another one. The
 * component changes nothing itself: activating and deleting are merely reported to the parent,
 * which knows the order and carries them out.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { StandingOrders } from '#api/records/transfers/standing-orders';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { accountName } from '#shared/accounts/account-row';
import { AmountComponent } from '#shared/money/amount.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

/** Everything about one standing order, and what can be done about it. */
@Component({
  selector: 'app-standing-order-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, DetailRowsComponent, QuiButtonModule, QuiIconsModule, TranslatePipe],
  template: `
    <div class="head">
      <app-amount class="amount" [amount]="order().amount" />
      <h2 class="title">{{ accountName(order().toAccount) || ('private.accounts.standing_order' | translate) }}</h2>
    </div>
    <app-detail-rows plain [rows]="rows()" />
    <div class="actions">
      @if (canBeActivated()) {
        <qui-button
          type="full"
          typeStyle="primary"
          data-test="order-activate"
          [text]="'private.accounts.hubDetails.activate' | translate"
          (execute)="activate.emit()"
        />
      }
      <button type="button" class="action danger" data-test="order-delete" (click)="delete.emit()">
        <qui-icon icon="trash" />
        <span class="words">{{ 'private.accounts.stading_orders_delete.delete_transfer' | translate }}</span>
      </button>
    </div>
  `,
  styleUrl: '../details.scss',
})
export class StandingOrderDetailsComponent {
  private readonly wording = inject(Wording);

  readonly order = input.required<StandingOrders>();
  /**
   * Decided by the parent, as the status of the order alone is not enough. Without it the activate
   * button stays hidden, while deleting is offered in either case.
   */
  readonly canBeActivated = input(false);

  readonly activate = output();
  readonly delete = output();

  /**
   * Templates reach members of the class but not imported functions, hence this field.
   */
  protected readonly accountName = accountName;
  /**
   * An order with the status INACTIVE gets six rows, starting with its type and reference; any
   * other gets the four common ones. Missing values show as '-', so the rows keep their number and
   * order. For example, an inactive order without a reference or an end date has '-' in its second
   * and fifth row.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const { endDate, fromAccount, frequencyDescription, referenceNumber, startDate, status } = this.order();
    const origin: DetailRow[] = [
      { label: 'private.accounts.type', valueKey: 'private.accounts.hubDetails.merged_bank_order' },
      { label: 'private.accounts.hubDetails.reference', value: referenceNumber || '-' },
    ];
    // An order that waits to be taken over pays nothing, so its day is no next payment.
    const isWaiting = status === 'INACTIVE';
    // The same startDate is shown in both cases; what changes is the label.
    const day = isWaiting ? 'private.accounts.hubDetails.start' : 'private.accounts.hubDetails.next_due';
    return [
      ...(isWaiting ? origin : []),
      { label: 'private.accounts.hubDetails.paid_from', value: accountName(fromAccount) || '-' },
      { label: day, value: this.wording.date(startDate) || '-' },
      { label: 'private.accounts.hubDetails.ends', value: this.wording.date(endDate) || '-' },
      { label: 'private.accounts.hubDetails.cadence', value: frequencyDescription || '-' },
    ];
  });
}
