/*
 * Runs a short two-sheet dialogue in which the template holds most of the control flow. A caller
 * starts it with giveFeedback, which opens the rating sheet. Done there closes that sheet and, if
 * the rate is below five, opens the second one with the text field. The answers stay in the
 * component's rate signal and feedbackText model.
 */
import { ChangeDetectionStrategy, Component, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { RatingComponent } from '#shared/pickers/rating.component';

/** Asks how a call was, and why if it got fewer than five stars. The bank has no place for the answers yet. */
@Component({
  selector: 'app-call-feedback',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiTextFieldModule, RatingComponent, TranslatePipe],
  template: `
    <app-generic-hub-container
      #rating
      heading="private.relationshipManager.feedback.callFinished"
      headerContentRight="common.buttons.done"
      [isValid]="rate() > 0"
      (next)="rating.closeHub(); rate() < 5 && reason.openHub()"
    >
      <p>{{ 'private.relationshipManager.feedback.subTitle' | translate }}</p>
      <app-rating [(rate)]="rate" />
    </app-generic-hub-container>
    <app-generic-hub-container
      #reason
      heading="components.feedbackFormHub.title"
      headerContentRight="common.buttons.done"
      [isValid]="true"
      (next)="reason.closeHub()"
    >
      <qui-text-field [model]="feedbackText" />
    </app-generic-hub-container>
  `,
})
export class CallFeedbackComponent {
  /**
   * Looked up by its template name, because the template holds two containers of this type and a
   * query by type would give the first match.
   */
  private readonly ratingHub = viewChild.required<GenericHubContainerComponent>('rating');

  /**
   * Zero means no star chosen yet, and isValid stays false for it. With 4 the reason sheet
   * follows, with 5 the dialogue ends.
   */
  protected readonly rate = signal(0);
  protected readonly feedbackText = new QuiTextFieldModel({
    label: inject(TranslateService).instant('components.feedbackFormHub.label') as string,
    validators: [QuiValidators.maxLength(200)],
  });

  giveFeedback(): void {
    this.ratingHub().openHub();
  }
}
