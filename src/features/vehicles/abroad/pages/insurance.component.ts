/*
 * Keeps the customer on the page until the draft holds a certificate, then chooses the next step.
 * The file is bound both ways to the draft's own signal, so the page keeps no copy, and a file
 * chosen earlier still counts when the customer comes back.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { PageComponent } from '#shared/page/page.component';

import { DocumentInputComponent } from '../../parts/document-input.component';
import { privateAutoLeaseDriveAbroad } from '../../vehicles.flow-names';
import { AutoLeaseDriveAbroadFacade } from '../drive-abroad.facade';

/** Takes the certificate that the car is insured in that country. */
@Component({
  selector: 'app-auto-lease-drive-abroad-insurance-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DocumentInputComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.autoLeaseDriveAbroad.insurance.title"
      lead="private.autoLeaseDriveAbroad.insurance.subtitle"
      nextText="common.buttons.next"
      [canGoOn]="!!draft.insuranceCertificate()"
      (next)="onNext()"
    >
      <app-vehicle-document
        internalId="insurance"
        label="private.autoLeaseDriveAbroad.insurance.inputs.insurance_certificate"
        [(file)]="draft.insuranceCertificate"
      />
      <small>{{ 'private.autoLeaseDriveAbroad.common.inputs.label_file_upload_bottom' | translate }}</small>
    </app-page>
  `,
  styleUrl: '../../parts/hint.scss',
})
export class AutoLeaseDriveAbroadInsuranceViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly draft = inject(AutoLeaseDriveAbroadFacade).draft;

  /**
   * The draft's isSaudi decides the way on. If it is true the general Next event is sent;
   * otherwise the event carries the name of the salary step, where the sponsor is asked for. The
   * flow therefore has to know both events at this step.
   */
  protected onNext(): void {
    this.activeFlow.sendEvent({
      name: this.draft.isSaudi ? FlowEvents.Next : privateAutoLeaseDriveAbroad.steps.salary,
    });
  }
}
