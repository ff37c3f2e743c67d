import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageActionsComponent } from '../parts/page-actions.component';
import { PageHeaderComponent } from '../parts/page-header.component';

/** A welcome for customers of the merged bank. */
@Component({
  selector: 'app-page-03c-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageActionsComponent,
    PageHeaderComponent,
    QuiPanelModule,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextViewerFieldModule,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container
      class="qui-shell-container--public qui-shell-container--information qui-shell-container--bg-darkgreen"
    >
      <ng-template #quiShellHeaderTemplate>
        <app-page-header page="page03c" [type]="3" [right]="{ text: 'playground.page.done' }" />
      </ng-template>
      <div class="qui-page--layout">
        <div class="qui-page--layout-info">
          <qui-separator type="empty" />
          <qui-separator type="empty" />
          <img
            class="img--full-width"
            src="assets/images/KNQlogo.svg"
            [alt]="'playground.page.merged-logo' | translate"
          />
          @for (space of [1, 2, 3, 4, 5, 6]; track space) {
            <qui-separator type="empty" />
          }
          <h3>{{ 'playground.page.welcome-knq' | translate }}</h3>
          <h5>{{ 'playground.page.lorem' | translate }}</h5>
          <qui-separator type="empty" />
          <qui-panel class="qui-form-field-viewer--withline" [header]="false">
            <qui-text-viewer-field labelType="row" value="noura.m" [label]="'playground.page.username' | translate" />
          </qui-panel>
        </div>
        <div class="qui-page--layout-action"><app-page-actions [buttons]="['playground.page.next']" /></div>
      </div>
    </qui-shell-container>
  `,
})
export class Page03cExampleComponent {}
