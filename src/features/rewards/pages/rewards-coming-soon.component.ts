/*
 * Puts a translated title into the shared coming-soon view. It has no state and sends no flow
 * events of its own.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ComingSoonViewComponent } from '#shared/coming-soon/coming-soon-view.component';

@Component({
  selector: 'app-rewards-coming-soon',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ComingSoonViewComponent, TranslatePipe],
  template: `<app-coming-soon-view [title]="'private.rewards.comingSoon.title' | translate" />`,
})
export class RewardsComingSoonComponent {}
