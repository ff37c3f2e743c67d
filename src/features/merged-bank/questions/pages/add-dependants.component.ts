/*
 * Lets the customer enter dependants beside those that the bank has found, with one form for each
 * entry. The forms are built on drafts held in the shared answers, while the lists to choose from
 * are loaded by each form for itself. Next turns the entries that count into dependants, stores
 * them in the answers and only then proceeds; the activation facade later sends them together with
 * the found ones.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { codeField, describeCode } from '#shared/reference/code-field';
import { CommonFacade } from '#shared/reference/common.facade';

import { type Dependant, type DependantDraft } from '../answers';
import { dependentList, hinted, idField, loadLists, textField } from '../fields';
import { DependentFieldComponent } from './dependent-field.component';
import { EntryList } from './entry-list';
import { EntryPanelComponent } from './entry-panel.component';
import { QuestionPage } from './question-page';

/**
 * The field initializers call inject(), so `new` works only within an injection context. That
 * holds for an entry added by a tap as much as for the first ones.
 */
class ActivateAccountAddDependantsForm extends QuiFormModel {
  private readonly commonFacade = inject(CommonFacade);

  readonly relationShipType = codeField(
    'private.activateAccount.addDependantsFormView.inputs.relationShipType.label',
    'private.activateAccount.addDependantsFormView.inputs.relationShipType.placeholder',
  );
  readonly relationShip = codeField(
    'private.activateAccount.addDependantsFormView.inputs.relationShip.label',
    'private.activateAccount.addDependantsFormView.inputs.relationShip.placeholder',
  );
  readonly dependentName = hinted(
    textField('private.activateAccount.addDependantsFormView.inputs.dependentName.label'),
    'private.activateAccount.addDependantsFormView.inputs.dependentName.placeholder',
  );
  readonly dependentIdType = codeField(
    'private.activateAccount.addDependantsFormView.inputs.dependentIdType.label',
    'private.activateAccount.addDependantsFormView.inputs.dependentIdType.placeholder',
  );
  /**
   * Follows the shared national ID rules instead of the plain required rule that the name has.
   */
  readonly dependentIdNumber = hinted(
    idField('private.activateAccount.addDependantsFormView.inputs.dependentIdNumber.label'),
    'private.activateAccount.addDependantsFormView.inputs.dependentIdNumber.placeholder',
  );

  /**
   * Has to stand below the two fields that it is given, as initializers run from top to bottom. A
   * type restored from a draft keeps its relationship; changing the type afterwards empties the
   * relationship and loads the list for the new type.
   */
  readonly relationships = dependentList(this.relationShipType, this.relationShip, (type) =>
    this.commonFacade.getRelationShip(type),
  );
  /**
   * The order of the pairs matters: `toDependant` reads the ID types as the first list. Neither
   * field gets its choices until both requests have answered.
   */
  readonly lists = pageLoad(() =>
    loadLists(
      [this.dependentIdType, this.commonFacade.getDependentIDType()],
      [this.relationShipType, this.commonFacade.getRelationShipType()],
    ),
  );

  constructor() {
    super();
    // Can't move into the base constructor: the fields of this class don't exist until super() has
    // returned.
    this.init();
  }

  /**
   * One filled field is enough to make the entry count, and then the whole of it has to be valid.
   */
  get isUntouched(): boolean {
    return !Object.values<unknown>(this.getValues()).some(Boolean);
  }

  /**
   * The spread brings the codes as chosen, and the two descriptions are looked up in the lists
   * that this form has loaded.
   */
  toDependant(): Dependant {
    return {
      ...this.getValues(),
      realationShip: describeCode(this.relationships.value(), this.relationShip.value),
      dependentIdTypeDescription: describeCode(this.lists.value()?.[0], this.dependentIdType.value),
    };
  }
}

/** Dependants that the bank does not know of. */
@Component({
  selector: 'app-activate-account-add-dependants-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AcceptTermsComponent,
    DependentFieldComponent,
    EntryPanelComponent,
    PageComponent,
    QuiButtonModule,
    QuiDropdownFieldModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      [barTitle]="texts.barTitle"
      heading="private.activateAccount.addDependantsFormView.title"
      [lead]="
        foundCount
          ? 'private.activateAccount.addDependantsFormView.optional'
          : 'private.activateAccount.addDependantsFormView.subtitle'
      "
      nextText="common.buttons.next"
      [canGoOn]="isValid() && !!terms.value"
      (next)="next()"
    >
      @for (form of list.forms(); track form) {
        <app-entry-panel
          heading="private.activateAccount.addDependantsFormView.dependant"
          [list]="list"
          [index]="$index"
          [offset]="foundCount"
          [isLeftOut]="!entered().includes(form)"
        >
          <app-dependent-field [model]="form.relationShipType" [list]="form.lists" />
          <app-dependent-field [model]="form.relationShip" [list]="form.relationships" />
          <qui-text-field [model]="form.dependentName" />
          <qui-dropdown-field [model]="form.dependentIdType" />
          <qui-text-field [model]="form.dependentIdNumber" />
        </app-entry-panel>
      }
      <qui-button
        type="compact"
        leftIcon="plus"
        [text]="'private.activateAccount.addDependantsFormView.addDependant' | translate"
        (execute)="list.add()"
      />
      <app-accept-terms
        aboveAction
        [model]="terms"
        [text]="'private.activateAccount.taxResidencyView.acceptTandC' | translate"
        [linkText]="'private.activateAccount.taxResidencyView.learnMore' | translate"
      />
    </app-page>
  `,
})
export class ActivateAccountAddDependantsViewComponent extends QuestionPage {
  /**
   * Read once when the page is created. It numbers the entries after the found ones, picks the
   * lead text and decides whether an entry may stay blank.
   */
  protected readonly foundCount = this.answers.foundDependants.length;
  protected readonly list = new EntryList<DependantDraft, ActivateAccountAddDependantsForm>(
    this.answers.dependantDrafts,
    (draft) => new ActivateAccountAddDependantsForm().keepIn(draft),
  );
  /** Beside those that the bank has found, an untouched entry counts as none. */
  protected readonly entered = computed(() =>
    this.list.forms().filter((form) => !this.foundCount || !form.isUntouched),
  );
  /**
   * With two found dependants and one untouched entry, `entered` is empty and every() answers
   * true, so only the terms still hold Next back. With none found, the same blank entry counts,
   * and its required name keeps Next closed.
   */
  protected readonly isValid = computed(() => this.entered().every((form) => form.getValid()));

  /**
   * Replaces the earlier result instead of adding to it, so coming back and pressing Next again
   * doubles nobody. With no entry that counts, it stores an empty list, which also clears
   * dependants from an earlier pass.
   */
  protected next(): void {
    this.answers.addedDependants = this.entered().map((form) => form.toDependant());
    this.proceed.run();
  }
}
