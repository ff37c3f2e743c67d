import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiFooterModule } from '#kit/shell/footer.component';

/** The main buttons at the foot of a sample page: the first one primary, the others secondary. */
@Component({
  selector: 'app-page-actions',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiFooterModule, QuiFormLayoutModule, TranslatePipe],
  template: `
    <qui-footer>
      <ng-template #centerFooterTemplate>
        <qui-form-layout layoutStyle="noPadding">
          @for (text of buttons(); track text) {
            <qui-button type="full" [typeStyle]="$first ? 'primary' : 'secondary'" [text]="text | translate" />
          }
          <ng-content />
        </qui-form-layout>
      </ng-template>
    </qui-footer>
  `,
})
export class PageActionsComponent {
  /** The text keys of the buttons. */
  readonly buttons = input<readonly string[]>([]);
}
