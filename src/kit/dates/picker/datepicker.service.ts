import { inject, Injectable, Injector } from '@angular/core';

import { QuiDateFieldModel, QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { openPickerPopup, openPickerSheet } from '#kit/overlays/picker/open-picker';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';
import { QuiPlatformService } from '#kit/services/platform.service';

import { QuiDate } from '../values/date';
import { getWheelHub } from './wheel-hub';

/** What a date field offers to its pickers. Calendar, bounds and the chosen days live in its model. */
export interface QuiDatepickerOwner {
  readonly model: QuiDateFieldModel | QuiDateRangeFieldModel;
  /** The day on which a picker opens when nothing is chosen; today without it. */
  readonly initialDate?: QuiDate | null;
  /** What stands above the wheels while a range's start or its end is picked. */
  readonly popupFromLabel?: string;
  readonly popupToLabel?: string;
  /** Leaves the calendar for the keyboard. */
  type?(): void;
  /** Whether a popup takes the focus from the field. */
  readonly givesFocus?: boolean;
}

/** Opens one of the three datepickers for a date field. */
@Injectable({ providedIn: 'root' })
export class QuiDatepickerService {
  private readonly injector = inject(Injector);
  private readonly platform = inject(QuiPlatformService);

  /** The picker that fits the field and the device: the wheels where the field asks for them, else a calendar. */
  open(owner: QuiDatepickerOwner, field: Element, inputType?: string): QuiPickerRef<QuiDatepickerOwner> {
    if (inputType === 'iOS') return this.showIosDatepicker(owner);
    return this.platform.isDesktop() ? this.showDesktopDatepicker(owner, field) : this.show(owner);
  }

  /** The calendar of phones: months to scroll through. */
  show(owner: QuiDatepickerOwner): QuiPickerRef<QuiDatepickerOwner> {
    const load = () => import('./mobile-calendar.component').then((file) => file.QuiMobileCalendarComponent);
    return openPickerSheet(this.injector, owner, load, {
      customOverlayClass: 'qui-backdrop-datepicker',
      customHubClass: 'qui-hub--no-padding',
      height: 90,
    });
  }

  /** Three wheels for day, month and year. */
  showIosDatepicker(owner: QuiDatepickerOwner): QuiPickerRef<QuiDatepickerOwner> {
    const load = () => import('./wheel-datepicker.component').then((file) => file.QuiIosDatepickerModalComponent);
    return openPickerSheet(this.injector, owner, load, getWheelHub('qui-ios-backdrop-datepicker'));
  }

  /** A popup under the field, or above it where there is no room below. */
  showDesktopDatepicker(owner: QuiDatepickerOwner, anchor: Element): QuiPickerRef<QuiDatepickerOwner> {
    const load = () => import('./desktop-datepicker.component').then((file) => file.QuiDesktopDatepickerModalComponent);
    return openPickerPopup(this.injector, owner, load, anchor);
  }
}
