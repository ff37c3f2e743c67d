/*
 * Lets the customer activate, rename or remove one beneficiary. A parent calls `open` with the
 * record, which fills the signal that the menu rows, the name and both requests read from. The
 * chosen row then leads to the callback hub, the nickname form or the removal question. When the
 * bank has accepted a change, the matching dialog closes and the parent hears of it through
 * `renamed` or `changed`; the list itself is the parent's to update.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { Beneficiary } from '#api/records/transfers/beneficiary';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { fieldRule } from '#shared/forms/field-rule';
import { type MenuRow } from '#shared/menu/menu-list.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { OptionsSheetComponent } from '#shared/menu/options-sheet.component';
import { pageAction } from '#shared/page/page-action';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';
import { QuestionComponent } from '#shared/results/question.component';

import { ACTIVE, nameOrNumberOf } from '../beneficiary-facts';
import { beneficiaryActivationOptions, beneficiaryManagementOptions, tabOf } from '../transfers.options';
import { BeneficiariesFacade } from './beneficiaries.facade';
import { NewBeneficiaryCallbackComponent } from './new-beneficiary-callback.component';
import { nicknameRules } from './nickname-rules';

const { Rename, Remove } = MenuOptionIds.Transfers.Beneficiaries.Manage;
const activation: MenuRow = { id: 'Activate', icon: 'phone', text: 'private.transfers.beneficiarySelection.activate' };

/** What can be done with a beneficiary besides paying: activate, rename, remove. */
@Component({
  selector: 'app-beneficiary-options',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    GenericInfoModalComponent,
    NewBeneficiaryCallbackComponent,
    OptionsSheetComponent,
    QuestionComponent,
    QuiButtonModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  host: { hidden: '' },
  templateUrl: './beneficiary-options.component.html',
})
export class BeneficiaryOptionsComponent {
  private readonly facade = inject(BeneficiariesFacade);
  private readonly menu = inject(MenuOptionsFacade);
  /**
   * Required view queries throw when they are read before the view exists, so they are read in
   * handlers and not in the constructor. For the same reason a parent must not call `open` before
   * this component has been rendered.
   */
  private readonly beneficiaryOptionsHub = viewChild.required(OptionsSheetComponent);
  private readonly beneficiaryEditHub = viewChild.required<GenericHubContainerComponent>('edit');
  private readonly callbackHub = viewChild.required<GenericHubContainerComponent>('callback');
  private readonly removeBeneficiaryModal = viewChild.required(QuestionComponent);
  private readonly removeBeneficiarySuccessModal = viewChild.required(GenericInfoModalComponent);

  /** The list is out of date. */
  readonly changed = output();
  /** The one that was opened, and as it is called now. */
  readonly renamed = output<{ from: Beneficiary; to: Beneficiary }>();

  /**
   * An empty record until the first `open`, so that the computed values below need no check for a
   * missing beneficiary.
   */
  protected readonly beneficiary = signal(new Beneficiary());
  protected readonly name = computed(() => nameOrNumberOf(this.beneficiary()));
  protected readonly options = computed((): MenuRow[] => {
    const { status, type } = this.beneficiary();
    // An active beneficiary ends the check at once, without asking the menu. For any other status,
    // the activation feature of the tab for its type decides.
    const canActivate =
      status !== ACTIVE && this.menu.getEnabledFeatures(beneficiaryActivationOptions, tabOf(type)?.activation ?? '');
    // Activation comes first when it is possible; the management rows follow in the order that the
    // menu gives them.
    return [...(canActivate ? [activation] : []), ...this.menu.getAvailableFeatures(beneficiaryManagementOptions)];
  });

  /**
   * The last rule compares trimmed text with the current nickname: for a beneficiary called
   * "Home", typing "Home " still counts as unchanged.
   */
  protected readonly nickname = new QuiTextFieldModel({
    label: translated('private.transfers.editBeneficiary.nickname'),
    validators: [
      ...nicknameRules,
      fieldRule(
        'newNickname',
        'private.transfers.editBeneficiary.unchanged',
        (name) => name.trim() !== this.beneficiary().nickName,
      ),
    ],
  });
  /**
   * The request and the `renamed` event both take the name from here, so the parent gets the same
   * trimmed text as the bank.
   */
  private readonly newNickname = computed(() => this.nickname.value.trim());

  protected readonly rename = pageAction(() => this.facade.updateNickname(this.beneficiary(), this.newNickname()), {
    next: () => {
      this.beneficiaryEditHub().closeHub();
      const from = this.beneficiary();
      // The new nickname comes after the spread and so replaces the old one. `to` is a new record,
      // which leaves `from` as it was for the parent to find in its list. The signal keeps the old
      // record until the next `open`.
      this.renamed.emit({ from, to: new Beneficiary({ ...from.json(), nickName: this.newNickname() }) });
    },
  });
  /**
   * Runs once the question is answered. Success closes the question before the confirmation opens,
   * and `changed` carries no record because the parent has to load the list again.
   */
  protected readonly remove = pageAction(() => this.facade.removeBeneficiary(this.beneficiary()), {
    next: () => {
      this.removeBeneficiaryModal().close();
      this.removeBeneficiarySuccessModal().open();
      this.changed.emit();
    },
  });

  constructor() {
    // The field model is created by hand and not by Angular, so it has to be disposed of together
    // with the component.
    inject(DestroyRef).onDestroy(() => this.nickname.dispose());
  }

  /**
   * The record is set before the sheet opens, so the rows are those of this beneficiary and not of
   * the one before.
   */
  open(beneficiary: Beneficiary): void {
    this.beneficiary.set(beneficiary);
    this.beneficiaryOptionsHub().open();
  }

  /**
   * Takes the id of a row from `options`; an id that matches none of the three does nothing.
   */
  protected choose(id: string): void {
    if (id === activation.id) this.callbackHub().openHub();
    if (id === Remove) this.removeBeneficiaryModal().open();
    if (id === Rename) {
      // The reset comes first, so what was typed or shown as an error for another beneficiary is
      // gone before the current nickname is filled in. A missing nickname gives an empty field.
      this.nickname.resetField();
      this.nickname.value = this.beneficiary().nickName ?? '';
      this.beneficiaryEditHub().openHub();
    }
  }

  protected submitNickname(): void {
    // Errors are shown before the check, so a press that sends nothing still tells the customer
    // why.
    this.nickname.showErrorsInView();
    if (this.nickname.getValid()) this.rename.run();
  }
}
