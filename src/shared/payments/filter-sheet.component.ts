/*
 * Shows a form's fields in a sheet and tells the parent when the filter is applied or cleared. The
 * form belongs to the parent and is edited in place, so `kept` holds the values to go back to: it
 * is taken on opening, taken anew after an apply or a clear, and written back into the form
 * whenever the sheet closes. The outputs carry no values; the parent reads them from its form.
 */
import { ChangeDetectionStrategy, Component, computed, input, output, viewChild } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiDatepickerRangeFieldModule } from '#kit/dates/date-field/datepicker-range-field.component';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { LoadingComponent } from '../page/loading.component';
import { type PageLoad } from '../page/page-load';
import { FilterFormModel } from './filter-fields';

/** A filter in a sheet, drawn from the fields of its form. What was changed and not applied is dropped. */
@Component({
  selector: 'app-filter-sheet, app-esal-filter',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    LabelPipe,
    LoadingComponent,
    QuiButtonModule,
    QuiDatepickerRangeFieldModule,
    QuiDropdownFieldModule,
    QuiFormModule,
    QuiNumberFieldModule,
    QuiTextFieldModule,
  ],
  template: `
    <app-generic-hub-container
      top="44px"
      [heading]="heading()"
      [headerContentRight]="hasData() ? clearText() : undefined"
      (next)="clear()"
      (close)="form().setValues(kept)"
    >
      @if (sheet().isOpen()) {
        <app-loading [load]="load()">
          <qui-form (submit)="submit()" (focusout)="form().showErrorsOfEntries()">
            <div class="content">
              @for (field of form().shownFields; track field) {
                @if (isChoice(field)) {
                  <qui-dropdown-field [model]="field" />
                } @else if (isText(field)) {
                  <qui-text-field [model]="field" />
                } @else if (isAmount(field)) {
                  <qui-number-field [model]="field" />
                } @else if (isPeriod(field)) {
                  <qui-datepicker-range-field [model]="field" />
                }
              }
              <qui-button
                type="full"
                typeStyle="primary"
                data-test="filter-apply"
                [text]="applyText() | label"
                [disabled]="!hasData()"
                (execute)="submit()"
              />
            </div>
          </qui-form>
        </app-loading>
      }
    </app-generic-hub-container>
  `,
  styleUrl: './sheet-content.scss',
})
export class FilterSheetComponent {
  protected readonly sheet = viewChild.required(GenericHubContainerComponent);

  readonly form = input.required<FilterFormModel>();
  /** Brings the options. A lazy one starts when the sheet first opens. */
  readonly load = input<PageLoad>();
  readonly heading = input('components.payments.filter.title');
  readonly clearText = input('components.payments.filter.clear');
  readonly applyText = input('components.payments.filter.apply');

  readonly applied = output();
  readonly cleared = output();

  /**
   * One filled field among those shown is enough: with an empty text and an amount of 50 this is
   * true. It decides whether Clear is offered and whether Apply can be used. A computed value
   * reruns only when a signal it has read changes, so the fields must report their emptiness
   * through signals.
   */
  protected readonly hasData = computed(() => this.form().shownFields.some((field) => !field.getIsEmpty()));
  protected kept = {};

  /**
   * The four checks are type guards, so that each branch of the template gets a model of the right
   * type. Subclasses pass too: an `InvoiceNumberFieldModel` is drawn as a text field. A field that
   * passes none of them is not drawn, so a new kind needs a guard and a branch.
   */
  protected readonly isChoice = (field: unknown): field is QuiDropdownFieldModel =>
    field instanceof QuiDropdownFieldModel;
  protected readonly isText = (field: unknown): field is QuiTextFieldModel => field instanceof QuiTextFieldModel;
  protected readonly isAmount = (field: unknown): field is QuiNumberFieldModel => field instanceof QuiNumberFieldModel;
  protected readonly isPeriod = (field: unknown): field is QuiDateRangeFieldModel =>
    field instanceof QuiDateRangeFieldModel;

  open(): void {
    const load = this.load();
    // Starts a load that has brought nothing yet and isn't under way, which also tries a failed
    // one again. Options that are already there are not asked for twice.
    if (load && load.value() === undefined && !load.isLoading()) load.retry();
    this.kept = this.form().getValues();
    this.sheet().openHub();
  }

  protected clear(): void {
    this.form().clear();
    // Listeners run at once, so whatever the parent changes in the form while it handles `cleared`
    // is still part of the values kept below.
    this.cleared.emit();
    this.kept = this.form().getValues();
  }

  protected submit(): void {
    this.form().showErrorsInView();
    // The button is disabled without data, but the form's own submit gets here as well. An empty
    // filter is therefore never applied; going back to no filter is the work of `clear`.
    if (!this.hasData() || !this.form().getValid()) return;
    // Must come before the closing, which writes `kept` back into the form. The other way round,
    // the parent could read the old values when `applied` reaches it.
    this.kept = this.form().getValues();
    this.sheet().closeHub();
    this.applied.emit();
  }
}
