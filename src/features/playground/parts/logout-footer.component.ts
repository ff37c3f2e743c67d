import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiFooterModule } from '#kit/shell/footer.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** The foot of the private area while there is nothing but the way out. */
@Component({
  selector: 'app-logout-footer',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiFooterModule, QuiIconsModule, TranslatePipe],
  template: `
    <qui-footer class="qui-footer--private qui-footer--icons-with-text">
      <ng-template #centerFooterTemplate>
        <div class="qui-footer__picker-item">
          <div class="qui-footer__icon-holder">
            <qui-icon icon="logout" />
            <qui-icon class="qui-footer__icon--fill" icon="logout" />
          </div>
          <div class="qui-footer__text">{{ 'playground.page.log-out' | translate }}</div>
        </div>
      </ng-template>
    </qui-footer>
  `,
})
export class LogoutFooterComponent {}
