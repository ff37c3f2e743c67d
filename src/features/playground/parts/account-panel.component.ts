/*
 * Draws one account as a panel with the amount as its title, an ellipsis icon in the panel's
 * header slot and, if asked for, two buttons. The account's name and number are the same in each
 * panel, so only the amount tells two of them apart.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** An account on a home page: its amount, its name and what can be done with it. */
@Component({
  selector: 'app-account-panel',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiIconsModule, QuiPanelModule, TranslatePipe],
  template: `
    <qui-panel panelType="terciary" [title]="amount()">
      <ng-template #headerTemplate>
        <qui-icon icon="ellipsis" [label]="'playground.page.more' | translate" />
      </ng-template>
      <div class="h6-primary-medium-name">{{ 'playground.page.current-account' | translate }}</div>
      <bdi dir="ltr">00000000000000</bdi>
      @if (hasNavigation()) {
        <div class="qui-tabs__navigation">
          <qui-button type="compact" [text]="'playground.page.transfer' | translate" />
          <qui-button type="compact" [text]="'playground.page.cards' | translate" />
        </div>
      }
    </qui-panel>
  `,
})
export class AccountPanelComponent {
  /**
   * Required, and used as the title without translation or formatting: the caller supplies
   * finished text such as '1,200.00 SAR', not a number or a text key.
   */
  readonly amount = input.required<string>();
  readonly hasNavigation = input(false);
}
