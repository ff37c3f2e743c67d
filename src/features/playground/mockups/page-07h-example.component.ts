/*
 * Shows a fixed page of search results: a header with search bar and tabs, then a panel of two
 * questions and a panel with one credit card, then the private footer. Each question is put
 * together from separate texts, the second marked as the match by a highlight span. Keys are built
 * from the loop value before the pipe runs, since + binds tighter than the pipe: 'faq-1' gives
 * 'playground.page.faq-1' and 'playground.page.faq-1-match'. The question mark follows the span
 * with no white space between, so it stays attached to the last word.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageHeaderComponent } from '../parts/page-header.component';
import { PrivateFooterComponent } from '../parts/private-footer.component';
import { SearchBarComponent } from '../parts/search-bar.component';
import { SearchFormModel } from '../parts/search-form.model';
import { SmallCardComponent } from '../parts/small-card.component';
import { TabBarComponent } from '../parts/tab-bar.component';

/** What a search has found. */
@Component({
  selector: 'app-page-07h-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageHeaderComponent,
    PrivateFooterComponent,
    QuiIconsModule,
    QuiListItemModule,
    QuiPanelModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextModule,
    SearchBarComponent,
    SmallCardComponent,
    TabBarComponent,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--private">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="page07h" [left]="{ text: 'playground.page.edit' }" />
        <div class="qui-subheader">
          <div class="qui-subheader__title">{{ 'playground.page.evening' | translate }}</div>
        </div>
        <qui-separator type="empty" />
        <div class="qui-search__holder qui-search__holder--inline">
          <app-search-bar [model]="myForm.search" />
          <div class="qui-search__holder--after">
            <qui-text fontSize="m" color="quinary" fontType="primary-medium">
              {{ 'playground.page.cancel' | translate }}
            </qui-text>
          </div>
        </div>
        <div class="qui-tabs__navigation">
          <app-tab-bar [tabs]="['overview', 'accounts', 'credit-cards', 'finance', 'payments']" />
        </div>
      </ng-template>
      <div id="nav1" class="qui-tabs__content qui-tabs__content--search qui-tabs__content-info">
        <qui-panel class="qui-panel--terciary--list" panelType="terciary" [title]="'playground.page.faqs' | translate">
          @for (question of ['faq-1', 'faq-2']; track question) {
            <qui-list-item>
              <qui-list-item-left-content>
                <h4>
                  {{ 'playground.page.' + question | translate }}
                  <span class="highlight">{{ 'playground.page.' + question + '-match' | translate }}</span>{{
                    'playground.page.question-mark' | translate
                  }}
                </h4>
              </qui-list-item-left-content>
              <qui-list-item-right-icon><qui-icon icon="i-time-path" /></qui-list-item-right-icon>
            </qui-list-item>
          }
        </qui-panel>
        <qui-panel panelType="terciary" [title]="'playground.page.your-credit-cards' | translate">
          <qui-list-item>
            <qui-list-item-left-icon><app-small-card /></qui-list-item-left-icon>
            <qui-list-item-left-content>
              {{ 'playground.page.corvel' | translate }}
              <qui-text color="secondary" fontSize="xxs"><bdi dir="ltr">000 00** **** 1234</bdi></qui-text>
            </qui-list-item-left-content>
          </qui-list-item>
        </qui-panel>
      </div>
      <ng-template #quiShellFooterTemplate><app-private-footer /></ng-template>
    </qui-shell-container>
  `,
})
export class Page07hExampleComponent {
  /**
   * The search bar gets its search field from this model, made once per page instance; it exists
   * before the first render because field initialisers run during construction. Nothing in the
   * class reads the typed value, so the results below stay the same whatever is entered. To add a
   * question, extend the list in the template and supply both of its texts; by default
   * ngx-translate shows the key itself when a text is absent.
   */
  protected readonly myForm = new SearchFormModel();
}
