import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { MissingContentComponent } from '#shared/results/missing-content.component';

/** The customer's funds, shares and deposits. */
@Component({
  selector: 'app-wealth-tab-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MissingContentComponent, TranslatePipe],
  template: `
    <app-missing-content
      [heading]="'private.dashboard.coming_soon.title' | translate"
      [text]="'private.dashboard.without_account.wealth' | translate"
    />
  `,
  styleUrl: '../tab.scss',
})
export class WealthTabViewComponent {}
