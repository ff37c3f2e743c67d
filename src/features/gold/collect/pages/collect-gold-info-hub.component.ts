/*
 * Shows an info icon that opens a sheet of paragraphs about collecting gold. The apply and the
 * confirm page both place it in their header. The template connects icon and sheet through a
 * template variable, so the class holds nothing but the text keys.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { type InfoParagraph, InfoSheetComponent } from '#shared/containers/info-sheet.component';

/** The icon of a page's header that explains what collecting gold means. */
@Component({
  selector: 'app-collect-gold-info-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [InfoSheetComponent, QuiIconsModule, TranslatePipe],
  template: `
    <qui-icon
      icon="info-circle"
      data-test="trade-info"
      [label]="'private.collectGold.information.title' | translate"
      (click)="sheet.open()"
    />
    <app-info-sheet
      #sheet
      heading="private.collectGold.information.title"
      closeText="private.collectGold.information.understand"
      [paragraphs]="paragraphs"
    />
  `,
  styles: ':host { display: flex; }',
})
export class CollectGoldInfoHubComponent {
  /**
   * These are keys, not texts, so a new paragraph needs its words in both languages, English and
   * Arabic. Only the first has a heading, and the others read on below it.
   */
  protected readonly paragraphs: InfoParagraph[] = [
    { heading: 'private.collectGold.information.subtitle', text: 'private.collectGold.information.info_1' },
    { text: 'private.collectGold.information.info_2' },
    { text: 'private.collectGold.information.info_3' },
    { text: 'private.collectGold.information.info_4' },
    { text: 'private.collectGold.information.info_5' },
  ];
}
