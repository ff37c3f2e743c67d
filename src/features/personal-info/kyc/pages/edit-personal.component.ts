/*
 * Edits residency, marital status and education, and shows further details that stay fixed. The
 * form starts from the choices carried over from a visit to the email page, or else from the
 * record. Choosing the email row sends the current values along with the event, so the flow can
 * hand them back later. On Confirm the codes are stored together with their descriptions.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { forkJoin, tap } from 'rxjs';

import { QuiFormModel, type QuiFormValues } from '#kit/forms/models/form.model';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { describeCode, offerCodes } from '#shared/reference/code-field';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { privatePersonalInfoEkyc } from '../../personal-info.flow-names';
import { type KycChanges } from '../kyc-record.types';
import { KycEditPage, kycField } from './edit-page';
import { fixedRows } from './review-rows';

class PersonalInfoEKYCFormModel extends QuiFormModel {
  readonly residency = kycField('private.personalInfoEKYC.personal_information.labels.residency_type');
  readonly maritalStatus = kycField('private.personalInfoEKYC.personal_information.labels.maritial_status');
  readonly academicQualifications = kycField(
    'private.personalInfoEKYC.personal_information.labels.academic_qualifications',
  );

  constructor() {
    super();
    this.init();
  }
}

/** Home, family and education. */
@Component({
  selector: 'app-personal-info-edit-personal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, MenuListComponent, PageComponent, QuiDropdownFieldModule],
  template: `
    <app-page
      canCancel
      heading="private.personalInfoEKYC.personal_information.title"
      lead="private.personalInfoEKYC.personal_information.description"
      nextText="common.buttons.save"
      [load]="lists"
      (next)="confirm()"
    >
      <qui-dropdown-field data-test="residency" [model]="form.residency" />
      <qui-dropdown-field data-test="marital-status" [model]="form.maritalStatus" />
      <app-menu-list
        testPrefix="kyc-edit-"
        [options]="[emailRow()]"
        (chosen)="activeFlow.sendEvent({ name: $event, data: { unsaved: form.getValues() } })"
      />
      <qui-dropdown-field [model]="form.academicQualifications" />
      <app-detail-rows [rows]="rows()" />
    </app-page>
  `,
})
export class PersonalInfoEditPersonalComponent extends KycEditPage {
  /**
   * Set only when the flow returns here from the email steps with the data it kept. The
   * initialiser can use activeFlow because the fields of the base class are set before those of
   * this class.
   */
  private readonly unsaved = this.activeFlow.getData<QuiFormValues<PersonalInfoEKYCFormModel>>('unsaved');
  private readonly wording = inject(Wording);

  protected readonly form = new PersonalInfoEKYCFormModel();
  /**
   * The record and the three lists do not depend on each other, so they load side by side, and the
   * form is filled when the last one has arrived.
   */
  protected readonly lists = pageLoad(() =>
    forkJoin({
      record: this.facade.getRecord(),
      residences: this.commonFacade.getResidencesPrivateApi(),
      statuses: this.commonFacade.getMaritalStatusPrivateApi(),
      qualifications: this.commonFacade.getAcademicQualifications(),
    }).pipe(
      tap(({ record, residences, statuses, qualifications }) => {
        const { personalInformation: person, educationAndWork: work } = record;
        // The carried values replace the record as a whole, not field by field. If the customer
        // left with residency "2" and no marital status, the marital status comes back empty even
        // though the record has one. The qualification needs its own line because the record uses
        // the singular name and the form the plural.
        const { residency, maritalStatus, academicQualifications } = this.unsaved ?? {
          ...person,
          academicQualifications: work?.academicQualification,
        };
        offerCodes(this.form.residency, residences, residency);
        offerCodes(this.form.maritalStatus, statuses, maritalStatus);
        offerCodes(this.form.academicQualifications, qualifications, academicQualifications);
      }),
    ),
  );
  /**
   * Runs before the load has finished too, so fixedRows has to accept a missing record; it runs
   * again when the lists or the held record change.
   */
  protected readonly rows = computed(() => fixedRows(this.lists.value()?.record, this.facade.isSaudi, this.wording));
  /**
   * The id is the name of the email step, which personalInfoProcess in the flow compares with the
   * event name. With another id the event would be treated as leaving the page, and the values
   * would not be kept.
   */
  protected readonly emailRow = computed((): MenuRow => ({
    id: privatePersonalInfoEkyc.steps.email,
    text: 'private.personalInfoEKYC.personal_information.labels.email',
    description: this.lists.value()?.record.personalInformation?.email,
    value: 'common.buttons.update',
  }));

  /**
   * Each code goes with its description because the review shows the stored description and does
   * not look the code up. A change to the code alone would leave the old text on the review.
   */
  protected changes(): KycChanges {
    const lists = this.lists.value();
    const { residency, maritalStatus, academicQualifications: academicQualification } = this.form.getValues();
    return {
      personalInformation: {
        residency,
        residencyDesc: describeCode(lists?.residences, residency),
        maritalStatus,
        maritalStatusDesc: describeCode(lists?.statuses, maritalStatus),
      },
      educationAndWork: {
        academicQualification,
        academicQualificationDesc: describeCode(lists?.qualifications, academicQualification),
      },
    };
  }
}
