import { ChangeDetectionStrategy, Component, effect, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';

import { TermsFacade } from './terms.facade';
import { TermsPurpose } from './terms-purpose';

/** The box to tick under a contract, with a link that opens the bank's terms and conditions for it. */
@Component({
  selector: 'app-accept-terms',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiCheckboxFieldModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-checkbox-field class="qui-checkbox--terms-conditions" [model]="model()">
      <ng-template #after>
        {{ text() || ('common.terms.accept_terms_and_conditions' | translate) }}
        <qui-text type="link" (click)="linkAction()()">{{
          linkText() || ('common.terms.learn_more' | translate)
        }}</qui-text>
      </ng-template>
    </qui-checkbox-field>
  `,
})
export class AcceptTermsComponent {
  private readonly termsFacade = inject(TermsFacade);

  /** With `TermsValidator` its form is valid only while the box is ticked. */
  readonly model = input.required<QuiCheckboxFieldModel>();
  readonly purpose = input(TermsPurpose.GENERIC);
  readonly text = input('');
  readonly linkText = input('');
  /** What the link does, for a page that offers more than to open them. */
  readonly linkAction = input(() => this.termsFacade.openTerms());

  constructor() {
    effect(() => this.termsFacade.loadTerms(this.purpose()));
  }
}
