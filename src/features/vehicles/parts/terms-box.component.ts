import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import type { TermsSheet } from '#shared/reference/terms-sheet';

/** The box that accepts the bank's general terms. Its link offers to open or to download them. */
@Component({
  selector: 'app-vehicle-terms',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, TranslatePipe],
  template: `
    <app-accept-terms
      data-test="terms-box"
      [model]="model()"
      [text]="text() | translate"
      [linkText]="linkText() | translate"
      [sheet]="sheet"
    />
  `,
})
export class TermsBoxComponent {
  readonly model = input.required<QuiCheckboxFieldModel>();
  /** Text keys. */
  readonly text = input('common.terms.accept_terms_and_conditions');
  readonly linkText = input('common.terms.learn_more');

  /** Both lead to the same address, where the phone's browser can save the file. */
  protected readonly sheet: TermsSheet = {
    heading: 'common.terms.link',
    ways: [
      { id: 'open', icon: 'external-link', text: 'common.terms.buttons.open' },
      { id: 'download', icon: 'download-alt', text: 'common.terms.buttons.download' },
    ],
  };
}
