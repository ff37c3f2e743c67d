/*
 * Confirms a requested call, with wording that depends on the kind of call in the facade's draft.
 * A video call also shows its date and platform as rows. The values are taken once when the page
 * is created, so later changes to the draft do not show.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { Wording } from '#shared/wording/wording';

import { RelationshipManagerFacade } from '../relationship-manager.facade';

/** The bank has the request for a call. */
@Component({
  selector: 'app-call-requested',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      title="private.relationshipManager.success.title"
      [desc]="
        isVideoCall ? 'private.relationshipManager.success.videoCall' : 'private.relationshipManager.success.callback'
      "
      [params]="{ name }"
      [rows]="isVideoCall ? rows : []"
      (done)="done()"
    />
  `,
})
export class CallRequestedComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(RelationshipManagerFacade);

  /**
   * An empty name falls back too, to a translated general term, so the sentence that takes it as a
   * parameter has no gap. The term keeps the language in use at creation.
   */
  protected readonly name: string =
    this.facade.usersRmDetail?.rmName || inject(TranslateService).instant('private.relationshipManager.landing.rm');
  /**
   * 'VIDEO_CALL' selects the video text and both rows; another value gives the callback text and
   * an empty list.
   */
  protected readonly isVideoCall = this.facade.draft.communicationType() === 'VIDEO_CALL';
  /**
   * Built for a callback as well, where the template leaves them out, so a missing date must not
   * throw here.
   */
  protected readonly rows = [
    {
      label: 'private.relationshipManager.scheduleVideo.date',
      value: inject(Wording).dateTime(this.facade.draft.schedule.date?.getDate()),
    },
    { label: 'private.relationshipManager.videoCallHub.platform', value: this.facade.draft.details.platform },
  ];

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
