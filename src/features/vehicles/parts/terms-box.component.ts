import { ChangeDetectionStrategy, Component, inject, input, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { TermsFacade } from '#shared/reference/terms.facade';

/** The box that accepts the bank's general terms. Its link offers to open or to download them. */
@Component({
  selector: 'app-vehicle-terms',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, OptionsSheetComponent, TranslatePipe],
  template: `
    <app-accept-terms
      data-test="terms-box"
      [model]="model()"
      [text]="text() | translate"
      [linkText]="linkText() | translate"
      [linkAction]="openSheet"
    />
    <app-options-sheet heading="common.terms.link" testPrefix="terms-" [options]="ways" (chosen)="terms.openTerms()" />
  `,
})
export class TermsBoxComponent {
  private readonly sheet = viewChild.required(OptionsSheetComponent);
  protected readonly terms = inject(TermsFacade);

  readonly model = input.required<QuiCheckboxFieldModel>();
  /** Text keys. */
  readonly text = input('common.terms.accept_terms_and_conditions');
  readonly linkText = input('common.terms.learn_more');

  /** Both lead to the same address, where the phone's browser can save the file. */
  protected readonly ways = [
    { id: 'open', icon: 'external-link', text: 'common.terms.buttons.open' },
    { id: 'download', icon: 'download-alt', text: 'common.terms.buttons.download' },
  ];
  protected readonly openSheet = () => this.sheet().open();
}
