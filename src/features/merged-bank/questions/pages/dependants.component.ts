/*
 * Asks for one national ID and passes it on with the inherited `proceed`. The form is tied to the
 * `lookup` part of the shared answers, and the page component gets the form as a whole, so this
 * view adds no logic of its own beyond the field it shows.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';

import { hinted, idField } from '../fields';
import { QuestionPage } from './question-page';

class DependantsFormModel extends QuiFormModel {
  readonly nationalID = hinted(
    idField('public.auth.components.forgotPassword.nationalId.label'),
    'public.auth.components.forgotPassword.nationalId.placeholder',
  );

  constructor() {
    super();
    // Fields declared in a subclass are set only after `super()` returns, so `init()` has to be
    // called here, where `nationalID` already exists.
    this.init();
  }
}

/** The ID by which the bank looks the customer's dependants up. */
@Component({
  selector: 'app-activate-account-dependants-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiTextFieldModule],
  template: `
    <app-page
      canCancel
      [barTitle]="texts.barTitle"
      heading="private.activateAccount.dependants.title"
      lead="private.activateAccount.dependants.subtitle"
      nextText="public.forgotCredentials.buttons.next"
      [form]="form"
      (next)="proceed.run()"
    >
      <qui-text-field [model]="form.nationalID" />
    </app-page>
  `,
})
export class ActivateAccountDependantsViewComponent extends QuestionPage {
  protected readonly form = new DependantsFormModel().keepIn(this.answers.lookup);
}
