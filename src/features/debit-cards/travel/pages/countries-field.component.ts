/*
 * Lets the customer pick several countries while the choice on the page stays as it was. Opening
 * copies the applied selection into a draft, taps change that draft alone, and the search narrows
 * what is listed without touching either. The selection is a two-way model, so the parent gets
 * what is applied and hands in what is already chosen.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, model, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import type { TravelCountry } from '#api/records/credit-cards/travel-notices';
import { includesText } from '#kit/forms/models/search-text';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';

import { countryNames } from '../country-names';

/** Several countries out of a long list: a tap marks one in the sheet, Done applies. */
@Component({
  selector: 'app-countries-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ChoicePanelComponent,
    GenericHubContainerComponent,
    MissingContentComponent,
    QuiIconsModule,
    TransactionSearchComponent,
    TranslatePipe,
  ],
  templateUrl: './countries-field.component.html',
  styles: `
    .field {
      display: flex;
      align-items: center;
      justify-content: space-between;
      gap: var(--space-3);
      inline-size: 100%;
      padding: var(--space-2) var(--space-4);
      border: 1px solid var(--edge);
      border-radius: var(--radius-m);
      background: var(--sand-0);
      text-align: start;
    }
    small {
      display: block;
      color: var(--ink-600);
      font-size: var(--text-xs);
    }
    .list {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-2);
    }
  `,
})
export class CountriesFieldComponent {
  private readonly translate = inject(TranslateService);

  readonly countries = input.required<readonly TravelCountry[]>();
  readonly selected = model.required<readonly TravelCountry[]>();

  protected readonly search = signal('');
  /**
   * The draft. A country stays marked while the search hides it, because the search filters
   * another list.
   */
  protected readonly marked = signal<readonly TravelCountry[]>([]);
  protected readonly names = computed(() => countryNames(this.selected(), this.translate));
  protected readonly found = computed(() =>
    this.countries().filter(({ name }) => includesText(name, this.search().trim())),
  );

  /**
   * Starts afresh from the applied selection, which drops an old search and any marks that were
   * never applied.
   */
  protected open(): void {
    this.search.set('');
    this.marked.set(this.selected());
  }

  /**
   * Compares codes, not objects: a country from an edited notice and the same one from the loaded
   * list are different instances.
   */
  protected isMarked(country: TravelCountry): boolean {
    return this.marked().some(({ code }) => code === country.code);
  }

  /**
   * Takes a marked country out or adds an unmarked one at the end. With FR and IT marked, tapping
   * FR leaves IT; tapping ES gives FR, IT, ES.
   */
  protected toggle(country: TravelCountry): void {
    const others = this.marked().filter(({ code }) => code !== country.code);
    // Sets a new array each time, as a signal that gets the same array back tells nobody of a
    // change.
    this.marked.set(this.isMarked(country) ? others : [...others, country]);
  }
}
