import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiLoaderFullComponent } from '#kit/overlays/loader/loader.components';

import { GenericHeaderWithTitleComponent } from '../containers/generic-header-with-title.component';
import { MenuListComponent } from '../menu/menu-list.component';
import type { MenuOption } from '../menu/menu-option';

/** What can be done with one account: the inside of a sheet. */
@Component({
  selector: 'app-accounts-options-hub-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHeaderWithTitleComponent, MenuListComponent, QuiLoaderFullComponent, TranslatePipe],
  template: `
    <app-generic-header-with-title
      [headerContentLeft]="'common.buttons.cancel' | translate"
      [headerTitle]="selectedAccountNickname()"
      (back)="clickClose.emit()"
    />
    <div class="options">
      <app-menu-list [options]="hubOptions()" [testPrefix]="testPrefix()" (chosen)="optionClicked.emit($event)" />
      <qui-loader-full [isLoading]="isBusy()" />
    </div>
  `,
  styles: '.options { position: relative; }',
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
