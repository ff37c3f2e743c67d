import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { MenuOption } from '../menu/menu-option';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiLoaderFullComponent } from '#kit/overlays/loader/loader.components';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** What can be done with one account: the inside of a sheet. */
@Component({
  selector: 'app-accounts-options-hub-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiIconsModule, QuiLoaderFullComponent, TranslatePipe],
  template: `
    <div class="options">
      <h2 class="name">{{ selectedAccountNickname() }}</h2>
      @for (option of hubOptions(); track option.id) {
        <button
          type="button"
          class="option"
          [attr.data-test]="testPrefix() + option.id"
          (click)="optionClicked.emit(option.id)"
        >
          {{ option.text | translate }}
          <qui-icon [icon]="option.icon" />
        </button>
      }
      <qui-loader-full [isLoading]="isBusy()" />
    </div>
    <qui-button
      class="cancel"
      type="full"
      typeStyle="secondary"
      [text]="'common.buttons.cancel' | translate"
      (execute)="clickClose.emit()"
    />
  `,
  styleUrl: './accounts-options-hub.component.scss',
})
export class AccountsOptionsHubComponent {
  readonly selectedAccountNickname = input<string>();
  readonly hubOptions = input<readonly MenuOption[]>([]);
  /** An option is at work: no other one can be chosen. */
  readonly isBusy = input(false);
  /** What the names of the rows for tests begin with. */
  readonly testPrefix = input('account-option-');

  /** The id of the option that was chosen. */
  readonly optionClicked = output<string>();
  readonly clickClose = output();
}
