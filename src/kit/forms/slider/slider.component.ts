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
  /** How far the value is on its way from the least to the most, from 0 to 1. */
  protected readonly progress = computed(() => {
    const { min, value } = this.model();
    return this.max() > min ? Math.min(1, Math.max(0, (value - min) / (this.max() - min))) : 0;
  });

  constructor() {
    super();
    // All at once and in this order: the browser cuts a value to the limits that it knows at that moment.
    effect(() => {
      const { min, step, value } = this.model();
      const limits = { min: String(min), max: String(this.max()), step: String(step) };
      Object.assign(this.line().nativeElement, limits, { value: String(value) });
    });
  }

  override focus(): void {
    this.line().nativeElement.focus();
  }

  protected slide(): void {
    this.model().value = this.line().nativeElement.valueAsNumber;
  }
}

/** What a screen imports to place sliders. */
export const QuiSliderModule = [QuiSliderComponent] as const;
