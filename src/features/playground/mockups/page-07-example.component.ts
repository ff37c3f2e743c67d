import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiShellModule } from '#kit/shell/shell-container.component';
import { GenericSkeletonContainerComponent } from '#shared/containers/generic-skeleton-container.component';

import { AccountHeaderComponent } from '../parts/account-header.component';
import { SearchBarComponent } from '../parts/search-bar.component';
import { SearchFormModel } from '../parts/search-form.model';
import { TransactionFilterComponent } from '../parts/transaction-filter.component';

/** An account without transactions. */
@Component({
  selector: 'app-page-07-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountHeaderComponent,
    GenericSkeletonContainerComponent,
    QuiShellModule,
    SearchBarComponent,
    TransactionFilterComponent,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--private--new">
      <app-generic-skeleton-container>
        <ng-template #quiShellHeaderTemplate>
          <app-account-header page="page07" moreText=">" [hasNavigation]="true" />
        </ng-template>
        <div class="qui-tabs__content">
          <div class="qui-search__holder"><app-search-bar [model]="myForm.search" /></div>
          <app-transaction-filter />
          <div class="qui-tabs__scroll-content">
            <div class="no-data">{{ 'playground.page.no-transactions' | translate }}</div>
          </div>
        </div>
      </app-generic-skeleton-container>
    </qui-shell-container>
  `,
})
export class Page07ExampleComponent {
  protected readonly myForm = new SearchFormModel();
}
