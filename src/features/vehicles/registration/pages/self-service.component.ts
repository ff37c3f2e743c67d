/*
 * Offers the form for collecting a new card as a single download. Choosing the entry calls share
 * on the file, which gets its content through the facade for the selected lease. The done link
 * sends success, which ends the flow without a payment.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';

import { DoneLinkComponent } from '../../parts/done-link.component';
import { CarRegistrationFacade } from '../car-registration.facade';

/** The form with which customers get the new card themselves. */
@Component({
  selector: 'app-car-registration-self-service-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DoneLinkComponent, MenuListComponent, PageComponent],
  template: `
    <app-page heading="private.carRegistration.self_service.title" lead="private.carRegistration.self_service.subtitle">
      <app-done-link headerAction event="success" />
      <app-menu-list testPrefix="download-" [options]="downloads" (chosen)="form.share()" />
    </app-page>
  `,
})
export class CarRegistrationSelfServiceViewComponent {
  private readonly facade = inject(CarRegistrationFacade);

  /**
   * With one entry the template need not ask which was chosen; a second would need that check.
   */
  protected readonly downloads = [
    { id: 'form', icon: 'download-alt', text: 'private.carRegistration.self_service.download_field' },
  ];
  /**
   * The request is wrapped in a function, so creating this field does not call the facade by
   * itself.
   */
  protected readonly form = sharedFile(() => this.facade.getCarRegistrationForm(), 'registration_form.pdf', {
    folder: DOCUMENT_FOLDER,
  });
}
