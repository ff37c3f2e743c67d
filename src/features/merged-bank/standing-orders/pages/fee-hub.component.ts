/*
 * Shows the total fee as a row that opens a sheet with its parts. The total and the fee arrive as
 * separate inputs and are not compared here, so the parent has to pass a pair that belongs
 * together, as the details page can with `feeTotal` and the fee it came from.
 */
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { Amount } from '#api/records/common/amount';
import { StandingOrderFee } from '#api/records/transfers/standing-orders';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { feeRows } from './order-rows';

/** The fee as one row, and the sheet that says what it is made of. */
@Component({
  selector: 'app-tundra-standing-order-fee-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, GenericHubContainerComponent, MenuListComponent, MoneyPipe, TranslatePipe],
  template: `
    <app-menu-list
      testPrefix="so-"
      [options]="[{ id: 'fee', text: 'private.tundraActivateStandingOrders.transfer_fee', value: totalFee() | money }]"
      (chosen)="fees.openHub()"
    />
    <app-generic-hub-container #fees isReadOnly heading="private.tundraActivateStandingOrders.fees">
      <p>{{ 'private.tundraActivateStandingOrders.sub_title' | translate }}</p>
      <app-detail-rows plain [rows]="rows()" />
    </app-generic-hub-container>
  `,
})
export class TundraStandingOrderFeeHubComponent {
  readonly totalFee = input.required<Amount>();
  /**
   * Optional: without it `feeRows` gives an empty list and the sheet shows the total alone.
   */
  readonly standingOrderFee = input<StandingOrderFee>();

  /**
   * The total row is taken from the input, not added up from the rows above it, and comes last.
   */
  protected readonly rows = computed((): DetailRow[] => [
    ...feeRows(this.standingOrderFee()),
    { label: 'private.tundraActivateStandingOrders.total', value: this.totalFee(), isTotal: true },
  ]);
}
