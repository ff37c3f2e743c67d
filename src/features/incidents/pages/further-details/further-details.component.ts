/*
 * Asks the questions that belong to the chosen subject and sends the complaint. The subject and
 * the fields come from the facade's draft, which must be filled before this page is created,
 * because the form is built from it at once. Options for the choice fields are then loaded and
 * handed to the form, while branches are picked in a sheet of their own. The answers are read from
 * the form when the complaint is registered.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { forkJoin, map, tap } from 'rxjs';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiDatepickerFieldModule } from '#kit/dates/date-field/datepicker-field.component';
import { QuiDateTimePickerModule } from '#kit/dates/time/date-time-picker-field.component';
import { QuiAutocompleteSelectFieldModule } from '#kit/forms/select/autocomplete-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import type { BranchLocation } from '#shared/branches/branch-location';
import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { BranchTexts } from '#shared/branches/branch-texts';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { type FieldOption, IncidentsAndComplaintsFacade } from '../../incidents-and-complaints.facade';
import { CardListHubComponent } from './card-list-hub.component';
import { AddIncidentFurtherDetailsFormModel, type ChoiceModel, type DetailControl } from './further-details-form.model';

/** What else the bank needs to know about the chosen subject, and the button that sends the complaint. */
@Component({
  selector: 'app-add-incident-further-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CardListHubComponent,
    DetailRowsComponent,
    PageComponent,
    QuiAutocompleteSelectFieldModule,
    QuiIconsModule,
    QuiDatepickerFieldModule,
    QuiDateTimePickerModule,
    QuiDropdownFieldModule,
    QuiTextFieldModule,
    SelectBranchComponent,
  ],
  templateUrl: './further-details.component.html',
})
export class AddIncidentFurtherDetailsViewComponent {
  private readonly facade = inject(IncidentsAndComplaintsFacade);
  private readonly branchTexts = inject(BranchTexts);
  /**
   * Read once: the subject is chosen on the page before and does not change here.
   */
  private readonly subject = this.facade.draft.subject;

  private readonly branchPicker = viewChild.required(SelectBranchComponent);
  /**
   * One branch sheet serves all branch fields, so the field that opened it is remembered until a
   * branch comes back.
   */
  private tappedBranchField?: ChoiceModel;

  protected readonly branches = BranchLocationsData;
  /**
   * Has to stand before the rows and the offers, which read its controls. As a field initializer
   * it runs in the injection context that the form model needs.
   */
  protected readonly form = new AddIncidentFurtherDetailsFormModel(this.facade.draft.fields);
  /**
   * The first row names the subject by its most exact level: the service, else the sub-area, else
   * the area. Below it come the read-only fields, with the bank's display text where there is one.
   */
  protected readonly rows: DetailRow[] = [
    {
      label: 'private.addIncident.new.subject',
      value: (this.subject?.service ?? this.subject?.subArea ?? this.subject?.area)?.description,
    },
    ...this.form.controls
      .filter(({ kind }) => kind === 'fixed')
      .map(({ label, field }) => ({ label, value: field.fixedValueToShow ?? field.fixedValue })),
  ];
  /**
   * One request for each choice field, run side by side. The form gets the options of a field as
   * soon as they arrive, in whatever order, and the map by control follows when the last request
   * has completed. A parent may still be without options when its child gets them; the child
   * filters again when the parent's value changes.
   */
  protected readonly offers = pageLoad(() =>
    forkJoin(
      this.form.controls.flatMap((control) =>
        control.kind === 'choice'
          ? this.facade.getOptionsOf(control.field).pipe(
              tap((options) => this.form.offer(control, control.model, options)),
              map((options) => [control, options] as const),
            )
          : [],
      ),
    ).pipe(map((offers) => new Map<DetailControl, FieldOption[]>(offers))),
  );
  /**
   * The answers are collected inside the function, so they are those of the moment of sending.
   */
  protected readonly register = pageAction(() => this.facade.registerComplaint(this.form.getAnswers()), {
    next: FlowEvents.Next,
  });

  /**
   * The model is stored before the sheet opens, so that the choice finds its field.
   */
  protected openBranches(model: ChoiceModel): void {
    this.tappedBranchField = model;
    this.branchPicker().openHub();
  }

  /**
   * Without a field that asked for it, a branch is ignored.
   */
  protected selectBranch(branch: BranchLocation): void {
    const model = this.tappedBranchField;
    if (!model) return;
    // The picked branch becomes the field's sole option, set before the value so that the value
    // has a text to show. The answer sent to the bank is the branch id.
    model.setData([{ value: branch.branchID, text: this.branchTexts.nameOf(branch) }]);
    model.value = branch.branchID;
  }
}
