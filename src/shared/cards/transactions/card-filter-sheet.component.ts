/*
 * Shows the filter form in a sheet and tells the host what to apply. `open` fetches the
 * transaction types if there are none yet and puts them into the form's dropdown. From there,
 * `apply` emits the form's filter if the fields are valid, while `clearAll` empties them and emits
 * undefined.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, input, output, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { QuiDatepickerRangeFieldModule } from '#kit/dates/date-field/datepicker-range-field.component';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';

import { GenericHubContainerComponent } from '../../containers/generic-hub-container.component';
import { pageLoad } from '../../page/page-load';
import { CardsDetailsFilterFormModel } from './card-filter-form.model';
import type { CardTransactionFilter } from './card-transaction';
import { CardTransactionsFacade } from './card-transactions.facade';

/** Narrows a card's transactions by amount, period and type. Content inside stands below the fields. */
@Component({
  selector: 'app-card-filter-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    QuiButtonModule,
    QuiDatepickerRangeFieldModule,
    QuiDropdownFieldModule,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiNumberFieldModule,
    TranslatePipe,
  ],
  templateUrl: './card-filter-sheet.component.html',
})
export class CardFilterSheetComponent {
  private readonly facade = inject(CardTransactionsFacade);
  protected readonly sheet = viewChild.required(GenericHubContainerComponent);

  /**
   * Each sheet makes a form of its own unless the host passes one.
   */
  readonly form = input(new CardsDetailsFilterFormModel());
  /** False where the content offers the types in its own way. */
  readonly hasTypeField = input(true);

  /** The filter to apply; none for the whole list. */
  readonly applied = output<CardTransactionFilter | undefined>();

  readonly types = pageLoad(
    () => this.facade.getTransactionTypes().pipe(tap((types) => this.form().transactionType.setData(types))),
    { isLazy: true },
  );

  constructor() {
    // This also disposes a form that the host passed in, so the host must not use it after the
    // sheet is destroyed.
    inject(DestroyRef).onDestroy(() => this.form().dispose());
  }

  open(): void {
    // The first opening loads the types, and a later one does so again only while there is no
    // value. An empty list counts as loaded, since an array is truthy.
    if (!this.types.value()) this.types.retry();
    this.sheet().openHub();
  }

  /**
   * Resets the fields but neither closes the sheet nor emits, so the filter applied before stays
   * in force with the host.
   */
  clear(): void {
    this.form().resetFields();
  }

  protected clearAll(): void {
    this.clear();
    this.sheet().closeHub();
    this.applied.emit(undefined);
  }

  protected apply(): void {
    // With invalid fields the sheet stays open and nothing is emitted.
    if (!this.form().getValid()) return this.form().showErrorsInView();
    this.sheet().closeHub();
    // If every field is empty this emits undefined, the same as `clearAll`.
    this.applied.emit(this.form().getFilter());
  }
}
