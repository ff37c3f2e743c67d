import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { AppStoreService } from '#shared/storage/app-store.service';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiPasswordFieldModule } from '#kit/forms/password-field/password-field.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { LoginFacade } from '#shared/session/login.facade';
import { OtpSheetComponent } from '../../../auth/otp/otp-sheet.component';
import { BankQuestion } from '../../../bank-question';
import { FailedAttempt } from '../../../errors/failed-attempt';
import { QuestionPageComponent } from '../../../question-page.component';
import { countryCodeOf } from '../../mobile-number';
import { OnBoardingFacade } from '../../onboarding.facade';
import { PhoneBankingPinForm } from './phone-banking-pin.form';

/** The last thing to choose: the PIN for calls to the bank. After the code on the customer's phone all is made. */
@Component({
  selector: 'app-phone-banking-pin',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    OtpSheetComponent,
    QuestionPageComponent,
    QuiFormLayoutModule,
    QuiIconsModule,
    QuiPasswordFieldModule,
    TranslatePipe,
  ],
  providers: [BankQuestion, BusyIndicatorService],
  templateUrl: './phone-banking-pin.component.html',
  styles: '.right { color: var(--good-700); }',
})
export class PhoneBankingPinComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly failedAttempt = inject(FailedAttempt);
  private readonly loginFacade = inject(LoginFacade);
  private readonly question = inject(BankQuestion);
  private readonly store = inject(AppStoreService);
  private readonly translate = inject(TranslateService);
  protected readonly facade = inject(OnBoardingFacade);
  protected readonly sheet = viewChild.required(OtpSheetComponent);

  protected readonly events = FlowEvents;
  protected readonly form = new PhoneBankingPinForm(this.translate);
  protected readonly phoneNumber =
    countryCodeOf(this.translate.instant('public.onboarding.createUser.phoneExtension')) +
    this.facade.createUserFormData.phone;

  protected send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }

  /** The code was right. */
  protected register(): void {
    this.question.ask(
      this.facade.createUserPinCode(this.form.newPinCodeText.value),
      () => {
        this.store.setItem('onboarding-complete', true);
        this.loginFacade.showHub = true;
        this.send(FlowEvents.Confirm);
      },
      (failure) => this.failedAttempt.tell(failure),
    );
  }
}
