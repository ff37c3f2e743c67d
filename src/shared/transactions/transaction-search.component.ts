import { ChangeDetectionStrategy, Component, input, model, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** The search field above a list of transactions, and the button that opens its filter. */
@Component({
  selector: 'app-transaction-search',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, TranslatePipe],
  template: `
    <label class="qui-search" [attr.data-test]="testPrefix() + 'search'">
      <qui-icon class="qui-search__icon" icon="search" />
      <input
        #field
        class="qui-search__input"
        type="search"
        enterkeyhint="search"
        autocomplete="off"
        [placeholder]="placeholder() | translate"
        [attr.aria-label]="placeholder() | translate"
        [value]="text()"
        (input)="text.set(field.value)"
      />
    </label>
    @if (canFilter()) {
      <button type="button" class="filter" [attr.data-test]="testPrefix() + 'filter'" (click)="filter.emit()">
        <qui-icon icon="filter" role="img" [label]="'private.accounts.filters' | translate" />
        @if (isFiltered()) {
          <span
            class="mark"
            role="img"
            [attr.data-test]="testPrefix() + 'filter-mark'"
            [attr.aria-label]="'private.accounts.filter_on' | translate"
          ></span>
        }
      </button>
    }
  `,
  styleUrl: './transaction-search.component.scss',
})
export class TransactionSearchComponent {
  readonly text = model('');
  /** Says what can be searched: a key or a finished text. */
  readonly placeholder = input('private.accounts.search');
  readonly canFilter = input(true);
  readonly isFiltered = input(false);
  /** Stands before the `data-test` values `search`, `filter` and `filter-mark`. */
  readonly testPrefix = input('');

  readonly filter = output();
}
