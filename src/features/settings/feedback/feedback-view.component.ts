/*
 * Collects a score and a reason, and sends both through the facade. The form model holds the
 * values, isRated tells whether the slider's position counts as an answer, and mood derives the
 * icon and text from the two. What follows a successful send depends on the place: a page names
 * the flow's next step, a sheet tells its parent through feedbackSent.
 */
import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, computed, inject, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiSliderFieldModel } from '#kit/forms/models/slider-field.model';
import { QuiTextareaFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiSliderModule } from '#kit/forms/slider/slider.component';
import { QuiTextareaFieldModule } from '#kit/forms/textarea-field/textarea-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { privateFeedback } from '../settings.flow-names';
import { FeedbackFacade } from './feedback.facade';

/** By score. */
const moods = [
  { icon: 'smiley-sad', text: 'private.feedback.ratingLabels.label_0' },
  { icon: 'smiley-sad', text: 'private.feedback.ratingLabels.label_1' },
  { icon: 'smiley-sad', text: 'private.feedback.ratingLabels.label_2' },
  { icon: 'smiley-sad', text: 'private.feedback.ratingLabels.label_3' },
  { icon: 'smiley-sad', text: 'private.feedback.ratingLabels.label_4' },
  { icon: 'smiley-meh', text: 'private.feedback.ratingLabels.label_5' },
  { icon: 'smiley-meh', text: 'private.feedback.ratingLabels.label_6' },
  { icon: 'smiley', text: 'private.feedback.ratingLabels.label_7' },
  { icon: 'smiley', text: 'private.feedback.ratingLabels.label_8' },
  { icon: 'smiley', text: 'private.feedback.ratingLabels.label_9' },
  { icon: 'smiley', text: 'private.feedback.ratingLabels.label_10' },
];

class FeedbackFormModel extends QuiFormModel {
  /**
   * The score is used as an index into moods, so the range and that list must change together: 0
   * to 10 needs eleven entries.
   */
  readonly ratingScoreSlider = new QuiSliderFieldModel({ min: 0, max: 10, defaultValue: 5 });
  readonly reasonOfScore = new QuiTextareaFieldModel({
    label: translated('private.feedback.form.reasonOfScore'),
    validators: [QuiValidators.required, QuiValidators.maxLength(2000)],
  });

  /**
   * Fields of a subclass are set after super() returns. Here init() therefore runs when both field
   * models exist, which the base constructor could not count on.
   */
  constructor() {
    super();
    this.init();
  }
}

/** A score from 0 to 10 and the reason for it: a page, or the content of a sheet. */
@Component({
  selector: 'app-feedback-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    NgTemplateOutlet,
    PageComponent,
    QuiButtonModule,
    QuiIconsModule,
    QuiSliderModule,
    QuiTextareaFieldModule,
    TranslatePipe,
  ],
  templateUrl: './feedback-view.component.html',
  styleUrl: './feedback-view.component.scss',
})
export class FeedbackViewComponent {
  private readonly facade = inject(FeedbackFacade);

  readonly isHubComponent = input(false);
  /** In a sheet: the bank has the feedback. */
  readonly feedbackSent = output();

  protected readonly form = new FeedbackFormModel();
  /** Where the slider rests is no score until the customer has touched it. */
  protected readonly isRated = signal(false);
  /**
   * Undefined until the customer has rated, although the slider already stands at 5. Once rated, a
   * 5 gives the smiley-meh entry and a 7 the smiley one.
   */
  protected readonly mood = computed(() => (this.isRated() ? moods[this.form.ratingScoreSlider.value] : undefined));
  protected readonly send = pageAction(
    () => this.facade.sendFeedback(this.form.ratingScoreSlider.value, this.form.reasonOfScore.value),
    {
      flow: privateFeedback,
      // The name returned for a page is the one that mainProcess in the feedback flow goes forward
      // on. In a sheet emit() returns nothing, so no step is named.
      next: () => (this.isHubComponent() ? this.feedbackSent.emit() : { name: privateFeedback.steps.submitted }),
    },
  );
}
