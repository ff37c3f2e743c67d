import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiCustomViewerFieldModule } from '#kit/forms/viewer-fields/custom-viewer-field.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** A label and its value. Both are text keys; a value that is none of them stands as it is. */
export interface ViewerRow {
  label: string;
  value: string;
  /** Drawn by the screen instead of the kit: a plain text, or one with an icon for its change. */
  custom?: 'text' | 'icon';
  classes?: string;
}

/** Rows of labels and values, as on every page of details. */
@Component({
  selector: 'app-viewer-rows',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiCustomViewerFieldModule, QuiIconsModule, QuiTextViewerFieldModule, TranslatePipe],
  template: `
    @for (row of rows(); track $index) {
      @if (row.custom) {
        <qui-custom-viewer-field
          labelType="row"
          [class.qui-form-field--custom-viewer-text-with-icon]="row.custom === 'icon'"
          [label]="row.label | translate"
        >
          <ng-template #customViewerTemplate>
            {{ row.value | translate }}
            @if (row.custom === 'icon') {
              <qui-icon icon="pencil-fill" />
            }
          </ng-template>
        </qui-custom-viewer-field>
      } @else {
        <qui-text-viewer-field
          labelType="row"
          [class]="row.classes"
          [label]="row.label | translate"
          [value]="row.value | translate"
        />
      }
    }
  `,
  styles: `
    :host {
      display: block;
    }
  `,
})
export class ViewerRowsComponent {
  readonly rows = input.required<readonly ViewerRow[]>();
}
