/*
 * Edits the nickname of the contract that is selected in the facade. The text field starts with
 * the present name and validates each change, and both the form and its button end in the same
 * submit method. A valid name goes to the bank through the facade, and the parent hears of it only
 * after that request has answered.
 */
import { ChangeDetectionStrategy, Component, DestroyRef, inject, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { nicknameValidator } from '#shared/forms/app-validators';
import { pageAction } from '#shared/page/page-action';

import { TakafulFacade } from '../takaful.facade';

/**
 * Shared by the validator and the counter beside the label, so that the limit shown is the limit
 * enforced.
 */
const NAME_LENGTH = 30;

/** Gives the selected contract another name. */
@Component({
  selector: 'app-edit-takaful-account-name-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiFormModule, QuiTextFieldModule, TranslatePipe],
  template: `
    <qui-form (submit)="submitNewAccountName()">
      <div class="column">
        <p>{{ 'private.veltra_takaful.editName.subtitle' | translate }}</p>
        <qui-text-field [model]="accountName">
          <ng-template #afterLabel
            ><bdi dir="ltr">{{ accountName.value.length }}/{{ tbMaxLength }}</bdi></ng-template
          >
        </qui-text-field>
        <qui-button
          type="full"
          typeStyle="primary"
          data-test="takaful-rename"
          [text]="'common.buttons.done' | translate"
          [disabled]="!accountName.getValid()"
          (execute)="submitNewAccountName()"
        />
      </div>
    </qui-form>
  `,
  styles: '.column { display: grid; grid-template-columns: minmax(0, 1fr); gap: var(--space-4); }',
})
export class EditTakafulAccountNameComponent {
  private readonly facade = inject(TakafulFacade);

  /** The new name, once the bank has stored it. */
  // eslint-disable-next-line @angular-eslint/no-output-native -- the name that the editor of an account's name has too
  readonly submit = output<string>();

  protected readonly tbMaxLength = NAME_LENGTH;
  /**
   * The present nickname is read once, at creation, so the contract must be selected before this
   * component is made. A contract without a nickname starts with an empty field.
   */
  protected readonly accountName = new QuiTextFieldModel({
    id: 'accountName',
    label: translated('private.veltra_takaful.editName.label'),
    defaultValue: this.facade.selectedTakafulAccount?.nickName ?? '',
    validators: [QuiValidators.required, QuiValidators.maxLength(NAME_LENGTH), nicknameValidator],
  });
  /**
   * The callback reads the field when the action runs, not when it is set up. Spaces at either end
   * are cut from the name that is sent and from the one that is emitted, while the counter still
   * includes them.
   */
  private readonly rename = pageAction(() => this.facade.postUpdateNickname(this.accountName.value.trim()), {
    next: () => this.submit.emit(this.accountName.value.trim()),
  });

  constructor() {
    // Errors are brought into view as soon as there is some text. A field that is blank or holds
    // only spaces does not trigger this, so emptying it to type a new name is not answered with an
    // error at once.
    this.accountName.valueChange$.subscribe((text) => text.trim() && this.accountName.showErrorsInView());
    // The model is created by hand, so it has to be disposed of together with the component.
    inject(DestroyRef).onDestroy(() => this.accountName.dispose());
  }

  /**
   * The check is repeated here because the form's own submit reaches this method without passing
   * the button, which is disabled for an invalid name.
   */
  protected submitNewAccountName(): void {
    if (this.accountName.getValid()) this.rename.run();
  }
}
