/*
 * Shows one complaint in a sheet and takes the customer's verdict on the bank's answer. The list
 * page calls open with a complaint, and from then on the rows, the document and the evaluation
 * read the same selected complaint. The stage says which part of the conversation is on view. A
 * rating below the best leads to a question for the reason, the best one is sent straight away,
 * and both end in thanks once the evaluation has gone through.
 */
import { ChangeDetectionStrategy, Component, computed, DestroyRef, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ComplaintDetail } from '#api/records/incidents/complaints';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextareaFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextareaFieldModule } from '#kit/forms/textarea-field/textarea-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GetInTouchComponent } from '#shared/contact/get-in-touch.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { sharedFile } from '#shared/files/shared-file';
import { pageAction } from '#shared/page/page-action';
import { RatingComponent } from '#shared/pickers/rating.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { nameOfComplaint } from '../../complaint-name';
import { IncidentsAndComplaintsFacade } from '../../incidents-and-complaints.facade';

/** `unsolved` and later: what follows the question whether the bank's answer has helped. */
type Stage = 'details' | 'unsolved' | 'callPromised' | 'rating' | 'badExperience' | 'thanks';

/**
 * The one rating that is sent without asking for a reason.
 */
const BEST_RATING = 5;

/** One complaint with the bank's answer, and what the customer makes of that answer. */
@Component({
  selector: 'app-incident-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    GenericHubContainerComponent,
    GetInTouchComponent,
    MissingContentComponent,
    QuiButtonModule,
    QuiIconsModule,
    QuiTextareaFieldModule,
    RatingComponent,
    TranslatePipe,
  ],
  templateUrl: './incident-sheet.component.html',
  styleUrl: './incident-sheet.component.scss',
})
export class IncidentSheetComponent {
  private readonly facade = inject(IncidentsAndComplaintsFacade);
  private readonly wording = inject(Wording);

  private readonly hub = viewChild.required(GenericHubContainerComponent);

  protected readonly nameOfComplaint = nameOfComplaint;
  /**
   * Starts as an empty complaint, so the rows can be computed before a first one has been opened.
   */
  protected readonly selectedIncident = signal(new ComplaintDetail());
  protected readonly stage = signal<Stage>('details');
  protected readonly selectedStars = signal(0);
  /**
   * Both rules belong to the reason for a poor rating: it may not be empty and may have at most
   * 2000 characters. The best rating is sent without looking at them.
   */
  protected readonly feedbackText = new QuiTextareaFieldModel({
    label: translated('private.incidentsAndComplaints.bad_experience.label'),
    validators: [QuiValidators.required, QuiValidators.maxLength(2000)],
  });

  /**
   * Computed from the signal, so the rows follow when the sheet is opened for another complaint.
   */
  protected readonly rows = computed((): DetailRow[] => [
    { label: 'private.incidentsAndComplaints.detailHub.number', value: this.selectedIncident().complaintNumber },
    { label: 'private.incidentsAndComplaints.detailHub.status', value: this.selectedIncident().statusDesc },
    {
      label: 'private.incidentsAndComplaints.detailHub.opened',
      value: this.wording.date(this.selectedIncident().openingDate),
    },
    {
      label: 'private.incidentsAndComplaints.detailHub.closed',
      value: this.wording.date(this.selectedIncident().closedDate),
    },
  ]);

  /**
   * Takes a function and not the complaint itself, because the selected complaint changes during
   * the life of the sheet.
   */
  protected readonly pdf = sharedFile(() => this.facade.getIncidentPdf(this.selectedIncident()), 'incident.pdf');
  /**
   * Complaint, stars and text are read when the action runs. An empty text is sent as undefined,
   * which is what happens with the best rating, where no reason is asked for.
   */
  protected readonly evaluation = pageAction(
    () => this.facade.evaluate(this.selectedIncident(), this.selectedStars(), this.feedbackText.value || undefined),
    { next: () => this.stage.set('thanks') },
  );

  constructor() {
    // The text field belongs to no form here, so the component disposes of it itself.
    inject(DestroyRef).onDestroy(() => this.feedbackText.dispose());
  }

  /**
   * The component stays the same from one complaint to the next. Stage, stars and text are
   * therefore set back before the sheet opens, or the new complaint would start with the verdict
   * on the previous one.
   */
  open(incident: ComplaintDetail): void {
    this.selectedIncident.set(incident);
    this.stage.set('details');
    this.selectedStars.set(0);
    this.feedbackText.resetField();
    this.hub().openHub();
  }

  /**
   * With 4 stars the stage becomes badExperience and nothing is sent yet; with 5 the evaluation
   * runs at once and the stage follows from its result.
   */
  protected submitRating(): void {
    if (this.selectedStars() < BEST_RATING) this.stage.set('badExperience');
    else this.evaluation.run();
  }
}
