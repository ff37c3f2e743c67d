import { inject, Injectable, Injector } from '@angular/core';

import { QuiDateTimeFieldModel } from '#kit/forms/models/time-field.models';
import { openPickerSheet } from '#kit/overlays/picker/open-picker';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';

import { getWheelHub } from '../picker/wheel-hub';
import { QuiDate } from '../values/date';

/** What a date-time field offers to its picker. */
export interface QuiDateTimePickerOwner {
  readonly model: QuiDateTimeFieldModel;
  /** The day on which the picker opens when nothing is chosen; today without it. */
  readonly initialDate?: QuiDate;
}

/** Opens the wheels for a day with a time. */
@Injectable({ providedIn: 'root' })
export class QuiDateTimePickerService {
  private readonly injector = inject(Injector);

  showIosDateTimePicker(owner: QuiDateTimePickerOwner): QuiPickerRef<QuiDateTimePickerOwner> {
    const load = () => import('./date-time-picker.component').then((file) => file.QuiDateTimePickerModalComponent);
    return openPickerSheet(this.injector, owner, load, getWheelHub('qui-backdrop-date-time-picker'));
  }
}
