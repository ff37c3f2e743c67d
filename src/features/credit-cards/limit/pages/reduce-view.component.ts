import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LimitSliderComponent } from '#shared/cards/limit-slider.component';
import { AmountComponent } from '#shared/money/amount.component';
import { PageComponent } from '#shared/page/page.component';

import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { limitChoice } from '../limit-choice';

@Component({
  selector: 'app-credit-card-limit-reduce-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, CreditCardSummaryComponent, LimitSliderComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      cancelEvent="close"
      heading="private.creditCardLimit.reduce.title"
      lead="private.creditCardLimit.reduce.subtitle"
      nextText="private.sccCardLimitChange.change_limit_button"
      [load]="limit.range"
      [canGoOn]="limit.isChanged()"
      (next)="limit.change.run()"
    >
      <app-credit-card-summary [card]="limit.card" />
      <div class="figure"><app-amount class="app-page__figure" [amount]="limit.chosen()" /></div>
      @if (limit.slider.min === limit.slider.max) {
        <p>{{ 'private.creditCardLimit.reduce.lowest' | translate }}</p>
      } @else {
        <app-limit-slider [model]="limit.slider" [showsValue]="false" />
      }
    </app-page>
  `,
  styleUrl: './limit.scss',
})
export class CreditCardLimitReduceViewComponent {
  protected readonly limit = limitChoice({ onlyDown: true });
}
