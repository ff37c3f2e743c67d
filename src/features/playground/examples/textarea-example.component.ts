/*
 * Shows a required notes field with a live character count beside its label.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextareaFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextareaFieldModule } from '#kit/forms/textarea-field/textarea-field.component';

import { sampleText } from '../parts/sample-text';

/**
 * The validator and the counter both take their limit from here, so they cannot drift apart; after
 * 30 typed characters the counter reads 30/150.
 */
const LENGTH = 150;

@Component({
  selector: 'app-textarea-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiTextareaFieldModule],
  template: `
    <qui-textarea-field [model]="notes">
      <ng-template #afterLabel>
        <bdi dir="ltr">{{ notes.value.length }}/{{ length }}</bdi>
      </ng-template>
    </qui-textarea-field>
  `,
})
export class TextareaExampleComponent {
  /**
   * Copied to a member because the template cannot read a module constant.
   */
  protected readonly length = LENGTH;
  protected readonly notes = new QuiTextareaFieldModel({
    label: sampleText('playground.fields.notes'),
    placeholder: sampleText('playground.fields.notes-placeholder'),
    validators: [QuiValidators.required, QuiValidators.maxLength(LENGTH)],
  });
}
