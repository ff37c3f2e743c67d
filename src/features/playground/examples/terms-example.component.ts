/*
 * Shows one terms checkbox whose label text and link sit in a template passed to the field.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';

/**
 * The label is projected through the #after template because it mixes plain text with a
 * link-styled qui-text, which a single label string could not hold.
 */
@Component({
  selector: 'app-terms-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiCheckboxFieldModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-checkbox-field class="qui-checkbox--terms-conditions" [model]="accepted">
      <ng-template #after>
        {{ 'playground.fields.terms' | translate }}
        <qui-text type="link">{{ 'playground.links.terms' | translate }}</qui-text>
      </ng-template>
    </qui-checkbox-field>
  `,
})
export class TermsExampleComponent {
  protected readonly accepted = new QuiCheckboxFieldModel();
}
