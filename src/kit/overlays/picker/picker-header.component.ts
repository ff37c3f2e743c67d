/*
 * Draws the top of a picker shown in a sheet: a cancel button at the start, the title as heading,
 * and whatever the picker projects beside them. Cancelling closes the picker's handle, and the
 * opener takes the sheet down in answer.
 */
import { ChangeDetectionStrategy, Component, inject, input, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSheetHeaderComponent } from '../hub/sheet-header.component';
import { QuiPickerRef } from './picker-ref';

/** The head of a picker's sheet: the way out, what is picked, and actions of the picker's own. */
@Component({
  selector: 'qui-picker-header',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiSheetHeaderComponent, TranslatePipe],
  host: { class: 'qui-picker-header' },
  template: `
    <qui-sheet-header [heading]="title()">
      <button sheetStart type="button" (click)="ref.close()">
        {{ 'qui-component.datepicker.label-cancel' | translate }}
      </button>
      <ng-content />
    </qui-sheet-header>
  `,
  styles: '.qui-picker-header { display: block; padding: 0 var(--sheet-edge) var(--space-2); }',
})
export class QuiPickerHeaderComponent {
  /**
   * Found through the injector that openPicker builds around the picker, so the button closes
   * exactly this picker.
   */
  protected readonly ref = inject(QuiPickerRef);

  readonly title = input.required<string>();
}
