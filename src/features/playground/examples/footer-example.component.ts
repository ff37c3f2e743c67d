/*
 * Shows two footers one above the other with an empty separator between them: the private footer
 * as it comes, and the kit footer with a primary button in its centre template. The class is empty
 * because the template needs only static markup and translated texts.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiFooterModule } from '#kit/shell/footer.component';

import { PrivateFooterComponent } from '../parts/private-footer.component';

@Component({
  selector: 'app-footer-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PrivateFooterComponent, QuiButtonModule, QuiFooterModule, QuiSeparatorModule, TranslatePipe],
  template: `
    <app-private-footer />
    <qui-separator type="empty" />
    <qui-footer>
      <ng-template #centerFooterTemplate>
        <qui-button type="full" typeStyle="primary" [text]="'playground.footer.next' | translate" />
      </ng-template>
    </qui-footer>
  `,
})
export class FooterExampleComponent {}
