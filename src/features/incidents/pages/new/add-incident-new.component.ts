/*
 * Takes the first part of a new complaint: its subject, a description and an optional document.
 * All three go into the draft of the facade, so they are there again when the customer returns
 * from the next page. The subject is picked in a sheet and merely shown in the field. Going on
 * loads the questions for the subject, from which the next page builds its form.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextareaFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiAutocompleteSelectFieldModule } from '#kit/forms/select/autocomplete-field.component';
import { QuiTextareaFieldModule } from '#kit/forms/textarea-field/textarea-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { FileInputAsyncComponent } from '#shared/files/file-input-async.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';

import { type ComplaintSubject, IncidentsAndComplaintsFacade } from '../../incidents-and-complaints.facade';
import { SubjectSheetComponent } from './subject-sheet.component';

/**
 * Covers the description alone. The subject is not part of this form, so the page checks it
 * separately before the customer can go on.
 */
class AddIncidentNewFormModel extends QuiFormModel {
  readonly description = new QuiTextareaFieldModel({
    id: 'description',
    label: translated('private.addIncident.new.description'),
    validators: [QuiValidators.required],
  });

  /**
   * Fields of a subclass are set after super() has returned, so init is called here, where the
   * description already exists.
   */
  constructor() {
    super();
    this.init();
  }
}

/** What the complaint is about, in the customer's words, with a document if there is one. */
@Component({
  selector: 'app-add-incident-new-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    FileInputAsyncComponent,
    PageComponent,
    QuiAutocompleteSelectFieldModule,
    QuiIconsModule,
    QuiTextareaFieldModule,
    QuiTextModule,
    SubjectSheetComponent,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      heading="private.addIncident.new.title"
      lead="private.addIncident.new.subtitle"
      nextText="common.buttons.next"
      [load]="areas"
      [form]="addIncidentNewForm"
      [canGoOn]="!!subject.value"
      (next)="next.run()"
    >
      <qui-autocomplete-select-field data-test="subject" [model]="subject" (clicked)="subjects.open()"
        ><ng-template #quiAutocompleteSelectedItem let-item>{{ item }}</ng-template
        ><ng-template #afterInside><qui-icon icon="chevronDown" /></ng-template
      ></qui-autocomplete-select-field>
      <qui-textarea-field [model]="addIncidentNewForm.description" />
      <app-lattice-file-input-async
        #file
        internalId="document"
        [label]="'private.addIncident.new.upload_document' | translate"
        [allowedExtensions]="['png', 'jpg', 'jpeg', 'pdf']"
        [maxFileSize]="2000000"
        [kept]="draft.fileInput()"
        (change)="draft.fileInput.set(file.fileDocument)"
      />
      <qui-text color="secondary" fontSize="xs">{{ 'private.addIncident.new.document_type' | translate }}</qui-text>
    </app-page>
    <app-subject-sheet #subjects [areas]="areas.value() ?? []" (chosen)="choose($event)" />
  `,
})
export class AddIncidentNewViewComponent {
  private readonly facade = inject(IncidentsAndComplaintsFacade);

  /**
   * The facade's own object, not a copy: what is written here is what the next page reads.
   */
  protected readonly draft = this.facade.draft;
  protected readonly areas = pageLoad(() => this.facade.loadSubjectList());
  /**
   * Linked to the texts in the draft, as the page and its form are created anew when the customer
   * comes back.
   */
  protected readonly addIncidentNewForm = new AddIncidentNewFormModel().keepIn(this.draft.texts);
  /**
   * Works on plain strings, where the shown text is also the value. It tells that a subject has
   * been chosen and how it is called; the subject with its codes is in the draft.
   */
  protected readonly subject = new QuiAutocompleteFieldModel<string, string>({
    label: translated('private.addIncident.new.subject'),
    emptyText: translated('private.addIncident.new.select_one'),
    textGetter: (text) => text,
    valueGetter: (text) => text,
  });
  /**
   * The fields have to be loaded before the flow moves on, because the next page reads them from
   * the draft while it is being created.
   */
  protected readonly next = pageAction(() => this.facade.loadFieldList(), { next: FlowEvents.Next });

  constructor() {
    // The draft may already have a subject, for example on the way back from the further details.
    // The field starts empty in each new page and has to be filled from it.
    if (this.draft.subject) this.choose(this.draft.subject);
    // The field stands outside the form, so it is disposed of here.
    inject(DestroyRef).onDestroy(() => this.subject.dispose());
  }

  /**
   * Called for a pick in the sheet and for the subject already in the draft; in the second case
   * the draft gets the same object again.
   */
  protected choose(subject: ComplaintSubject): void {
    // Takes the most exact level that was chosen: the service, else the sub-area, else the area.
    // The code has to stand before the description in the pattern, since the default reads it. A
    // level with code 12 and an undefined description is shown as 12.
    const { code, description = String(code) } = subject.service ?? subject.subArea ?? subject.area;
    this.draft.subject = subject;
    // The description becomes the one option of the field, set before the value that refers to it.
    this.subject.setData([description]);
    this.subject.value = description;
  }
}
