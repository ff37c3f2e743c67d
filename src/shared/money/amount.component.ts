import { ChangeDetectionStrategy, Component, computed, input, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { type Amount, GOLD } from '#api/records/common/amount';

/** Units that customers know by another name than the bank's code. */
const units: Readonly<Record<string, string>> = {
  SAR: 'common.units.riyal',
  [GOLD]: 'common.units.gram',
};

/** A sum with its unit small beside it. It takes the size of the text around it. */
@Component({
  selector: 'app-amount',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [TranslatePipe],
  template: `
    @if (isHidden()) {
      <span class="app-amount__hidden" role="img" [attr.aria-label]="'common.amount_hidden' | translate">••••••</span>
    } @else if (amount(); as sum) {
      <bdi dir="ltr">{{ sum.display }}</bdi>&ngsp;<span class="app-amount__unit">{{
        unitKey() ? (unitKey() | translate) : sum.currency
      }}</span>
    }
  `,
  styleUrl: './amount.component.scss',
})
export class AmountComponent {
  readonly amount = input<Pick<Amount, 'display' | 'currency'> | null>();
  /** Shows dots, so that nobody reads along. */
  readonly isHidden = input<boolean | undefined>(false);

  protected readonly unitKey = computed(() => units[this.amount()?.currency ?? ''] ?? '');
}
