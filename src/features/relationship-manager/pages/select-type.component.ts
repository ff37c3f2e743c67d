/*
 * Lets the customer choose between two kinds of contact and takes a different path for each. The
 * choice lives in the facade's draft, so it outlasts this page. A call back is requested right
 * here and leads to the success step, while a video call first goes on to the scheduling step.
 * Next is held back until something is chosen.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';

import { RelationshipManagerFacade } from '../relationship-manager.facade';
import { privateRelationshipManager } from '../relationship-manager.flow-names';

const { steps } = privateRelationshipManager;

/** A call back, or a video call at a time of the customer's choice. */
@Component({
  selector: 'app-relationship-select-type',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, ChoicePanelComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      nextId="call-next"
      [lead]="'private.relationshipManager.selectType.subTitle' | translate: { name }"
      [heading]="
        (name
          ? 'private.relationshipManager.selectType.title'
          : 'private.relationshipManager.selectType.titleWithoutName'
        ) | translate: { name }
      "
      [nextText]="chosen() === 'CALLBACK' ? 'private.relationshipManager.selectType.request' : 'common.buttons.next'"
      [canGoOn]="!!chosen()"
      (next)="next()"
    >
      @for (type of types; track type.value) {
        <app-choice-panel
          group="type"
          [attr.data-test]="'rm-' + type.value"
          [heading]="type.title"
          [isChosen]="type.value === chosen()"
          (chosen)="chosen.set(type.value)"
          >{{ type.content | translate }}</app-choice-panel
        >
      }
    </app-page>
  `,
})
export class RelationshipSelectTypeComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(RelationshipManagerFacade);

  /**
   * Read once, when the page is created. It depends on getUsersRmDetail having stored the manager
   * before; otherwise the name is empty and the heading falls back to the title without a name.
   */
  protected readonly name = this.facade.usersRmDetail?.rmName ?? '';
  /**
   * This is the draft's own signal, not a copy. Setting it on a tap updates the draft at once, and
   * coming back to the page shows the earlier choice until the draft is replaced.
   */
  protected readonly chosen = this.facade.draft.communicationType;
  /**
   * The values have to match CommunicationType. The const assertion keeps them as literals,
   * without which they would widen to string and chosen.set would not compile.
   */
  protected readonly types = [
    {
      value: 'CALLBACK',

      title: 'private.relationshipManager.selectType.communicationTypes.callback.title',
      content: 'private.relationshipManager.selectType.communicationTypes.callback.content',
    },
    {
      value: 'VIDEO_CALL',

      title: 'private.relationshipManager.selectType.communicationTypes.videoCall.title',
      content: 'private.relationshipManager.selectType.communicationTypes.videoCall.content',
    },
  ] as const;

  /**
   * The name 'success' is one of the events that selectTypeProcess in the flow accepts, so a
   * renamed step has to be changed here too.
   */
  private readonly callBack = pageAction(() => this.facade.requestCall(), { next: 'success' });

  protected next(): void {
    // Whatever isn't CALLBACK takes the video path, an undefined choice included. The canGoOn
    // binding in the template is what keeps that case away.
    if (this.chosen() === 'CALLBACK') this.callBack.run();
    else this.activeFlow.sendEvent({ name: steps.scheduleVideoCall });
  }
}
