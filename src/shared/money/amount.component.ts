import { ChangeDetectionStrategy, Component, inject, input, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';

import { Wording } from '../wording/wording';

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
      <bdi dir="ltr">{{ sum.display?.replace('-', '−') }}</bdi>&ngsp;<span class="app-amount__unit">{{
        wording.unit(sum.currency)
      }}</span>
    }
  `,
  styleUrl: './amount.component.scss',
})
export class AmountComponent {
  readonly amount = input<Pick<Amount, 'display' | 'currency'> | null>();
  /** Shows dots, so that nobody reads along. */
  readonly isHidden = input<boolean | undefined>(false);

  protected readonly wording = inject(Wording);
}
