/*
 * Shows one panel for each type, then a collapsible panel in clean mode that is marked as
 * required. The typed panels share their header action and body text, and the template picks the
 * title by type.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';

@Component({
  selector: 'app-panel-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiPanelModule, QuiSeparatorModule, QuiTextModule, TranslatePipe],
  template: `
    <h3 class="c-playground-subtitle">{{ 'playground.panel.types' | translate }}</h3>
    @for (type of types; track type) {
      <qui-panel
        [panelType]="type"
        [title]="type === 'terciary' ? '84,250.75 SAR' : ('playground.panel.title' | translate)"
      >
        <ng-template #headerTemplate>
          <qui-text type="link">{{ 'playground.panel.header-action' | translate }}</qui-text>
        </ng-template>
        {{ 'playground.panel.text' | translate }}
      </qui-panel>
      <qui-separator type="empty" />
    }
    <h3 class="c-playground-subtitle">{{ 'playground.panel.clean' | translate }}</h3>
    <qui-panel
      panelMode="clean"
      [collapsable]="true"
      [required]="true"
      [title]="'playground.panel.required' | translate"
    >
      {{ 'playground.panel.text' | translate }}
    </qui-panel>
  `,
})
export class PanelExampleComponent {
  /**
   * These strings go to panelType unchanged, and the template compares against 'terciary' in
   * exactly this spelling, so both places must change together. That type gets the title
   * '84,250.75 SAR'; 'primary' and 'secondary' get the translated one.
   */
  protected readonly types = ['primary', 'secondary', 'terciary'];
}
