import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiShellModule } from '#kit/shell/shell-container.component';

/** The only page on a phone whose protection was removed. */
@Component({
  selector: 'app-rooted-phone-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiShellModule, TranslatePipe],
  template: `
    <qui-shell-container class="qui-shell-container--public qui-shell-container--information">
      <div class="message">
        <img class="img--s" src="assets/images/lumen/shield-exclamation.svg" alt="" />
        <h1>{{ 'public.errors.title' | translate }}</h1>
        <p>{{ 'public.errors.message' | translate }}</p>
      </div>
    </qui-shell-container>
  `,
  styleUrl: '../message.scss',
})
export class RootedPhoneViewComponent {}
