import { ChangeDetectionStrategy, Component, effect, inject, input, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';

import { OptionsSheetComponent } from '../menu/options-sheet.component';
import { TermsFacade } from './terms.facade';
import { TermsPurpose } from './terms-purpose';
import type { TermsSheet } from './terms-sheet';

/** The box to tick under a contract, with a link that opens the bank's terms and conditions for it. */
@Component({
  selector: 'app-accept-terms',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [OptionsSheetComponent, QuiCheckboxFieldModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-checkbox-field class="qui-checkbox--terms-conditions" [model]="model()">
      <ng-template #after>
        {{ text() || ('common.terms.accept_terms_and_conditions' | translate) }}
        <qui-text type="link" (click)="followLink()">{{
          linkText() || ('common.terms.learn_more' | translate)
        }}</qui-text>
      </ng-template>
    </qui-checkbox-field>
    @if (sheet(); as sheet) {
      <app-options-sheet
        testPrefix="terms-"
        [heading]="sheet.heading"
        [options]="sheet.ways"
        (chosen)="termsFacade.openTerms()"
      />
    }
  `,
  styles: 'qui-text { display: inline-block; }', // the link wraps as a whole
})
export class AcceptTermsComponent {
  protected readonly termsFacade = inject(TermsFacade);
  private readonly optionsSheet = viewChild(OptionsSheetComponent);

  /** With `TermsValidator` its form is valid only while the box is ticked. */
  readonly model = input.required<QuiCheckboxFieldModel>();
  readonly purpose = input(TermsPurpose.GENERIC);
  readonly text = input('');
  readonly linkText = input('');
  /** With it, the link shows this sheet first. */
  readonly sheet = input<TermsSheet>();

  constructor() {
    effect(() => this.termsFacade.loadTerms(this.purpose()));
  }

  protected followLink(): void {
    if (this.sheet()) this.optionsSheet()?.open();
    else this.termsFacade.openTerms();
  }
}
