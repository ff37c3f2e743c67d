/*
 * Shows the identity document and lets the customer ask for an update where the document permits
 * it. Its canUpdate governs the page, choosing the lead text and enabling the button, and the
 * loaded document itself is what gets posted. isExpired, which the main page's rows also use,
 * decides how the expiry date is worded.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { KycIdInformation } from '#api/records/personal-info/identity';
import { FlowEvents } from '#core/flows/flow-events';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { isExpired } from '../overview';
import { PersonalInfoFacade } from '../personal-info.facade';

/** The identity document on file, and the button that has the bank look up its new expiry date. */
@Component({
  selector: 'app-personal-info-manage-national-id',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent],
  template: `
    <app-page
      heading="private.personalInfoManage.national_id.title"
      nextText="common.buttons.update"
      [lead]="
        id.value() && !id.value()?.canUpdate
          ? 'private.personalInfoManage.national_id.up_to_date'
          : 'private.personalInfoManage.national_id.description'
      "
      [load]="id"
      [canGoOn]="!!id.value()?.canUpdate"
      (next)="update.run(id.value()!)"
    >
      <app-detail-rows [rows]="rows()" />
    </app-page>
  `,
})
export class PersonalInfoManageNationalIdComponent {
  private readonly facade = inject(PersonalInfoFacade);
  private readonly wording = inject(Wording);

  /**
   * While this is undefined the button stays off and the lead is the general description, because
   * the text for an up-to-date document needs a loaded one.
   */
  protected readonly id = pageLoad(() => this.facade.getKycidInformation$());
  /**
   * The template passes the value with a non-null assertion, which rests on canGoOn: it can be
   * true only if a document is there.
   */
  protected readonly update = pageAction((id: KycIdInformation) => this.facade.postKycidValidateNationalId(id), {
    next: FlowEvents.Confirm,
  });
  /**
   * The expiry row carries the plain date and, once expired, also a key that takes the same date
   * as parameter. A document ending on 10 May has no key on 9 May and has one from the start of 10
   * May.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const id = this.id.value();
    const date = this.wording.date(id?.expiryDate);
    return [
      { label: 'private.personalInfoManage.national_id.labels.id_number', value: id?.idNumber },
      { label: 'private.personalInfoManage.national_id.labels.id_type', value: id?.idTypeDescription },
      { label: 'private.personalInfoManage.national_id.labels.place_issue', value: id?.idIssuePlace },
      {
        label: 'private.personalInfoManage.national_id.labels.expiry_date',
        value: date,
        valueKey: isExpired(id) ? 'private.personalInfoManage.manage_view.expired_on' : null,
        params: { date },
      },
      {
        label: 'private.personalInfoManage.national_id.labels.expiry_date_hijri',
        value: this.wording.date(id?.expiryDateHijri),
      },
    ];
  });
}
