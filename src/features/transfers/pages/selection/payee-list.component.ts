/*
 * Displays the rows it is given and reports taps to its parent, without changing the draft or
 * loading anything itself.
 */
import { ChangeDetectionStrategy, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { InitialsIconComponent } from '#shared/pickers/initials.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { type Payee } from './payee';
import { PayeeLogos } from './payee-logos';

/** The rows of one tab. */
@Component({
  selector: 'app-payee-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [InitialsIconComponent, MoneyPipe, QuiIconsModule, TranslatePipe],
  templateUrl: './payee-list.component.html',
  styleUrl: './payee-list.component.scss',
})
export class PayeeListComponent {
  /**
   * The instance comes from the page, which also starts the loading.
   */
  protected readonly logos = inject(PayeeLogos);

  readonly payees = input.required<readonly Payee[]>();
  /** A row's `data-test` is this and its id. */
  readonly testPrefix = input.required<string>();
  readonly hasOptions = input(false);

  /**
   * Both outputs carry the whole row, so the parent can reach the record behind it through
   * `source`.
   */
  readonly chosen = output<Payee>();
  readonly optionsOpened = output<Payee>();
}
