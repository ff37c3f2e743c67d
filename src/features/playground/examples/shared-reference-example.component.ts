/*
 * Sets up a dropdown filled from a reference list and a checkbox for accepting terms. The dropdown
 * model gets its codes from a facade and turns each entry into a text to show and a value to keep.
 * The terms component is deferred, and until it scrolls into view a paragraph with the translated
 * text holds its place.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { TermsValidator } from '#shared/forms/app-validators';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { CommonFacade } from '#shared/reference/common.facade';
import type { KeyDescription } from '#shared/reference/reference-lists';

/** A list of codes as a choice, and the terms that the bank keeps for a purpose. */
@Component({
  selector: 'app-shared-reference-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, QuiDropdownFieldModule, TranslatePipe],
  template: `
    <qui-dropdown-field [model]="wealth" />
    <!-- Asks the bank, so not before it is seen. -->
    @defer (on viewport) {
      <app-accept-terms [model]="accepted" />
    } @placeholder {
      <p>{{ 'common.terms.accept_terms_and_conditions' | translate }}</p>
    }
  `,
})
export class SharedReferenceExampleComponent {
  private readonly translate = inject(TranslateService);

  /**
   * Created at once with the page, although the component that shows it comes later, so the
   * validator belongs to the model from the start.
   */
  protected readonly accepted = new QuiCheckboxFieldModel({ validators: [TermsValidator] });
  /**
   * The facade is injected right here, which works because field initialisers run in an injection
   * context.
   */
  protected readonly wealth = new QuiDropdownFieldModel<KeyDescription, string>({
    data: inject(CommonFacade).getSourceOfWealth(),
    emptyText: this.translate.stream('playground.shared.choose'),
    label: this.translate.stream('playground.shared.wealth'),
    // An entry without a description shows as an empty text instead of "undefined".
    textGetter: ({ description }) => description ?? '',
    // The field's value is the key, not the whole entry.
    valueGetter: ({ key }) => key ?? '',
  });
}
