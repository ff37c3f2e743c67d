/*
 * Puts a template from the screen into the usual field wrapper, so that foreign content gets a
 * label and description like a form field. Without a `model` from the screen, a `BoundViewerModel`
 * built on this component reads the `label` and `description` inputs whenever it is asked. The
 * model's value is not drawn here; only its id goes onto the box around the template.
 */
import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, contentChild, input, TemplateRef, ViewEncapsulation } from '@angular/core';

import { QuiFormFieldInputBase, QuiLabelType } from '../field/form-field-input-base';
import { QuiFormFieldInputWrapperComponent } from '../field/input-wrapper/input-wrapper.component';
import { QuiTextViewerFieldModel } from '../models/viewer-field.model';
import { BoundViewerModel } from './bound-viewer-model';

/** A label with content that the screen draws in the template `#customViewerTemplate`. */
@Component({
  selector: 'qui-custom-viewer-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiFormFieldInputWrapperComponent],
  host: { class: 'qui-form-field--custom-viewer' },
  template: `
    <qui-form-field-input-wrapper [field]="this">
      <ng-template #input>
        <div class="qui-form-field__text" [id]="model().id">
          <ng-container [ngTemplateOutlet]="customViewerTemplate() ?? null" />
        </div>
      </ng-template>
    </qui-form-field-input-wrapper>
  `,
  styleUrl: './viewer-fields.scss',
})
export class QuiCustomViewerFieldComponent extends QuiFormFieldInputBase<QuiTextViewerFieldModel> {
  override readonly labelType = input<QuiLabelType>('default');
  readonly label = input<string>();
  readonly description = input<string>();
  /**
   * A model bound by the screen replaces this one, and `label` and `description` then no longer
   * feed it.
   */
  override readonly model = input<QuiTextViewerFieldModel>(new BoundViewerModel(this));

  /**
   * Looks only at direct children, so a template nested deeper in the content is not picked up.
   * Without a match the outlet gets null and the box stays empty.
   */
  protected readonly customViewerTemplate = contentChild('customViewerTemplate', {
    read: TemplateRef,
    descendants: false,
  });
}

/** What a screen imports to show content of its own beside a label. */
export const QuiCustomViewerFieldModule = [QuiCustomViewerFieldComponent] as const;
