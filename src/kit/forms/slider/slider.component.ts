import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChild,
  effect,
  ElementRef,
  input,
  numberAttribute,
  TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiFormFieldBase } from '../field/base-field';
import { QuiLabelComponent } from '../field/label.component';
import { QuiSliderFieldModel } from '../models/slider-field.model';

/** More marks than this would run into one line. */
const mostTicks = 40;

/**
 * A number that is chosen by sliding. The templates `#minValueTemplate`, `#valueTemplate` and `#maxValueTemplate` stand
 * under its start, middle and end.
 */
@Component({
  selector: 'qui-slider',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiLabelComponent, TranslatePipe],
  host: { class: 'qui-component qui-slider', '[style.--qui-slider-progress]': 'progress()' },
  templateUrl: './slider.component.html',
  styleUrl: './slider.component.scss',
})
export class QuiSliderComponent extends QuiFormFieldBase<QuiSliderFieldModel> {
  /** How many marks stand along the line. */
  readonly ticks = input(0, { transform: numberAttribute });

  protected readonly valueTemplate = contentChild('valueTemplate', { read: TemplateRef, descendants: false });
  protected readonly minValueTemplate = contentChild('minValueTemplate', { read: TemplateRef, descendants: false });
  protected readonly maxValueTemplate = contentChild('maxValueTemplate', { read: TemplateRef, descendants: false });
  private readonly line = viewChild.required<ElementRef<HTMLInputElement>>('line');

  protected readonly hasTicks = computed(() => this.ticks() > 1 && this.ticks() <= mostTicks);
  protected readonly max = computed(() => this.model().max ?? 100);
  /** The line ends on a whole step: a browser never reaches a maximum between two of them. */
  private readonly end = computed(() => {
    const { min, step } = this.model();
    return min + Math.ceil(Number(((this.max() - min) / step).toFixed(6))) * step;
  });
  /** Where the value stands on the line: the maximum at its end. */
  protected readonly place = computed(() => (this.model().value >= this.max() ? this.end() : this.model().value));
  /** How far the value is on its way from the least to the most, from 0 to 1. */
  protected readonly progress = computed(() => {
    const { min } = this.model();
    return this.end() > min ? Math.min(1, Math.max(0, (this.place() - min) / (this.end() - min))) : 0;
  });

  constructor() {
    super();
    // All at once and in this order: the browser cuts a value to the limits that it knows at that moment.
    effect(() => {
      const { min, step } = this.model();
      const limits = { min: String(min), max: String(this.end()), step: String(step) };
      Object.assign(this.line().nativeElement, limits, { value: String(this.place()) });
    });
  }

  override focus(): void {
    this.line().nativeElement.focus();
  }

  protected slide(): void {
    this.model().value = Math.min(this.line().nativeElement.valueAsNumber, this.max());
  }
}

/** What a screen imports to place sliders. */
export const QuiSliderModule = [QuiSliderComponent] as const;
