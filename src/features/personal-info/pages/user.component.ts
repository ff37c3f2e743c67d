/*
 * Lets the customer pick a new username and checks while typing whether it is free. Each change of
 * the field goes through the form's validators first, and only a valid name is looked up. The
 * result drives both the check icon and whether the page lets the customer go on. Saving runs the
 * facade's transaction with the name in the field and then sends the Confirm event.
 */
import { ChangeDetectionStrategy, Component, ErrorHandler, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { catchError, EMPTY, Observable, startWith, switchMap, tap } from 'rxjs';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { listed } from '#shared/forms/field-rule';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { PersonalInfoFacade } from '../personal-info.facade';

class PersonalInfoManageUserForm extends QuiFormModel {
  /**
   * The listed rules each test one thing: "abc12" fails the first for having five characters,
   * "123456" the second for having no letter, and "abc_123" the third for its underscore. "abc123"
   * passes all three.
   */
  readonly userID = new QuiTextFieldModel({
    id: 'userID',
    label: translated('private.personalInfoManage.edit_user.label'),
    validators: [
      listed('minLength', 'common.validators.min_length', (text) => /.{6}/.test(text)),
      listed('includeCharacters', 'common.validators.english_alphabetic', (text) => /[a-z]/i.test(text)),
      listed('latin', 'common.validators.special_characters', (text) => /^[a-z\d]+$/i.test(text)),
      QuiValidators.required,
      QuiValidators.maxLength(20),
      QuiValidators.alphaNumeric,
    ],
  });

  constructor() {
    super();
    this.init();
  }
}

/** A new username, which is looked up while it is typed. */
@Component({
  selector: 'app-personal-info-manage-user',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiIconsModule, QuiTextFieldModule],
  template: `
    <app-page
      heading="private.personalInfoManage.edit_user.title"
      lead="private.personalInfoManage.edit_user.subtitle"
      nextText="private.personalInfoManage.edit_user.save"
      [form]="form"
      [canGoOn]="isFreeUsername()"
      (next)="change.run()"
    >
      <qui-text-field [model]="form.userID">
        <ng-template #afterInside>
          @if (isFreeUsername()) {
            <qui-icon icon="check" />
          }
        </ng-template>
      </qui-text-field>
    </app-page>
  `,
})
export class PersonalInfoManageUserComponent {
  private readonly errorHandler = inject(ErrorHandler);
  private readonly facade = inject(PersonalInfoFacade);
  private readonly translate = inject(TranslateService);

  protected readonly form = new PersonalInfoManageUserForm();
  /**
   * Each change sets this to false at once through startWith, so an earlier name's tick can't
   * vouch for the new one. switchMap also drops a lookup still under way, so a late answer for
   * "abc123" can't count for "abc1234".
   */
  protected readonly isFreeUsername = toSignal(
    this.form.userID.valueChange$.pipe(switchMap((name) => this.checkUsername(name).pipe(startWith(false)))),
    { initialValue: false },
  );
  protected readonly change = pageAction(() => this.facade.changeUserIdTransaction(this.form.userID.value), {
    next: FlowEvents.Confirm,
  });

  private checkUsername(name: string): Observable<boolean> {
    const field = this.form.userID;
    // Cleared before anything else, so the message about the previous name doesn't stay with the
    // new one.
    field.customErrors = '';
    // An invalid name costs no request. Nothing follows the false from startWith, so the customer
    // can't go on.
    if (!field.getValid()) return EMPTY;
    return this.facade.getIsFreeByUsername(name).pipe(
      tap((isFree) => {
        // A taken name shows this message, and the false is also passed on, which keeps the page
        // from going on.
        if (!isFree) field.customErrors = this.translate.instant('private.personalInfoManage.edit_user.error');
      }),
      catchError((failure: unknown) => {
        // Caught inside the inner stream, since an error that reached toSignal would end the
        // lookups and be thrown when the signal is read. The name counts as not free until the
        // field changes again.
        this.errorHandler.handleError(failure);
        return EMPTY;
      }),
    );
  }
}
