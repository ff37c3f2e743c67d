/*
 * Draws a series of read-only text fields from a list of variants, followed by one written out by
 * hand with an icon inside it. Each list entry supplies the caption, the label and, where needed,
 * a literal value or extra classes.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

@Component({
  selector: 'app-text-viewer-field-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiTextModule, QuiTextViewerFieldModule, TranslatePipe],
  template: `
    @for (viewer of viewers; track viewer.caption) {
      <qui-text color="secondary">{{ 'playground.viewer.' + viewer.caption | translate }}</qui-text>
      <qui-text-viewer-field
        [class]="viewer.classes"
        labelType="row"
        [label]="'playground.viewer.' + viewer.label | translate"
        [value]="viewer.text ?? ('playground.viewer.' + viewer.label + '-value' | translate)"
      />
    }
    <qui-text color="secondary">{{ 'playground.viewer.input' | translate }}</qui-text>
    <qui-text-viewer-field
      class="qui-form-field--text-viewer--input"
      value="123.45 SAR"
      [label]="'playground.viewer.lorem' | translate"
    >
      <ng-template #afterInside><qui-icon icon="questionmark-circle" /></ng-template>
    </qui-text-viewer-field>
  `,
})
export class TextViewerFieldExampleComponent {
  /**
   * Without text, the value is looked up from the label: 'birth' reads
   * 'playground.viewer.birth-value', while 'call-attempts' shows its own '1/6' and needs no such
   * key. Two entries share the label 'first-name', so the loop tracks by caption, which has to
   * stay unique. Every new caption also needs a text under 'playground.viewer.'.
   */
  protected readonly viewers: { caption: string; label: string; text?: string; classes?: string }[] = [
    { caption: 'default', label: 'birth' },
    { caption: 'branch', label: 'first-name', classes: 'qui-form-field--text-viewer__branch-details' },
    { caption: 'highlighter', label: 'first-name', classes: 'qui-text-viewer--highliter' },
    { caption: 'attempts', label: 'call-attempts', text: '1/6' },
    { caption: 'long-text', label: 'description' },
    { caption: 'long-label', label: 'points', classes: 'qui-text-viewer--long-label' },
  ];
}
