/*
 * Holds a number together with the least, the most and the step of a slider. The constructor fills
 * the three signals directly, while later assignments go through the inherited `change`. The lower
 * limit is also the empty value, so an emptied slider stands at its current minimum.
 */
import { signal } from '@angular/core';

import { QuiBaseFieldModel, QuiFieldModelParams } from './base-field.model';

export interface QuiSliderFieldModelParams extends QuiFieldModelParams<number> {
  min?: number;
  max?: number;
  step?: number;
}

/** A number between two limits. */
export class QuiSliderFieldModel extends QuiBaseFieldModel<number> {
  private readonly least = signal(0);
  private readonly most = signal<number | undefined>(undefined);
  private readonly stepSize = signal(1);

  constructor(params: QuiSliderFieldModelParams = {}) {
    super(params);
    this.least.set(params.min ?? 0);
    this.most.set(params.max);
    // `||` and not `??`, so that a step of 0 becomes 1 just as a missing one does.
    this.stepSize.set(params.step || 1);
  }

  get min(): number {
    return this.least();
  }
  set min(min: number | undefined) {
    this.change(this.least, min ?? 0);
  }

  get max(): number | undefined {
    return this.most();
  }
  /**
   * Undefined takes the upper limit away, whereas an undefined `min` falls back to 0.
   */
  set max(max: number | undefined) {
    this.change(this.most, max);
  }

  get step(): number {
    return this.stepSize();
  }
  set step(step: number | undefined) {
    this.change(this.stepSize, step || 1);
  }

  protected get emptyValue(): number {
    return this.min;
  }
}
