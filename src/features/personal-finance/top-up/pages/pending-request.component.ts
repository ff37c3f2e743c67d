import { ChangeDetectionStrategy, Component } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';

import { ApplicationPage } from '../../application/pages/application-page';
import { PfPendingRequestDetailComponent } from '../../parts/pending-request.component';

/** The top-up that the bank is working on. */
@Component({
  selector: 'app-top-up-pending-request',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, PfPendingRequestDetailComponent],
  template: `
    <app-page
      heading="private.personalFinance.top_up.pending_request.title"
      lead="private.personalFinance.top_up.pending_request.subtitle"
    >
      @if (application.filed; as filed) {
        <app-pf-pending-request-detail [pendingRequest]="filed" />
      }
    </app-page>
  `,
})
export class TopUpPendingRequestComponent extends ApplicationPage {}
