/*
 * Combines a form for the new PIN with a sheet for the code that goes to the phone. register hands
 * the PIN to the facade; success marks onboarding as complete, sets showHub in the login facade
 * and returns the confirm event, while a failure goes to FailedAttempt. The page relies on
 * createUserFormData, which the page for the user name and password fills in before.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiPasswordFieldModule } from '#kit/forms/password-field/password-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { OtpSheetComponent } from '#shared/login-code/otp-sheet.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { LoginFacade } from '#shared/session/login.facade';
import { AppStoreService } from '#shared/storage/app-store.service';

import { BankProblemComponent } from '../../../bank-problem.component';
import { FailedAttempt } from '../../../errors/failed-attempt';
import { countryCodeOf } from '../../mobile-number';
import { OnBoardingFacade } from '../../onboarding.facade';
import { PhoneBankingPinForm } from './phone-banking-pin.form';

/** The last thing to choose: the PIN for calls to the bank. After the code on the customer's phone all is made. */
@Component({
  selector: 'app-phone-banking-pin',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    OtpSheetComponent,
    PageComponent,
    BankProblemComponent,
    QuiFormLayoutModule,
    QuiIconsModule,
    QuiPasswordFieldModule,
  ],
  templateUrl: './phone-banking-pin.component.html',
  styles: '.right { color: var(--good-700); }',
})
export class PhoneBankingPinComponent {
  private readonly failedAttempt = inject(FailedAttempt);
  private readonly loginFacade = inject(LoginFacade);
  private readonly store = inject(AppStoreService);
  private readonly translate = inject(TranslateService);
  protected readonly facade = inject(OnBoardingFacade);
  /**
   * A required view query throws when it is read before the view exists, so don't use it in the
   * constructor or in a field initializer.
   */
  protected readonly sheet = viewChild.required(OtpSheetComponent);

  protected readonly form = new PhoneBankingPinForm(this.translate);
  /**
   * Put together once, when the component is created, so the phone must be in the facade by then.
   * The country code is taken out of a translated text.
   */
  protected readonly phoneNumber =
    countryCodeOf(this.translate.instant('public.onboarding.createUser.phoneExtension')) +
    this.facade.createUserFormData.phone;
  /** After the right code. */
  protected readonly register = pageAction(() => this.facade.createUserPinCode(this.form.newPinCodeText.value), {
    next: () => {
      // The welcome page sets the same key when somebody goes to log in, so a change of the key
      // has to be made in both places.
      this.store.setItem('onboarding-complete', true);
      this.loginFacade.showHub = true;
      return { name: FlowEvents.Confirm };
    },
    // What tell() returns is passed back to pageAction.
    failed: (failure) => this.failedAttempt.tell(failure),
  });
}
