import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  inject,
  input,
  output,
  signal,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { countdown } from '#core/records/countdown';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { mobileNumber } from '#shared/wording/mobile-number';

import { type CallStage, callStage, clockText } from '../application/call-stage';
import { CallbackFacade } from '../application/callback.facade';
import { PersonalFinanceFacade } from '../personal-finance.facade';
import { isPending, isTopUp } from '../personal-finance.types';
import { CustomerCareButtonComponent } from './customer-care-button.component';

const nextCall = {
  icon: 'phone',
  heading: 'private.personalFinance.second_callback_call.title',
  text: 'private.personalFinance.second_callback_call.subtitle',
};

const messages: Record<CallStage, { icon: string; heading: string; text: string }> = {
  first: nextCall,
  second: nextCall,
  completed: {
    icon: 'check',
    heading: 'private.personalFinance.top_up.verification_completed.title',
    text: 'private.personalFinance.verification_callback.completed',
  },
  cancelled: {
    icon: 'info-circle',
    heading: 'private.personalFinance.callback_rejection.cancelled_title',
    text: 'private.personalFinance.callback_rejection.cancelled_subtitle',
  },
  requestAgain: {
    icon: 'info-circle',
    heading: 'private.personalFinance.callback_rejection.missed_title',
    text: 'private.personalFinance.callback_rejection.missed_subtitle',
  },
};

/** Where the bank's verification calls stand, and what the customer can do about it. */
@Component({
  selector: 'app-pf-callback',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CustomerCareButtonComponent,
    LoadingComponent,
    MissingContentComponent,
    QuiButtonModule,
    QuiIconsModule,
    TranslatePipe,
  ],
  templateUrl: './callback.component.html',
  styleUrl: './callback.component.scss',
})
export class PfCallbackComponent {
  private readonly facade = inject(CallbackFacade);
  private readonly finances = inject(PersonalFinanceFacade);

  /** The documents have just been signed. */
  readonly firstCallback = input(false, { transform: booleanAttribute });
  readonly callMeNow = output();
  readonly verificationCompleted = output();
  readonly viewDocuments = output();
  readonly applyAgain = output();
  /** The application is no longer pending. */
  readonly decided = output();

  protected readonly messages = messages;
  protected readonly clockText = clockText;
  protected readonly isRequested = signal(false);
  protected readonly calls = pageLoad(() => this.facade.loadOutBoundCallDetails());
  protected readonly secondsLeft = signal(0);
  private readonly details = computed(() => this.calls.value()?.details);

  protected readonly stage = computed(() => {
    const calls = this.calls.value();
    return calls && callStage(calls.application, calls.details, this.firstCallback());
  });
  protected readonly textParams = computed(() => {
    const number = mobileNumber(this.details()?.phoneNumber);
    return { subtitle: number ? `\u2066${number}\u2069` : '' };
  });
  protected readonly attempts = computed(() => {
    const { currentCallCount = 0, maxAttemptsCount = 0 } = this.details() ?? {};
    return Array.from({ length: maxAttemptsCount }, (_, attempt) => attempt < currentCallCount);
  });
  protected readonly mayAskForCall = computed(() => {
    const { CallBackNew, CallBackTopUp } = MenuOptionIds.Finance.Dashboard.PersonalFinance.Buttons;
    return this.finances.offers(isTopUp(this.calls.value()?.application) ? CallBackTopUp : CallBackNew);
  });

  protected readonly requestCall = pageAction(() => this.facade.doActivationCallbackNewPf(this.calls.value()!), {
    next: () => {
      this.isRequested.set(true);
      this.callMeNow.emit();
    },
  });

  constructor() {
    this.finances.hasSeenCallback = true;
    effect((onCleanup) => {
      const stage = this.stage();
      if (stage && !isPending(this.calls.value()?.application)) this.decided.emit();
      if (stage === 'completed') this.verificationCompleted.emit();
      const dueAt = stage === 'first' || stage === 'second' ? Date.parse(this.details()?.nextCallTime ?? '') : NaN;
      const seconds = Math.max(0, Math.ceil((dueAt - Date.now()) / 1000) || 0);
      // Once the call is due, the bank has news.
      const clock = countdown(seconds).subscribe({
        next: (left) => this.secondsLeft.set(left),
        complete: () => seconds && this.calls.refresh(),
      });
      onCleanup(() => clock.unsubscribe());
    });
  }

  /** The bank may go on listing the application for a while. */
  protected giveUp(): void {
    const { application } = this.calls.value()!;
    this.finances.giveUp(application);
    if (isPending(application)) this.decided.emit();
    this.applyAgain.emit();
  }
}
