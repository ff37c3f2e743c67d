import { inject, Injectable, Injector, Signal, TemplateRef } from '@angular/core';

import { openPickerPopup, openPickerSheet } from '#kit/overlays/picker/open-picker';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';
import { QuiPlatformService } from '#kit/services/platform.service';

import { QuiDropdownFieldModel } from '../models/select-field.models';

/** What a drop-down field hands to its open list. */
export interface QuiDropdownData {
  readonly fieldModel: QuiDropdownFieldModel;
  /** The options as they are now; a stream of them may cost a request each time it is followed. */
  readonly options: Signal<readonly unknown[]>;
  /** The id of the list, by which the field names it for screen readers. */
  readonly listId: string;
  /** Draws an option; without it the list shows the option's text. */
  readonly itemTemplate?: TemplateRef<unknown>;
  /** Whether the list is a sheet of its own rather than a part of the field. */
  readonly isSheet: boolean;
}

/** Opens the list of a drop-down field: as a sheet on phones, elsewhere at the field and as wide as it. */
@Injectable({ providedIn: 'root' })
export class QuiDropdownService {
  private readonly injector = inject(Injector);
  private readonly platform = inject(QuiPlatformService);

  show(field: Omit<QuiDropdownData, 'isSheet'>, origin: Element): QuiPickerRef<QuiDropdownData> {
    const data = { ...field, isSheet: !this.platform.isDesktop() };
    const load = () => import('./dropdown-list.component').then((file) => file.QuiDropdownListComponent);
    return data.isSheet
      ? openPickerSheet(this.injector, data, load, {
          customOverlayClass: 'qui-backdrop-dropdown',
          customHubClass: `qui-hub--no-padding ${field.fieldModel.searchable ? 'qui-hub--autocomplete' : ''}`,
          top: '44px',
        })
      : openPickerPopup(this.injector, data, load, origin, { width: origin.clientWidth });
  }
}
