/*
 * Shows the customer's details and activates Absher once they confirm. `absherDetails` loads the
 * details and makes the rows; the consent page shows them and emits `confirm`, upon which the
 * loaded details go to the facade.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { AbsherActivationDetails } from '#api/records/government/absher';
import { FlowEvents } from '#core/flows/flow-events';
import { pageAction } from '#shared/page/page-action';

import { ConsentPageComponent } from '../../consent-page.component';
import { AbsherFacade } from '../absher.facade';
import { absherDetails } from './absher-details';

/** What Absher will be told, and the terms. */
@Component({
  selector: 'app-absher-activation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ConsentPageComponent],
  template: `
    <app-e-service-consent
      heading="private.e_service_absher.absher_activation_title"
      lead="private.e_service_absher.absher_view_subtitle"
      termsText="private.activateAccount.taxResidencyView.acceptTandC"
      termsLink="private.e_service_absher.learn_more"
      actionText="private.e_service_absher.absher_activation_activate"
      [load]="details.load"
      [rows]="details.rows()"
      (confirm)="goNext.run(details.load.value()!)"
    />
  `,
})
export class AbsherActivationComponent {
  private readonly facade = inject(AbsherFacade);

  protected readonly details = absherDetails();
  /**
   * The template passes `value()!`, so this must not run before the details have loaded. The
   * record that was shown is the one that is sent, including an id filled in from the login.
   */
  protected readonly goNext = pageAction(
    (details: AbsherActivationDetails) => this.facade.doActivationTransaction(details),
    { next: FlowEvents.Next },
  );
}
