/*
 * Shows label and value rows inside panels, with and without separating lines. Small helpers build
 * the rows once, when the module loads, and the component hands them to the template. The template
 * loops over the groups, drawing a caption and a panel for each, then adds one last panel that
 * mixes row lists with a directly written viewer field.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiTextViewerFieldModule } from '#kit/forms/viewer-fields/text-viewer-field.component';

import { ViewerRow, ViewerRowsComponent } from '../parts/viewer-rows.component';

/**
 * Turns a short name into a full text key: 'status' becomes 'playground.viewer.status'. It must
 * stay above the constants below, which call it while the module loads.
 */
const key = (name: string): string => `playground.viewer.${name}`;
/**
 * Only the label is prefixed; the value is kept as given, so a caller wraps it in key() when it is
 * a text key and passes it bare when it is literal, such as '0.00 SAR'. The extras are spread last
 * and would replace label or value if they named them.
 */
const row = (label: string, value: string, more: Partial<ViewerRow> = {}): ViewerRow => ({
  label: key(label),
  value,
  ...more,
});
const accountName = row('account-name', key('account-name-value'), { custom: 'icon' });
const completed = [row('status', key('completed')), row('date', key('date-value'))];
const description = row('description', key('notes-value'), { custom: 'text' });

@Component({
  selector: 'app-text-viewer-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    QuiPanelModule,
    QuiSeparatorModule,
    QuiTextModule,
    QuiTextViewerFieldModule,
    TranslatePipe,
    ViewerRowsComponent,
  ],
  template: `
    @for (group of groups; track group.caption) {
      <qui-text color="secondary">{{ 'playground.viewer.' + group.caption | translate }}</qui-text>
      @if (group.hasLine) {
        <qui-text color="secondary">{{ 'playground.viewer.with-line-hint' | translate }}</qui-text>
      }
      <qui-panel
        [class.qui-form-field-viewer--withline]="group.hasLine"
        [header]="!!group.title"
        [title]="group.title && ('playground.viewer.' + group.title | translate)"
      >
        <app-viewer-rows [rows]="group.rows" />
      </qui-panel>
      <qui-separator type="empty" />
    }
    <qui-text color="secondary">{{ 'playground.viewer.after' | translate }}</qui-text>
    <qui-panel [header]="false">
      <app-viewer-rows [rows]="completed" />
      <qui-text-viewer-field labelType="row" value="15,000" [label]="'playground.viewer.balance' | translate">
        <ng-template #after>{{ 'playground.viewer.sar' | translate }}</ng-template>
      </qui-text-viewer-field>
      <app-viewer-rows [rows]="[description]" />
    </qui-panel>
  `,
})
export class TextViewerExampleComponent {
  protected readonly completed = completed;
  protected readonly description = description;
  protected readonly groups: { caption: string; title?: string; hasLine?: boolean; rows: ViewerRow[] }[] = [
    {
      caption: 'no-line',
      rows: [
        row('iban', 'SA00 0000 0000 0000 0000 0000', { classes: 'text-no-wrap' }),
        row('account-no', '0000 0000 00'),
        accountName,
        row('owner', key('owner-value')),
      ],
    },
    {
      caption: 'with-line',
      title: 'account-details',
      hasLine: true,
      rows: [row('overdraft', '0.00 SAR'), row('held', '0.00 SAR')],
    },
    {
      caption: 'custom-no-line',
      title: 'account-details',
      rows: [accountName, { ...accountName, custom: 'text' }, row('notes', key('notes-value'), { custom: 'text' })],
    },
    {
      caption: 'custom-line',
      title: 'account-details',
      hasLine: true,
      rows: [accountName, { ...accountName, custom: 'text' }],
    },
    { caption: 'split', rows: [...completed, row('balance', '15,000 SAR'), description] },
  ];
}
