import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';

/** The buttons of a tab bar, drawn only: the active one stays the active one. */
@Component({
  selector: 'app-tab-bar',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, TranslatePipe],
  template: `
    @for (tab of tabs(); track tab) {
      <qui-button
        type="compact"
        typeStyle="primary"
        [class]="'nav' + ($index + 1)"
        [class.isActive]="tab === (active() ?? tabs()[0])"
        [text]="'playground.tabs.' + tab | translate"
      />
    }
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class TabBarComponent {
  /** The last part of each tab's text key. */
  readonly tabs = input.required<readonly string[]>();
  /** The active tab, if it is not the first. */
  readonly active = input<string>();
}

export const transactionTabs = ['all', 'in', 'out', 'scheduled', 'saved', 'pending', 'rejected'];
