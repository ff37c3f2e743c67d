/*
 * Shows the customer the reference of the registered complaint and, when there is one, an action
 * to copy it. The reference comes from the registration kept in the facade's draft, so the
 * registration has to be stored before this page is created. Leaving the page sends Confirm to the
 * active flow, which decides where to go.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { copier } from '#shared/rows/copier';

import { IncidentsAndComplaintsFacade } from '../../incidents-and-complaints.facade';

/** The bank has the complaint, under this reference. */
@Component({
  selector: 'app-add-incident-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.addIncident.success.title"
      [desc]="
        ('private.addIncident.success.ticket_submitted' | translate) +
        ' ' +
        ('private.addIncident.success.respond' | translate)
      "
      [rows]="rows"
      [actionText]="reference ? 'private.addIncident.success.copy' : undefined"
      (action)="copy(reference)"
      (done)="done()"
    />
  `,
})
export class AddIncidentSuccessViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly copy = copier('private.addIncident.success.numberCopied');
  /**
   * Read once, when the page is created. It must stand before rows, whose initializer already uses
   * it, as fields are set in the order they are written.
   */
  protected readonly reference = inject(IncidentsAndComplaintsFacade).draft.registration.value?.reference ?? '';
  protected readonly rows = [
    {
      id: 'reference',
      label: 'private.incidentsAndComplaints.detailHub.number',
      valueKey: 'private.addIncident.success.reference',
      params: { reference: this.reference },
    },
  ];

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
