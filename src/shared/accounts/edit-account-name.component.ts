import {
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  effect,
  inject,
  input,
  output,
  untracked,
} from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { finalize } from 'rxjs';

import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';

import { LinkPause } from '../links/link-pause';
import { AccountsFacade } from './accounts.facade';

/** Gives the selected account another name. The sheet around it has the button that calls `submitNewAccountName`. */
@Component({
  selector: 'app-edit-account-name-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiFormModule, QuiTextFieldModule],
  template: `<qui-form (submit)="submitNewAccountName()"><qui-text-field [model]="name" /></qui-form>`,
})
export class EditAccountNameComponent {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly linkPause = inject(LinkPause);

  /** The longest name. */
  readonly tbMaxLength = input(30);

  /** Whether the name can be stored. */
  readonly isEditFormValid = output<boolean>();
  /** The new name, once it is stored. */
  // eslint-disable-next-line @angular-eslint/no-output-native -- screens know it by this name
  readonly submit = output<string>();

  /** Another account may be selected while the customer types. */
  private readonly account = this.accountsFacade.selectedAccount;
  protected readonly name = new QuiTextFieldModel({
    label: inject(TranslateService).instant('components.edit_account_name.label') as string,
    defaultValue: this.account?.nickName ?? '',
  });
  private isSaving = false;

  constructor() {
    effect(() => {
      const validators = [QuiValidators.required, QuiValidators.maxLength(this.tbMaxLength())];
      untracked(() => this.name.setValidators(validators));
    });
    effect(() => this.isEditFormValid.emit(this.name.getValid()));
    inject(DestroyRef).onDestroy(() => this.name.dispose());
  }

  submitNewAccountName(): void {
    this.name.showErrorsInView();
    if (this.isSaving || !this.name.getValid()) return;
    const name = this.name.value.trim();
    this.isSaving = true;
    this.linkPause
      .during(this.accountsFacade.updateNickname(name, this.account?.id))
      .pipe(finalize(() => (this.isSaving = false)))
      .subscribe(() => this.submit.emit(name));
  }
}
