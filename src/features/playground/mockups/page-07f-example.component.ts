/*
 * Draws a header with back and add items, a search bar, two tabs and a list of three complaints.
 * The header template also holds the subheader, whose title is two texts joined by a line break.
 * The class prepares the complaints as plain objects of text keys and an icon name; the template
 * translates the keys as it draws them, so a language change needs no rebuild of the list. The
 * search field and the tabs are not wired to the list, which shows the same three entries whatever
 * is typed or chosen.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { GenericSkeletonContainerComponent } from '#shared/containers/generic-skeleton-container.component';

import { backItem, PageHeaderComponent } from '../parts/page-header.component';
import { SearchBarComponent } from '../parts/search-bar.component';
import { SearchFormModel } from '../parts/search-form.model';
import { TabBarComponent } from '../parts/tab-bar.component';

/** The customer's complaints. */
@Component({
  selector: 'app-page-07f-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericSkeletonContainerComponent,
    PageHeaderComponent,
    QuiIconsModule,
    QuiListItemModule,
    QuiShellModule,
    SearchBarComponent,
    TabBarComponent,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--private--new">
      <app-generic-skeleton-container>
        <ng-template #quiShellHeaderTemplate>
          <app-page-header page="page07f" [left]="back" [right]="{ icon: 'plus', text: 'playground.page.add' }" />
          <div class="qui-subheader">
            <div class="qui-subheader__title">
              {{ 'playground.page.incidents-1' | translate }}<br />{{ 'playground.page.incidents-2' | translate }}
            </div>
          </div>
        </ng-template>
        <div class="qui-search__holder"><app-search-bar [model]="myForm.search" /></div>
        <div class="qui-tabs__navigation qui-tabs__navigation--secondary">
          <app-tab-bar [tabs]="['ongoing', 'closed']" />
        </div>
        <div class="qui-tabs__scroll-content">
          @for (incident of incidents; track incident.title) {
            <qui-list-item class="qui-list-item--secondary qui-list-item--incidents">
              <qui-list-item-left-icon>
                <qui-icon class="qui-squared-icon qui-squared-icon--green-outline" [icon]="incident.icon" />
              </qui-list-item-left-icon>
              <qui-list-item-left-content>
                <h4 class="qui-list-item--secondary__title">{{ incident.title | translate }}</h4>
                <div class="qui-list-item--secondary__last-update">{{ incident.description | translate }}</div>
              </qui-list-item-left-content>
              <qui-list-item-right-content>
                <div class="qui-list-item--secondary__status">{{ incident.date | translate }}</div>
              </qui-list-item-right-content>
            </qui-list-item>
          }
        </div>
      </app-generic-skeleton-container>
    </qui-shell-container>
  `,
})
export class Page07fExampleComponent {
  protected readonly myForm = new SearchFormModel();
  protected readonly back = backItem;
  /**
   * The literals hold what differs, and map adds the rest from the position: index 0 gives
   * 'playground.page.incident-1', index 2 gives 'playground.page.incident-3'. The title is also
   * the track key in the template; icon and date repeat between entries, so neither could take
   * that role. Reordering the literals moves icons and dates but not titles, and a fourth entry
   * needs a text under 'playground.page.incident-4'.
   */
  protected readonly incidents = [
    { icon: 'card-fill', date: 'playground.page.sunday' },
    { icon: 'card-fill', date: 'playground.page.march-24' },
    { icon: 'trays-fill', date: 'playground.page.march-24' },
  ].map((incident, index) => ({
    ...incident,
    title: `playground.page.incident-${index + 1}`,
    description: 'playground.page.incident-text',
  }));
}
