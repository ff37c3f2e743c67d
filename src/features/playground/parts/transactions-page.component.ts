/*
 * Puts together a whole sample page: account header, search box, filter tabs and a list of
 * transactions. Only the list depends on the loading input; the rest stays in place while skeleton
 * shapes and real rows take turns. The rows are constants from the sample data, so nothing is
 * fetched and the caller alone decides when loading begins and ends.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiSkeletonModule } from '#kit/overlays/skeleton/skeleton-container.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { GenericSkeletonContainerComponent } from '#shared/containers/generic-skeleton-container.component';

import { AccountHeaderComponent } from './account-header.component';
import { listItems, spending } from './sample-transactions';
import { SearchBarComponent } from './search-bar.component';
import { SearchFormModel } from './search-form.model';
import { TransactionFilterComponent } from './transaction-filter.component';
import { TransactionRowComponent } from './transaction-row.component';

/** The transactions of an account, or shapes in their place while they load. */
@Component({
  selector: 'app-transactions-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountHeaderComponent,
    GenericSkeletonContainerComponent,
    QuiSeparatorModule,
    QuiShellModule,
    QuiSkeletonModule,
    SearchBarComponent,
    TransactionFilterComponent,
    TransactionRowComponent,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--private--new">
      <app-generic-skeleton-container>
        <ng-template #quiShellHeaderTemplate>
          <app-account-header [page]="page()" [hasNavigation]="true" />
        </ng-template>
        <div class="qui-search__holder"><app-search-bar [model]="myForm.search" /></div>
        <app-transaction-filter />
        <div class="qui-tabs__scroll-content">
          @if (isLoading()) {
            <qui-skeleton-container [isSkeleton]="true" [isFullScreen]="false">
              <ng-template #quiSkeletonTemplate>
                @for (row of skeletonItems; track row) {
                  <div class="qui-list-item--secondary--skeleton qui-skeleton__loader">
                    <span class="picture"></span>
                    <span class="lines"><span></span><span></span></span>
                    <span class="amount"></span>
                  </div>
                }
              </ng-template>
            </qui-skeleton-container>
          } @else {
            @for (row of listItems; track row) {
              <app-transaction-row [row]="row" />
            }
            <qui-separator type="empty" />
            <h6>{{ 'playground.page.july' | translate }}</h6>
            <app-transaction-row [row]="spending" />
          }
        </div>
      </app-generic-skeleton-container>
    </qui-shell-container>
  `,
  styles: `
    .picture,
    .lines > *,
    .amount {
      display: block;
      block-size: 0.875rem;
      border-radius: var(--radius-s);
      background: var(--sand-200);
    }

    .picture {
      flex: none;
      inline-size: 2.5rem;
      block-size: 2.5rem;
    }

    .lines {
      display: grid;
      flex: 1;
      gap: var(--space-2);

      > :last-child {
        inline-size: 60%;
      }
    }

    .amount {
      inline-size: 4rem;
    }
  `,
})
export class TransactionsPageComponent {
  /** The id of the page's header. */
  readonly page = input.required<string>();
  /**
   * While true, the rows are removed from the page and the skeleton shapes drawn instead; turning
   * it false creates the rows anew.
   */
  readonly isLoading = input(false);
  /**
   * Created in a field initialiser because SearchFormModel calls inject and needs the injection
   * context. Each page has its own form, and since the search box lies outside the loading switch,
   * the same model serves both states.
   */
  protected readonly myForm = new SearchFormModel();
  /**
   * Exposed as a member because a template cannot reach module constants. The template tracks rows
   * by object identity, so the fifth and the eighth row, which have the same title and amount,
   * still count as two.
   */
  protected readonly listItems = listItems;
  /**
   * Shown on its own below the July heading, after the list and an empty separator.
   */
  protected readonly spending = spending;
  /**
   * Only the count matters: three entries draw three shapes. The numbers are track keys and must
   * differ from one another.
   */
  protected readonly skeletonItems = [1, 2, 3];
}
