/*
 * Shows a read-only value inside the usual field wrapper, either from a model the screen binds or
 * from the plain inputs through a `BoundViewerModel`. The viewer type sets a class on the host,
 * and for a link it also swaps the plain span for a real button, which the keyboard can reach.
 * Both variants draw the same `#text` template and emit `clicked`. The `bdi` element keeps the
 * direction of the value from disturbing the text around it.
 */
import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, input, output, ViewEncapsulation } from '@angular/core';

import { QuiFormFieldInputBase, QuiLabelType } from '../field/form-field-input-base';
import { QuiFormFieldInputWrapperComponent } from '../field/input-wrapper/input-wrapper.component';
import { QuiTextViewerFieldModel } from '../models/viewer-field.model';
import { BoundViewerModel } from './bound-viewer-model';

/** A label with a value to read, on summaries, receipts and detail pages. */
@Component({
  selector: 'qui-text-viewer-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiFormFieldInputWrapperComponent],
  host: {
    class: 'qui-form-field--text-viewer',
    '[class.qui-form-field__link]': "viewerType() === 'link'",
    '[class.qui-form-field__warning]': "viewerType() === 'warning'",
    '[class.qui-form-field__success]': "viewerType() === 'success'",
  },
  template: `
    <qui-form-field-input-wrapper [field]="this">
      <ng-template #input>
        @if (viewerType() === 'link') {
          <button type="button" class="qui-form-field__text" [id]="model().id" (click)="clicked.emit()">
            <ng-container [ngTemplateOutlet]="text" />
          </button>
        } @else {
          <!-- eslint-disable-next-line @angular-eslint/template/click-events-have-key-events, @angular-eslint/template/interactive-supports-focus -- plain text; a field that acts is the button above -->
          <span class="qui-form-field__text" [id]="model().id" (click)="clicked.emit()">
            <ng-container [ngTemplateOutlet]="text" />
          </span>
        }
      </ng-template>
    </qui-form-field-input-wrapper>
    <ng-template #text
      ><bdi>{{ model().value }}</bdi></ng-template
    >
  `,
  styleUrl: './viewer-fields.scss',
})
export class QuiTextViewerFieldComponent extends QuiFormFieldInputBase<QuiTextViewerFieldModel> {
  override readonly labelType = input<QuiLabelType>('default');
  /**
   * Only "link" changes the element; "warning" and "success" add a class, and "default" adds none.
   */
  readonly viewerType = input<'default' | 'link' | 'warning' | 'success'>('default');
  /**
   * This input and the two below reach the screen through the default model, which reads them as
   * signals on each access. They have no effect on a `model` that the screen binds itself.
   */
  readonly label = input<string>();
  readonly description = input<string>();
  /**
   * Null and undefined become an empty text, while the number 0 is shown as "0", because the bound
   * model falls back with `??`.
   */
  readonly value = input<string | number | null>();
  /** In place of the texts above. */
  override readonly model = input<QuiTextViewerFieldModel>(new BoundViewerModel(this));

  /** The value was tapped. */
  readonly clicked = output<void>();
}

/** What a screen imports to show values. */
export const QuiTextViewerFieldModule = [QuiTextViewerFieldComponent] as const;
