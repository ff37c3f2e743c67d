/*
 * Shows the same rows as the activation page, but only to read: no `actionText` is passed, so the
 * consent page leaves out the terms box.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { ConsentPageComponent } from '../../consent-page.component';
import { absherDetails } from './absher-details';

/** What Absher has been told. */
@Component({
  selector: 'app-absher-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ConsentPageComponent],
  template: `
    <app-e-service-consent
      heading="private.e_service_absher.absher_title"
      lead="private.e_service_absher.absher_view_subtitle"
      [load]="details.load"
      [rows]="details.rows()"
    />
  `,
})
export class AbsherViewComponent {
  protected readonly details = absherDetails();
}
