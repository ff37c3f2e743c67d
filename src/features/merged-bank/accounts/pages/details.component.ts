/*
 * Asks for education, work, disability and promotional messages, starting from what the
 * application already holds. Four requests run side by side, and only when they have finished is
 * the form tied to the draft and given its choices and earliest joining date. The employment
 * status then steers the rest: it decides which occupations are offered and whether an employer is
 * asked for. The occupations are fetched separately, since they depend on that answer.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { forkJoin, tap } from 'rxjs';

import { PersonalInfoFacade } from '#features/personal-info/personal-info.facade';
import { QuiDatepickerFieldModule } from '#kit/dates/date-field/datepicker-field.component';
import { QuiGregorianDate } from '#kit/dates/values/date';
import { QuiDateService } from '#kit/dates/values/date.service';
import { QuiDateFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { QuiRadioFieldModule } from '#kit/forms/radio-field/radio-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { askWhile } from '#shared/forms/ask-while';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { offerCodes } from '#shared/reference/code-field';

import { dayFrom } from '../../days';
import { hasEmployer, YES } from '../../questions/answers';
import { dependentList, inTitleCase, mergedBankChoice, textField, yesNoField } from '../../questions/fields';
import { DependentFieldComponent } from '../../questions/pages/dependent-field.component';
import { HighRiskModalComponent } from '../../questions/pages/high-risk-modal.component';
import { QuestionPage } from '../../questions/pages/question-page';
import { MERGED_BANK_TEXTS } from '../../questions/question-texts';
import { TundraActivateAccountFacade } from '../tundra-activate-account.facade';

/**
 * The field names match the draft in Application, which is what lets keepIn carry the answers
 * over.
 */
class TundraPersonalDetailsFormModel extends QuiFormModel {
  readonly academicQualification = mergedBankChoice('private.tundraActivateAccount.details.education_level');
  readonly employerStatus = mergedBankChoice('private.tundraActivateAccount.details.employment_status');
  readonly employerName = textField('private.tundraActivateAccount.details.employer_name');
  readonly occupationCode = mergedBankChoice('private.tundraActivateAccount.details.occupation');
  /**
   * The latest day is today, fixed when the form is created. The earliest is set once the
   * customer's birth date is known.
   */
  readonly dateOfJoining = new QuiDateFieldModel({
    label: translated('private.tundraActivateAccount.details.joining_date'),
    placeholder: translated('private.tundraActivateAccount.details.select_date'),
    maxDate: new QuiGregorianDate(),
    validators: [QuiValidators.required],
  });
  readonly disability = yesNoField('private.tundraActivateAccount.pep.disability_label');
  readonly typeOfDisability = textField('private.tundraActivateAccount.pep.type_of_disability_label');
  readonly promotionalMessages = yesNoField('private.tundraActivateAccount.pep.promotional_label');

  /**
   * The fields exist only after super(), so init comes here, before the conditions are attached to
   * them.
   */
  constructor() {
    super();
    this.init();
    // The template shows these two fields only while they are not disabled. An employment status
    // for which hasEmployer is false therefore hides both the employer's name and the joining
    // date.
    askWhile(() => hasEmployer(this.employerStatus.value), this.employerName, this.dateOfJoining);
    // Only YES asks for the type; NO and a question still open both hide it.
    askWhile(() => this.disability.value === YES, this.typeOfDisability);
  }
}

/** Education and work, as the merged bank had them. */
@Component({
  selector: 'app-tundra-activate-account-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DependentFieldComponent,
    HighRiskModalComponent,
    PageComponent,
    QuiDatepickerFieldModule,
    QuiDropdownFieldModule,
    QuiRadioFieldModule,
    QuiTextFieldModule,
  ],
  providers: [MERGED_BANK_TEXTS],
  template: `
    <app-page
      barTitle="private.tundraActivateAccount.common.activate_your_account"
      heading="private.tundraActivateAccount.details.personal_details"
      lead="private.tundraActivateAccount.details.information_from_tundra"
      nextText="common.buttons.next"
      [load]="lists"
      [form]="form"
      (next)="proceed.run()"
    >
      <qui-dropdown-field [model]="form.academicQualification" />
      <qui-dropdown-field [model]="form.employerStatus" />
      @if (form.employerStatus.value) {
        <app-dependent-field [model]="form.occupationCode" [list]="occupations" />
      }
      @if (!form.employerName.disabled) {
        <qui-text-field [model]="form.employerName" />
        <qui-datepicker-field [model]="form.dateOfJoining" />
      }
      <qui-radio-field data-test="disability" [model]="form.disability" />
      @if (!form.typeOfDisability.disabled) {
        <qui-text-field [model]="form.typeOfDisability" />
      }
      <qui-radio-field data-test="promotions" [model]="form.promotionalMessages" />
    </app-page>
    <app-high-risk-modal />
  `,
})
export class TundraActivateAccountDetailsViewComponent extends QuestionPage {
  private readonly dates = inject(QuiDateService);
  private readonly facade = inject(TundraActivateAccountFacade);
  private readonly personalInfoFacade = inject(PersonalInfoFacade);

  protected readonly form = new TundraPersonalDetailsFormModel();
  /**
   * forkJoin emits once, after the last request has completed, and one failure fails the whole
   * load. The result of loadTundraCustomerData is not taken from the list, but the form still has
   * to wait for it. The education levels are kept as 'qualification', the name under which
   * toRecordChanges looks up their text; the employment statuses are not, because only their code
   * is sent.
   */
  protected readonly lists = pageLoad(() =>
    forkJoin([
      this.commonFacade.getEducationLevels().pipe(this.answers.keepList('qualification')),
      this.commonFacade.getEmployment(),
      this.personalInfoFacade.getKycidInformation$(),
      this.facade.loadTundraCustomerData(),
    ]).pipe(
      tap(([levels, statuses, { birthDate }]) => {
        // Tied here and not at creation, so that the form meets the draft as it is after the
        // customer's data has been loaded.
        this.form.keepIn(this.facade.application.tundraActivateAccountForm);
        offerCodes(this.form.academicQualification, levels);
        offerCodes(this.form.employerStatus, statuses);
        // Nobody can have joined an employer before being born; together with maxDate this limits
        // the choice to the customer's lifetime up to today.
        this.form.dateOfJoining.minDate = dayFrom(birthDate, this.dates);
      }),
    ),
  );
  /**
   * keepList stands before inTitleCase, so the texts kept for the record are the bank's own
   * wording and title case only affects the choices on the page. The name 'occupation' has to
   * match the one in toRecordChanges.
   */
  protected readonly occupations = dependentList(this.form.employerStatus, this.form.occupationCode, (status) =>
    this.commonFacade.getOccupations(status).pipe(this.answers.keepList('occupation'), inTitleCase),
  );
}
