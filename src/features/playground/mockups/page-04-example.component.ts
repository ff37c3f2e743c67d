import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageActionsComponent } from '../parts/page-actions.component';
import { PageHeaderComponent } from '../parts/page-header.component';
import { ViewerRow, ViewerRowsComponent } from '../parts/viewer-rows.component';

const row = (label: string, value: string, more?: Partial<ViewerRow>): ViewerRow => ({
  label: `playground.page.${label}`,
  value,
  ...more,
});
const ltr = { classes: 'qui-form-field--text-viewer--ltr' };

/** What the national identity service knows about a new customer. */
@Component({
  selector: 'app-page-04-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageActionsComponent,
    PageHeaderComponent,
    QuiFormLayoutModule,
    QuiFormModule,
    QuiPanelModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
    ViewerRowsComponent,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--public">
      <ng-template #quiShellHeaderTemplate>
        <app-page-header
          page="page04"
          [type]="3"
          [left]="{ text: 'playground.page.cancel' }"
          [right]="{ text: 'playground.page.next' }"
        />
      </ng-template>
      <qui-form>
        <div class="qui-page--layout">
          <div class="qui-page--layout-info">
            <qui-form-layout layoutStyle="noPadding">
              <h2>{{ 'playground.page.join' | translate }}</h2>
              <h4>
                {{ 'playground.page.nafath-info' | translate }}
                <qui-text type="link" fontType="primary-regular" color="quinary">
                  {{ 'playground.page.fast-login' | translate }}
                </qui-text>
              </h4>
              <qui-separator type="empty" />
              @for (panel of panels; track panel.title) {
                <qui-panel collapsable="true" [title]="'playground.page.' + panel.title | translate">
                  <app-viewer-rows [rows]="panel.rows" />
                </qui-panel>
              }
            </qui-form-layout>
          </div>
          <div class="qui-page--layout-action"><app-page-actions [buttons]="['playground.page.next']" /></div>
        </div>
      </qui-form>
    </qui-shell-container>
  `,
})
export class Page04ExampleComponent {
  protected readonly panels = [
    {
      title: 'personal',
      rows: [
        row('first-name', 'playground.page.noura'),
        row('family-name', 'playground.page.al-salem'),
        row('gender', 'playground.page.male'),
        row('birth', 'playground.page.birth-value', ltr),
        row('iban', 'SA44 2000 0001 2345 6789 1234', { classes: 'text-no-wrap' }),
        row('notes', 'playground.page.add-details', { custom: 'text' }),
      ],
    },
    {
      title: 'id-information',
      rows: [
        row('national-id', '1023456789'),
        row('id-number', '0123 4567 890', ltr),
        row('issue-in', 'playground.page.riyadh'),
        row('issue-date', 'playground.page.issue-value', ltr),
        row('expiry-date', 'playground.page.expiry-value', ltr),
      ],
    },
    { title: 'address', rows: [row('street', 'playground.page.street-value'), row('building', '5', ltr)] },
  ];
}
