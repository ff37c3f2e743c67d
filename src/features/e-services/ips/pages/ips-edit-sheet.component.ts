/*
 * Holds the form for the aliases of one account in a sheet and reports what has to change. open
 * fills the form from the entry, done compares the form with that entry through changesOf, and
 * save hands the difference to the parent. The chosen entry stays set after closing, so reopen can
 * show the form as it was left. Removing the mobile alias and deactivating have outputs of their
 * own, as the form covers just the id and the address.
 */
import {
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  inject,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { IPSProxyAlias } from '#api/records/transfers/proxies';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { QuestionComponent } from '#shared/results/question.component';
import { emailAddress } from '#shared/wording/email-address';
import { mobileNumber } from '#shared/wording/mobile-number';

import { changesOf, type IpsAccountEntry } from '../aliases';
import { IdSwitchComponent } from './id-switch.component';
import { IpsAliasFormModel } from './ips-form.models';

/** Edits the aliases of one account. Each opening starts from what is registered. */
@Component({
  selector: 'app-ips-edit-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    QuestionComponent,
    QuiButtonModule,
    IdSwitchComponent,
    QuiFormModule,
    QuiIconsModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  templateUrl: './ips-edit-sheet.component.html',
  styleUrl: '../../rows.scss',
})
export class IpsEditSheetComponent {
  /**
   * Required, so open, reopen and close throw if they are called before the view exists.
   */
  private readonly sheet = viewChild.required(GenericHubContainerComponent);

  /** The customer's national id. */
  readonly idNumber = input<string>();
  readonly save = output<{ entry: IpsAccountEntry; changes: IPSProxyAlias[] }>();
  readonly removeMobile = output<IpsAccountEntry>();
  readonly deactivate = output<IpsAccountEntry>();

  protected readonly emailAddress = emailAddress;
  protected readonly mobileNumber = mobileNumber;
  protected readonly form = new IpsAliasFormModel();
  protected readonly selectedIPSAccount = signal<IpsAccountEntry | undefined>(undefined);
  protected readonly showInputEmail = signal(false);

  constructor() {
    inject(DestroyRef).onDestroy(() => this.form.dispose());
  }

  open(entry: IpsAccountEntry): void {
    const { NATID, EMAIL } = entry.aliases;
    this.selectedIPSAccount.set(entry);
    this.showInputEmail.set(false);
    // The reset comes before the values, or it would wipe them.
    this.form.resetFields();
    this.form.setValues({ registerIdNumber: !!NATID, email: EMAIL?.aliasValue ?? '' });
    this.sheet().openHub();
  }

  /** Comes back with all that was entered. */
  reopen(): void {
    this.sheet().openHub();
  }

  close(): void {
    this.sheet().closeHub();
  }

  protected done(): void {
    const entry = this.selectedIPSAccount();
    // Comes before the check, so that the errors are visible when an invalid address stops the
    // saving.
    this.form.showErrorsInView();
    // An address that the bank has registered passes, whatever this form would say to it.
    if (!entry || (this.showInputEmail() && !this.form.getValid())) return;

    const { registerIdNumber, email } = this.form.getValues();
    // The registered value goes first: changesOf then finds it equal and sends nothing while the
    // switch stays on. For a new alias the customer's id is taken.
    const id = entry.aliases.NATID?.aliasValue ?? this.idNumber();
    // A switch turned off gives undefined, which asks for a removal. With the id 1000000016
    // registered, the switch off and the address unchanged, the result is one DES of 1000000016.
    const changes = changesOf(entry, { NATID: registerIdNumber ? id : undefined, EMAIL: email });
    this.close();
    // An unchanged form closes the sheet without an event.
    if (changes.length) this.save.emit({ entry, changes });
  }
}
