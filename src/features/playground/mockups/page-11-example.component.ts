/*
 * Draws a help answer in a public shell: a heading, a blocking section with a ticked list, a
 * freezing section, related questions and a footer. Both loops run over number lists in the
 * template and build text keys from them, the + being applied before the translate pipe: benefit 1
 * gives 'playground.page.benefit-1', question 2 gives 'playground.page.related-2'. A longer list
 * therefore needs a text for each new number. $last puts no-border-bottom on the final related
 * question, whichever number that is, so the class moves by itself when the list grows.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { LayoutFooterExampleComponent } from '../examples/layout-footer-example.component';
import { backItem, PageHeaderComponent } from '../parts/page-header.component';

/** The answer to a question. */
@Component({
  selector: 'app-page-11-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    LayoutFooterExampleComponent,
    PageHeaderComponent,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiIconsModule,
    QuiListItemModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--public qui-shell-container--faqs">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="page11" [left]="back" [right]="{ text: 'playground.page.done' }" />
      </ng-template>
      <qui-form>
        <div class="qui-page--layout">
          <div class="qui-page--layout-info">
            <qui-form-layout layoutStyle="noPadding">
              <h3>{{ 'playground.page.lost-card' | translate }}</h3>
              <h4>{{ 'playground.page.lorem' | translate }}</h4>
              <qui-separator type="empty" />
              <qui-separator type="empty" />
              <qui-text align="left" fontType="primary-medium" fontSize="xl">
                {{ 'playground.page.blocking' | translate }}
              </qui-text>
              <ul class="qui-icon-list">
                @for (benefit of [1, 2, 3]; track benefit) {
                  <li><qui-icon icon="check" />{{ 'playground.page.benefit-' + benefit | translate }}</li>
                }
              </ul>
              <qui-separator type="empty" />
              <qui-text align="left" fontType="primary-medium" fontSize="xl">
                {{ 'playground.page.freezing' | translate }}
              </qui-text>
              <qui-text>{{ 'playground.page.lorem' | translate }}</qui-text>
              <qui-separator type="empty" />
              <qui-separator type="empty" />
              <qui-text align="left" fontType="primary-medium" fontSize="xl">
                {{ 'playground.page.related' | translate }}
              </qui-text>
              <div>
                @for (question of [1, 2]; track question) {
                  <qui-list-item class="qui-list-item--quaternary" [class.no-border-bottom]="$last">
                    <qui-list-item-left-content>
                      <h2>{{ 'playground.page.related-' + question | translate }}</h2>
                    </qui-list-item-left-content>
                    <qui-list-item-right-icon><qui-icon icon="chevronRight" /></qui-list-item-right-icon>
                  </qui-list-item>
                }
              </div>
            </qui-form-layout>
          </div>
          <div class="qui-page--layout-action"><app-layout-footer-example /></div>
        </div>
      </qui-form>
    </qui-shell-container>
  `,
})
export class Page11ExampleComponent {
  /**
   * The shared back item from the page header's module, exposed because templates see class
   * members and not imports. The header takes it as its left item, while the right one is an
   * object literal in the template. This field holds a reference to the imported object, not a
   * copy, so treat it as read-only: a property set on it here would reach the other pages that use
   * it too.
   */
  protected readonly back = backItem;
}
