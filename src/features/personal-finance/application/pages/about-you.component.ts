/*
 * Shows the form on salary, dependants and home and sends it off for pricing. The residency list
 * is loaded into the form's dropdown, and "next" runs the calculation, whose answer decides
 * between the priced and the refused event. With a certificate the customer enters a salary and
 * uploads files; otherwise the known salary appears as a plain row. New finances are also tracked,
 * on opening and on "next", under different tokens with and without a certificate.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { toChooseFrom } from '#core/http/response';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFileUploadFieldModule } from '#kit/forms/file-upload-field/file-upload-field.component';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { PfNumberIncrementalFieldComponent } from '#shared/forms/number-incremental-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { attributionTokens } from '../../personal-finance.options';
import { applicationFlows } from '../application-events';
import { pageCounter } from '../inject-application';
import { PfSalaryCertificateFormModel } from './about-you-form.model';
import { ApplicationPage } from './application-page';
import { ModalCancelPfComponent } from './modal-cancel.component';

/** Salary, dependants and home, on which the application is priced. */
@Component({
  selector: 'app-pf-salary-certificate',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    ModalCancelPfComponent,
    PageComponent,
    PfNumberIncrementalFieldComponent,
    QuiButtonModule,
    QuiDropdownFieldModule,
    QuiFileUploadFieldModule,
    QuiNumberFieldModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      [heading]="words.aboutYouTitle"
      [lead]="words.aboutYouLead"
      [barTitle]="counter"
      [nextText]="words.next"
      [load]="residencies"
      [form]="form"
      (next)="pricing.run()"
    >
      <app-modal-cancel-pf headerAction />
      @if (application.withSalary) {
        <qui-number-field thousandSeparator data-test="salary" [model]="form.salary" />
        <qui-file-upload-field data-test="upload-certificate" [model]="form.salaryCertificate" />
        <qui-file-upload-field data-test="upload-letter" [model]="form.commitmentLetter" />
        @if (form.commitmentLetter.value) {
          <qui-button
            class="qui-button--error"
            type="compact"
            leftIcon="trash"
            data-test="remove-letter"
            [text]="'private.personalFinance.actions.remove_letter' | translate"
            (execute)="form.commitmentLetter.clear()"
          />
        }
        <small>{{ words.uploadNote | translate }}</small>
      } @else {
        <app-detail-rows [rows]="[{ label: words.salary, value: application.knownSalary }]" />
      }
      <app-pf-number-incremental-field [model]="form.numberOfDependents" [max]="9" />
      <qui-dropdown-field data-test="residency" [model]="form.typeOfResidency" />
      @if (form.isRented) {
        <qui-number-field thousandSeparator data-test="rent" [model]="form.housingRent" />
      }
    </app-page>
  `,
  styleUrl: './hint.scss',
})
export class PfSalaryCertificateComponent extends ApplicationPage {
  /**
   * Calls inject inside, so it has to run here in a field initialiser and not in a later handler.
   */
  protected readonly counter = pageCounter('aboutYou');
  /**
   * Created before the page load below, which writes into its dropdown. The template shows the
   * rent field by the form's isRented, the same test that makes the rent required for a new
   * finance.
   */
  protected readonly form = new PfSalaryCertificateFormModel();
  /**
   * The list goes to the dropdown as a side effect of loading, while the page component receives
   * the load itself.
   */
  protected readonly residencies = pageLoad(() =>
    this.finances
      .loadChoices('residencyTypes')
      .pipe(tap((list) => this.form.typeOfResidency.setData(toChooseFrom(list)))),
  );

  /**
   * The calculation gets no arguments from here; the form's constructor has handed the
   * application's aboutYou to keepIn. A reply that is not eligible is still a successful one and
   * leads on to the refusal, not to an error.
   */
  protected readonly pricing = pageAction(
    () => {
      // Tracked before the request is made, so the step counts even if the pricing then fails.
      this.trackNewFinance('aboutYouNextWithSalary', 'aboutYouNextWithoutSalary');
      return this.facade.doPostLoansCalculateAboutYou();
    },
    { flow: applicationFlows, next: ({ eligible }) => ({ name: eligible ? this.events.priced : this.events.refused }) },
  );

  constructor() {
    super();
    this.trackNewFinance('aboutYouWithSalary', 'aboutYouWithoutSalary');
  }

  /**
   * Takes a pair of token names, the one with a certificate first; swapping them would mix up the
   * two counts. A top-up is left out, as the names belong to the NEW_PF tokens.
   */
  private trackNewFinance(...[withSalary, without]: (keyof typeof attributionTokens.NEW_PF)[]): void {
    if (!this.facade.isTopUp)
      this.attribution.track(attributionTokens.NEW_PF[this.application.withSalary ? withSalary : without]);
  }
}
