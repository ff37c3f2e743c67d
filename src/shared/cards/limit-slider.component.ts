/*
 * Wraps the kit's slider and writes its two ends, and if wanted its value, as amounts of money.
 * The numbers come from the slider's model and the currency from the page.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { Amount } from '#api/records/common/amount';
import { QuiSliderFieldModel } from '#kit/forms/models/slider-field.model';
import { QuiSliderModule } from '#kit/forms/slider/slider.component';

import { amountOf } from '../money/money';
import { MoneyPipe } from '../wording/wording.pipes';

/** Chooses a card's limit between the two ends of its model. */
@Component({
  selector: 'app-limit-slider',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MoneyPipe, QuiSliderModule],
  template: `
    @let limit = model();
    <qui-slider data-test="limit-slider" [model]="limit">
      <ng-template #minValueTemplate>{{ inCurrency(limit.min).display }}</ng-template>
      @if (showsValue()) {
        <ng-template #valueTemplate
          ><strong>{{ inCurrency(limit.value) | money }}</strong></ng-template
        >
      }
      <ng-template #maxValueTemplate>{{ inCurrency(limit.max).display }}</ng-template>
    </qui-slider>
  `,
  styles: ':host { display: block; }',
})
export class LimitSliderComponent {
  /**
   * This component has no output: the chosen limit is read from this same model, which the page
   * holds.
   */
  readonly model = input.required<QuiSliderFieldModel>();
  readonly currency = input<string>();
  /** False on a page that shows the chosen limit in large type. */
  readonly showsValue = input(true);

  /**
   * Turns a bare number of the model into an amount in the page's currency. An undefined number
   * counts as 0.
   */
  protected inCurrency(value = 0): Amount {
    return amountOf(value, this.currency());
  }
}
