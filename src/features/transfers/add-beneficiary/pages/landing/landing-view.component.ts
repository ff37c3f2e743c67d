/*
 * Asks how the recipient is known and sends the flow on to the step that belongs to that kind. The
 * credential comes from typing, from a contact or from a scanned QR code; the first two end in the
 * landing form, and the last skips the form and goes to the waiting page. For a mobile number the
 * page also asks whether the customer's own number is registered, and if it is not, offers the
 * registration in place of the field and the next button. The form keeps its values in the
 * facade's credential, where later pages read them.
 */
import { ChangeDetectionStrategy, Component, computed, effect, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { EServiceP2PFacade } from '#features/e-services/p2p/e-service-p2p.facade';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { environment } from '#shared/environment/environment';
import { QA_ENVIROMENT, SIT_ENVIRONMENT } from '#shared/environment/environment.types';
import { MobileFieldComponent } from '#shared/forms/mobile-field.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { TransfersFacade } from '../../../transfers.facade';
import { AddTransfersBeneficiaryFacade } from '../../add-beneficiary.facade';
import { privateAddBeneficiary } from '../../add-beneficiary.flow-names';
import { credentialKindOf, credentialKinds } from '../../credentials';
import { RegisterNumberComponent } from '../register-number.component';
import { ContactListHubComponent } from './contact-list-hub.component';
import { AddBeneficiaryLandingFormModel } from './landing-form.model';
import { QrScanComponent } from './qr-scan.component';

/** What the customer knows of the recipient. */
@Component({
  selector: 'app-landing-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ContactListHubComponent,
    MobileFieldComponent,
    PageComponent,
    QrScanComponent,
    QuiDropdownFieldModule,
    QuiTextFieldModule,
    RegisterNumberComponent,
  ],
  template: `
    <app-page
      heading="private.addTransfersBeneficiary.landing.paySomeoneNew"
      [nextText]="needsOwnNumber() ? undefined : 'common.buttons.next'"
      [form]="landingForm"
      (next)="next()"
    >
      @if (isAllowedByEnv) {
        <app-contact-list-hub headerAction (contactSelected)="landingForm.setMobileCredential($event.phone)" />
      }
      <app-qr-scan headerAction (scanned)="lookUp($event)" />
      <qui-dropdown-field data-test="credential-type" [model]="landingForm.credentialType" />
      @if (needsOwnNumber()) {
        <app-register-number />
      } @else if (isMobile()) {
        <app-mobile-field isFull data-test="credential" [model]="landingForm.textField" />
      } @else {
        <qui-text-field
          class="qui-form-field--ltr"
          data-test="credential"
          [autocapitalize]="landingForm.credentialType.value === 'iban' ? 'characters' : 'off'"
          [inputMode]="landingForm.credentialType.value === 'email' ? 'email' : undefined"
          [model]="landingForm.textField"
        />
      }
      @if (!landingForm.accountNickname.disabled) {
        <qui-text-field data-test="nickname" [model]="landingForm.accountNickname" />
      }
    </app-page>
  `,
})
export class LandingViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(AddTransfersBeneficiaryFacade);
  private readonly p2pFacade = inject(EServiceP2PFacade);

  /**
   * Shows the contacts icon in two named environments only; elsewhere the number has to be typed.
   */
  protected readonly isAllowedByEnv = [SIT_ENVIRONMENT, QA_ENVIROMENT].includes(environment.name);
  /**
   * Needs the facade field above to be set already, since field initialisers run in order. The
   * amount is read once, when the page is created, and counts as 0 if there is none, so no kind is
   * then refused for its amount.
   */
  protected readonly landingForm = new AddBeneficiaryLandingFormModel(
    inject(MenuOptionsFacade).getAvailableFeatures(credentialKinds),
    inject(TransfersFacade).draft.paymentAmount()?.value ?? 0,
    this.facade.credential,
  );

  /**
   * Read by the template, by needsOwnNumber and by the effect below, so all three follow the
   * chosen kind together.
   */
  protected readonly isMobile = computed(() => this.landingForm.credentialType.value === 'mobile');
  /**
   * Lazy, because the status matters for mobile numbers only. Until it has arrived, value() is
   * undefined, which needsOwnNumber does not take for an inactive number, so the field stays
   * usable.
   */
  private readonly ownNumber = pageLoad(() => this.p2pFacade.loadP2pStatus(), { isLazy: true });
  /** Said before anything is filled in. Where the bank can't tell yet, the review asks again. */
  protected readonly needsOwnNumber = computed(() => this.isMobile() && this.ownNumber.value()?.active === false);

  constructor() {
    // Asks for the status when the kind becomes mobile, including when the page opens with that
    // kind, and asks again if the customer leaves the kind and returns to it.
    effect(() => this.isMobile() && this.ownNumber.retry());
  }

  protected next(): void {
    // The event is the step stored with the kind: iban gives payWithIban, while mobile and email
    // both give recipientsBank. If the id matches no kind, nothing is sent.
    const kind = credentialKindOf(this.landingForm.credentialType.value);
    if (kind) this.activeFlow.sendEvent({ name: kind.step });
  }

  protected lookUp(qrCode: string): void {
    // The lookup starts before the event, so it is already under way when the waiting page opens.
    this.facade.lookUpQrCode(qrCode);
    this.activeFlow.sendEvent({ name: privateAddBeneficiary.steps.scanningQrCode });
  }
}
