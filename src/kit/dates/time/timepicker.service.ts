/*
 * Opens the time picker in a sheet, passing the field's model along as the owner that the picker
 * reads and writes.
 */
import { inject, Injectable, Injector } from '@angular/core';

import { QuiTimeFieldModel } from '#kit/forms/models/time-field.models';
import { openPickerSheet } from '#kit/overlays/picker/open-picker';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';

import { getWheelHub } from '../picker/wheel-hub';

/** What a time field offers to its picker. */
export interface QuiTimepickerOwner {
  readonly model: QuiTimeFieldModel;
}

/** Opens the wheels for a time of day. */
@Injectable({ providedIn: 'root' })
export class QuiTimepickerService {
  private readonly injector = inject(Injector);

  showIosTimepicker(owner: QuiTimepickerOwner): QuiPickerRef<QuiTimepickerOwner> {
    // The type-only import in the picker and this dynamic one let the picker's code load on
    // demand, without a circular import at run time.
    const load = () => import('./timepicker.component').then((file) => file.QuiTimepickerModalComponent);
    return openPickerSheet(this.injector, owner, load, getWheelHub('qui-backdrop-timepicker'));
  }
}
