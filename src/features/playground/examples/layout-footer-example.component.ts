/*
 * Shows a primary layout footer with a question above a centred row of two buttons. The class
 * stays empty because the template holds both the texts' keys and the list of answers.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiGridModule } from '#kit/layout/grid';

/**
 * Each answer doubles as the end of a translation key. The plus binds tighter than the pipe, so
 * 'yes' first becomes 'playground.layout-footer.yes' and is then translated; a new answer needs a
 * key of that shape.
 */
@Component({
  selector: 'app-layout-footer-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiGridModule, QuiTextModule, TranslatePipe],
  template: `
    <div class="qui-layout-footer qui-layout-footer--primary">
      <qui-text color="quaternary" fontSize="m">{{ 'playground.layout-footer.question' | translate }}</qui-text>
      <qui-row alignHorizontal="center">
        @for (answer of ['yes', 'no']; track answer) {
          <qui-button
            class="qui-button--size-s"
            typeStyle="primary"
            [text]="'playground.layout-footer.' + answer | translate"
          />
        }
      </qui-row>
    </div>
  `,
})
export class LayoutFooterExampleComponent {}
