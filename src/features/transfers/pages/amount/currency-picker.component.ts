/*
 * Shows the currency it is given and offers a searchable sheet to pick another. The list loads
 * once through pageLoad and is put into the autocomplete model on the way. Opening copies the
 * current currency into that model, and confirming closes the sheet and emits the model's value.
 * The component doesn't change its own input: the parent has to take the emitted code and pass it
 * back in.
 */
import { ChangeDetectionStrategy, Component, inject, input, output, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { includesText } from '#kit/forms/models/search-text';
import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';
import { QuiAutocompleteSelectFieldSelectorModule } from '#kit/forms/select/autocomplete-selector.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { TransferQuotesFacade } from '../../transfer-quotes.facade';

/** The currency of the amount, and the sheet that changes it. */
@Component({
  selector: 'app-currency-picker',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    LoadingComponent,
    MissingContentComponent,
    QuiAutocompleteSelectFieldSelectorModule,
    QuiIconsModule,
    TranslatePipe,
  ],
  templateUrl: './currency-picker.component.html',
  styleUrl: './currency-picker.component.scss',
})
export class CurrencyPickerComponent {
  private readonly quotes = inject(TransferQuotesFacade);
  protected readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly currency = input<string>();
  readonly chosen = output<string>();

  protected readonly searchCurrency = signal(false);
  protected readonly model = new QuiAutocompleteFieldModel<KeyDescriptionResponse, string>({
    label: translated('private.transfers.amountPage.selectCurrency'),
    placeholder: translated('private.transfers.amountPage.searchCountry'),
    valueGetter: ({ key = '' }) => key,
    // Code and description are joined into one text, so a search can match either: USD with the
    // description US Dollar is searched as "USD US Dollar".
    searchBy: (currencies, text) =>
      currencies.filter(({ key, description }) => includesText(`${key} ${description}`, text)),
  });
  /**
   * The tap fills the model before pageLoad receives the list, so the options are in place by the
   * time the load counts as done.
   */
  protected readonly currencies = pageLoad(() =>
    this.quotes.loadCurrencies().pipe(tap((all) => this.model.setData(all))),
  );

  protected open(): void {
    // Set on every opening, so a selection that was made earlier but not confirmed doesn't linger
    // in the sheet.
    this.model.value = this.currency();
    this.hub().openHub();
  }

  protected choose(): void {
    this.hub().closeHub();
    // The sheet closes either way, but without a selection nothing is emitted and the parent keeps
    // its currency.
    if (this.model.value) this.chosen.emit(this.model.value);
  }
}
