/*
 * Puts the settlement's wording on the shared terms box, so pages that use it read the same. The
 * tick lives in the model that the parent passes in.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';

/** The box for the terms of an early settlement. */
@Component({
  selector: 'app-settlement-terms',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, TranslatePipe],
  template: `
    <app-accept-terms
      data-test="terms-box"
      [model]="model()"
      [text]="'private.residentialFinance.earlySettlement.details.terms' | translate"
      [linkText]="'private.residentialFinance.earlySettlement.details.learnMore' | translate"
    />
  `,
})
export class SettlementTermsComponent {
  /**
   * The parent creates it and reads its value to decide whether the customer can go on.
   */
  readonly model = input.required<QuiCheckboxFieldModel>();
}
