import { ChangeDetectionStrategy, Component, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiFooterModule } from '#kit/shell/footer.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** The foot of private pages: what the screen places here, and the way out. The screen logs the customer out. */
@Component({
  selector: 'app-footer-dashboard-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiFooterModule, QuiIconsModule, TranslatePipe],
  template: `
    <qui-footer class="qui-footer--private qui-footer--icons-with-text">
      <ng-template #centerFooterTemplate>
        <ng-content />
        <button type="button" class="qui-footer__picker-item" (click)="logout.emit()">
          <span class="qui-footer__icon-holder">
            <qui-icon icon="logout" />
            <qui-icon class="qui-footer__icon--fill" icon="logout" />
          </span>
          <span class="qui-footer__text">{{ 'private.dashboard.logout.button' | translate }}</span>
        </button>
      </ng-template>
    </qui-footer>
  `,
})
export class FooterDashboardComponent {
  readonly logout = output();
}
