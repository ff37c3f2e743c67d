/*
 * Shows the transfer's fee and its breakdown from the fees the facade holds. The parent owns the
 * load and passes it in, so this component can show its progress or failure without starting a
 * request of its own. The host stays hidden until there are fees or the load has failed; a failure
 * must stay visible even with no fee to show. A clock decides whether the next-day note applies.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { map, timer } from 'rxjs';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { AmountComponent } from '#shared/money/amount.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { type PageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { isDayEnded } from '../../transfer-fees';
import { TransfersFacade } from '../../transfers.facade';

/** The fee in one line, and a sheet that breaks it down. Nothing shows for a transfer that has none. */
@Component({
  selector: 'app-transfer-fee-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    DetailRowsComponent,
    GenericHubContainerComponent,
    LoadingComponent,
    QuiButtonModule,
    QuiIconsModule,
    TranslatePipe,
  ],
  host: { '[hidden]': '!facade.fees() && !load().failed()' },
  templateUrl: './transfer-fee-hub.component.html',
  styleUrls: ['../../sheet.scss', './transfer-fee-hub.component.scss'],
})
export class TransferFeeHubComponent {
  protected readonly facade = inject(TransfersFacade);
  protected readonly draft = this.facade.draft;

  readonly load = input.required<PageLoad>();
  readonly canSchedule = input(false);
  /**
   * Only reports the press; the parent decides what opens and writes the schedule to the draft.
   */
  readonly scheduleClicked = output();

  /**
   * Checks at once and then every second, so the note appears while the page is open and the day
   * ends. The signal notifies its readers only when the boolean flips, not on each tick, and
   * toSignal stops the timer when the component is destroyed. Before the first tick it is
   * undefined, which counts as not ended.
   */
  private readonly isDayEnded = toSignal(timer(0, 1000).pipe(map(() => isDayEnded(new Date()))));
  /** An instant payment arrives at any hour. */
  protected readonly isTomorrowValueDate = computed(
    () =>
      this.isDayEnded() &&
      this.draft.selectedBeneficiary()?.type === 'LOCAL' &&
      !this.draft.schedule() &&
      !this.facade.isInstant,
  );

  protected readonly rows = computed((): DetailRow[] => {
    // Without fees each part is undefined, so the four rows still exist but carry no values.
    const { feeWithoutVAT, vat, platinumDiscount, fee } = this.facade.fees() ?? {};
    // The schedule is a signal read inside the computed, so the label changes as soon as a
    // standing order is set or removed.
    const label = this.draft.schedule()
      ? 'private.transfers.transferDetails.transferFeeHub.fees.standingOrder'
      : 'private.transfers.transferDetails.transferFeeHub.fees.fee';
    return [
      { label, value: feeWithoutVAT },
      { label: 'private.transfers.transferDetails.transferFeeHub.fees.vat', value: vat },
      { label: 'private.transfers.transferDetails.transferFeeHub.fees.platinumDiscount', value: platinumDiscount },
      { label: 'private.transfers.transferDetails.transferFeeHub.fees.total', value: fee, isTotal: true },
    ];
  });
}
