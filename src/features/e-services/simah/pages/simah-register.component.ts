/*
 * Shows the customer's data and, if there is no registration yet, lets the customer consent and
 * register. The load result drives the page: isRegistered picks the headings and decides between
 * the register button's text and the link to the terms, while data fills the rows. On confirm,
 * that same data goes to the facade, so what is sent comes from the record on display.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { SemahRegistration } from '#api/records/e-services/semah';
import { QuiTextModule } from '#kit/display/text/text.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { TermsFacade } from '#shared/reference/terms.facade';
import { TermsPurpose } from '#shared/reference/terms-purpose';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { mobileNumber } from '#shared/wording/mobile-number';
import { Wording } from '#shared/wording/wording';

import { ConsentPageComponent } from '../../consent-page.component';
import { E_SERVICE_SIMAH_FLOWS } from '../../e-services.flow-names';
import { EServiceSimahFacade } from '../e-service-simah.facade';

/** The customer's data for SIMAH, and the registration for those who have none yet. */
@Component({
  selector: 'app-e-service-simah-register',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ConsentPageComponent, QuiTextModule, TranslatePipe],
  template: `
    @let isRegistered = registration.value()?.isRegistered;
    <app-e-service-consent
      actionId="buttonRegister"
      termsText="private.eServiceSIMAH.i_accept_t_c"
      termsLink="common.terms.learn_more"
      [heading]="isRegistered ? 'private.eServiceSIMAH.registered_title' : 'private.eServiceSIMAH.title'"
      [lead]="isRegistered ? 'private.eServiceSIMAH.registered_subtitle' : 'private.eServiceSIMAH.subtitle'"
      [actionText]="isRegistered === false ? 'private.eServiceSIMAH.register' : undefined"
      [load]="registration"
      [rows]="rows()"
      (confirm)="createSimahRegistration.run(registration.value()!.data)"
    >
      @if (isRegistered) {
        <qui-text type="link" (click)="termsFacade.openTerms()">{{
          'private.eServiceSIMAH.learn_more' | translate
        }}</qui-text>
      }
    </app-e-service-consent>
  `,
})
export class EServiceSimahRegisterComponent {
  private readonly facade = inject(EServiceSimahFacade);
  private readonly wording = inject(Wording);
  protected readonly termsFacade = inject(TermsFacade);

  /**
   * Without a value, isRegistered is undefined rather than false. The template tests for false
   * exactly, so the action text is missing while the answer is unknown and for a registered
   * customer, and is given only to one known to be unregistered.
   */
  protected readonly registration = pageLoad(() => this.facade.loadSemahRegistration());
  /**
   * The template passes the loaded data with a non-null assertion, which relies on confirm coming
   * only after the load has a value.
   */
  protected readonly createSimahRegistration = pageAction(
    (data: SemahRegistration) => this.facade.createNewSemahRegistration(data),
    { flow: E_SERVICE_SIMAH_FLOWS, next: 'e-service-simah' },
  );

  /**
   * The seven rows are there even before the data is, with their values empty or undefined. For
   * the name, join turns a missing part into an empty string and trim removes the space left over:
   * no first name and the family name Saleh give "Saleh".
   */
  protected readonly rows = computed((): DetailRow[] => {
    const data = this.registration.value()?.data;
    return [
      { label: 'private.eServiceSIMAH.mobile_number', value: mobileNumber(data?.mobileNumber) },
      { label: 'private.eServiceSIMAH.name', value: [data?.firstName, data?.familyName].join(' ').trim() },
      { label: 'private.eServiceSIMAH.name_in_arabic', value: data?.arabicName },
      { label: 'private.eServiceSIMAH.address', value: data?.humanReadableAddress },
      { label: 'private.eServiceSIMAH.id_number', value: data?.personIdNumber },
      { label: 'private.eServiceSIMAH.id_expiry_date', value: this.wording.date(data?.idExpiryDate) },
      { label: 'private.eServiceSIMAH.date_of_birth', value: this.wording.date(data?.birthDate) },
    ];
  });

  constructor() {
    // Requested as soon as the page is created, ahead of a press on the link that calls openTerms.
    this.termsFacade.loadTerms(TermsPurpose.GENERIC);
  }
}
