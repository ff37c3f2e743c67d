/*
 * Sets or changes the own limit of a supplementary card. A switch says whether the card is to have
 * one, and only while it is on do the slider and the button become usable. The switch starts off
 * and follows the bank's range once that has loaded; after that it is the customer's. Turning it
 * off sends nothing: a card with a limit of its own then shows a text with that limit.
 */
import { ChangeDetectionStrategy, Component, computed, DestroyRef, effect, inject, untracked } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { translated } from '#kit/forms/models/translated';
import { LimitSliderComponent } from '#shared/cards/limit-slider.component';
import { AmountComponent } from '#shared/money/amount.component';
import { PageComponent } from '#shared/page/page.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { limitChoice } from '../limit-choice';

/** The limit of a supplementary card. At the maximum it has none of its own. */
@Component({
  selector: 'app-scc-card-limit-change',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    CreditCardSummaryComponent,
    LimitSliderComponent,
    MoneyPipe,
    PageComponent,
    QuiCheckboxFieldModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      heading="private.sccCardLimitChange.change_limit.title"
      lead="private.sccCardLimitChange.change_limit.subtitle"
      nextText="private.sccCardLimitChange.change_limit_button"
      nextId="confirmChangeLimit"
      [load]="limit.range"
      [canGoOn]="toggle.value && limit.isChanged()"
      (next)="limit.change.run()"
    >
      <app-credit-card-summary [card]="limit.card" />
      <div class="switch">
        <qui-checkbox-field type="slide" data-test="limit-toggle" [model]="toggle" />
        <p>{{ 'private.sccCardLimitChange.add_limit.desc' | translate }}</p>
      </div>
      @if (toggle.value) {
        <div class="figure"><app-amount class="app-page__figure" [amount]="limit.chosen()" /></div>
        <app-limit-slider [model]="limit.slider" [showsValue]="false" />
        <p>{{ 'private.sccCardLimitChange.change_limit.desc' | translate }}</p>
      } @else if (hasLimit()) {
        <p>{{ 'private.sccCardLimitChange.change_limit.kept' | translate: { limit: limit.card.cardLimit | money } }}</p>
      }
    </app-page>
  `,
  styleUrl: './limit.scss',
})
export class SccCardLimitChangeComponent {
  /**
   * Unlike on the reduce page, the slider runs up to the bank's maximum.
   */
  protected readonly limit = limitChoice();
  protected readonly toggle = new QuiCheckboxFieldModel({
    label: translated('private.sccCardLimitChange.add_limit.label'),
  });

  /**
   * False until the range has loaded. With a maximum of 20,000, a card at 5,000 has its own limit,
   * and a card at 20,000 has none.
   */
  protected readonly hasLimit = computed(() => {
    const maximum = this.limit.range.value()?.maximumLimit;
    const { cardLimit } = this.limit.card;
    return !!maximum && !!cardLimit && maximum.value !== cardLimit.value;
  });

  constructor() {
    // The switch is created here, so it is disposed of here; limitChoice does the same for its
    // slider.
    inject(DestroyRef).onDestroy(() => this.toggle.dispose());
    // An effect is needed because the range arrives after the page has been created.
    effect(() => {
      const hasLimit = this.hasLimit();
      // Only hasLimit may trigger this. If the switch's own signals were tracked as well, a
      // customer's click could run the effect again and set the switch back.
      untracked(() => (this.toggle.value = hasLimit));
    });
  }
}
