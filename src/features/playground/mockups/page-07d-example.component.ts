/*
 * Lays a long list of transactions under a page header, with a search bar and a filter between
 * them. The template gives the sticky header directive two elements by reference: panelSearch,
 * which holds the search bar, and stickyElement, which holds the filter. Both sit inside the
 * directive's own host, in that order, above the rows. The rows repeat shared samples: four rounds
 * of every row kind, then four spending rows under the July heading.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { backItem, PageHeaderComponent } from '../parts/page-header.component';
import { rowKinds, spending } from '../parts/sample-transactions';
import { SearchBarComponent } from '../parts/search-bar.component';
import { SearchFormModel } from '../parts/search-form.model';
import { StickyHeaderDirective } from '../parts/sticky-header.directive';
import { TransactionFilterComponent } from '../parts/transaction-filter.component';
import { TransactionRowComponent } from '../parts/transaction-row.component';

/** Transactions that scroll under the header and then under their tabs. */
@Component({
  selector: 'app-page-07d-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageHeaderComponent,
    QuiSeparatorModule,
    QuiShellModule,
    SearchBarComponent,
    StickyHeaderDirective,
    TransactionFilterComponent,
    TransactionRowComponent,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container
      [class.qui-shell-container--private]="isPrivate()"
      [class.qui-shell-container--public]="!isPrivate()"
    >
      <ng-template #quiShellHeaderTemplate>
        <app-page-header
          page="page07d"
          look="qui-header--sticky qui-header--has-subheader"
          [left]="back"
          [center]="title()"
        />
      </ng-template>
      <div appStickyHeader="page07d" [beforeSticky]="panelSearch" [stickyElement]="stickyElement">
        <div id="subnav1" class="qui-tabs__content qui-tabs__content--secondary">
          <div #panelSearch><app-search-bar [model]="myForm.search" /></div>
          <qui-separator type="empty" />
          <div #stickyElement class="qui-sticky-element"><app-transaction-filter /></div>
          @for (group of listItems; track group) {
            @for (row of rowKinds; track row) {
              <app-transaction-row [row]="row" />
            }
          }
          <qui-separator type="empty" />
          <h6>{{ 'playground.page.july' | translate }}</h6>
          @for (group of listItems; track group) {
            <app-transaction-row [row]="spending" />
          }
        </div>
      </div>
    </qui-shell-container>
  `,
})
export class Page07dExampleComponent {
  /** The text key of the page's title. */
  readonly title = input('');
  /**
   * Exactly one of the two shell classes is on at a time: private when true, public when false.
   */
  readonly isPrivate = input(false);
  protected readonly myForm = new SearchFormModel();
  protected readonly back = backItem;
  /**
   * Sets how often the samples repeat: with n row kinds the first loop draws 4 × n rows, and the
   * second draws 4. The numbers are also track keys, so they must differ from each other.
   */
  protected readonly listItems = [1, 2, 3, 4];
  protected readonly rowKinds = rowKinds;
  protected readonly spending = spending;
}
