/*
 * Sums up the request and sends it in one of two ways. For a country outside the GCC a single
 * action issues the authorisation. For a GCC country the first action posts it and asks for a
 * code, and a second one confirms it with that code. Between the two, the draft's openGcc
 * remembers how far the request got, so a new attempt can go on from there. Refusals of these
 * three actions meet in handleRefusal, which depends on whether the draft is already committed.
 */
import { ChangeDetectionStrategy, Component, computed, ErrorHandler, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { concatMap, of, tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { QuiTextModule } from '#kit/display/text/text.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { QuestionComponent } from '#shared/results/question.component';
import { toFailedPage } from '#shared/results/to-failed-page';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { DoneLinkComponent } from '../../parts/done-link.component';
import { payerRow } from '../../parts/payer-load';
import { TermsBoxComponent } from '../../parts/terms-box.component';
import { privateAutoLeaseDriveAbroad } from '../../vehicles.flow-names';
import { countryName } from '../abroad-draft';
import { AutoLeaseDriveAbroadFacade } from '../drive-abroad.facade';
import { GccAuthorisationFacade } from '../gcc-authorisation.facade';
import { NonGccAuthorisationFacade } from '../non-gcc-authorisation.facade';
import { abroadRows } from './abroad-rows';
import { AbsherCodeComponent } from './absher-code.component';

const { steps } = privateAutoLeaseDriveAbroad;

/** The whole request once more, and the button that sends it. */
@Component({
  selector: 'app-auto-lease-drive-abroad-payment-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AbsherCodeComponent,
    DetailRowsComponent,
    DoneLinkComponent,
    GenericHubContainerComponent,
    MoneyPipe,
    PageComponent,
    QuestionComponent,
    QuiTextModule,
    ReviewFactsComponent,
    TermsBoxComponent,
    TranslatePipe,
  ],
  templateUrl: './payment.component.html',
})
export class AutoLeaseDriveAbroadPaymentViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly gcc = inject(GccAuthorisationFacade);
  private readonly nonGcc = inject(NonGccAuthorisationFacade);
  private readonly otpHub = viewChild.required<GenericHubContainerComponent>('otpHub');
  private readonly rows = abroadRows();

  protected readonly draft = inject(AutoLeaseDriveAbroadFacade).draft;
  protected readonly form = new TermsAcceptanceFormModel();
  protected readonly nonORLAAccountPayment = !this.draft.payer.account();
  /**
   * Built once with the component, so the country's name stays in the language that was current
   * then. The inject call inside the list works only because field initialisers run in an
   * injection context; it could not move into a later callback.
   */
  protected readonly trip: DetailRow[] = [
    { id: 'driver', label: 'private.autoLeaseDriveAbroad.payment.driver', value: this.draft.driver.driverName },
    {
      id: 'country',
      label: 'private.autoLeaseDriveAbroad.common.inputs.country',
      value: countryName(this.draft.trip.country, inject(TranslateService).getCurrentLang()),
    },
    this.rows.dates(this.draft.startDate, this.draft.endDate),
    payerRow('private.autoLeaseDriveAbroad.common.inputs.from', this.draft.payer),
    { id: 'total', label: 'private.autoLeaseDriveAbroad.payment.total', value: this.draft.quote?.total, isTotal: true },
  ];
  protected readonly sponsor = this.draft.needsSponsor ? this.rows.sponsor(this.draft.sponsor) : [];
  /**
   * Either sign is enough: a paid fee or a confirmed id. It is computed from signals, so it can
   * turn true while the page is open, for instance when an attempt gets as far as the fee and then
   * fails.
   */
  protected readonly isPartlyDone = computed(
    () => this.draft.submission.fee() === 'paid' || !!this.draft.confirmedId(),
  );
  /**
   * False from the opening of the sheet until askForCode has delivered the lifetime of the code.
   */
  protected readonly mfaReady = signal(false);
  protected readonly otpExpireTime = signal(0);

  protected readonly submit = pageAction(() => this.nonGcc.newIssueDriveAbroadAuth(this.draft), {
    flow: privateAutoLeaseDriveAbroad,
    next: 'success',
    refused: (failure) => this.handleRefusal(failure),
  });
  /**
   * Runs while the sheet is already open, which is why every way out without a code has to close
   * it. The lifetime is requested only after the post has answered, and only if isSuccessMfa is
   * set; otherwise the answer to the post is passed on as it is.
   */
  private readonly askForCode = pageAction(
    () =>
      this.gcc.postNewIssueDrivingAuthGccCountry(this.draft).pipe(
        concatMap((check) => (check.isSuccessMfa ? this.gcc.getCorrelationId(this.draft) : of(check))),
        // It completes without a value when the customer decides against a second request.
        tap({ error: () => this.otpHub().closeHub(), complete: () => this.otpHub().closeHub() }),
      ),
    {
      flow: privateAutoLeaseDriveAbroad,
      next: (seconds) => {
        this.otpExpireTime.set(Number(seconds));
        this.mfaReady.set(true);
      },
      cancelled: () => this.otpHub().closeHub(),
      refused: (failure) => this.handleRefusal(failure),
    },
  );
  protected readonly resend = pageAction(
    () => {
      // A signal that is set to an equal value notifies nobody. If the first code held 120 seconds
      // and the second does too, the countdown would not start again; going from 120 to 0 and back
      // to 120 makes it a change.
      this.otpExpireTime.set(0);
      return this.gcc.getCorrelationId(this.draft);
    },
    { next: (seconds) => this.otpExpireTime.set(seconds) },
  );
  /**
   * The code can be one that was just typed or, through onPay, the one kept in the draft from an
   * earlier attempt.
   */
  protected readonly executePatch = pageAction(
    (code: string) => {
      // The facade is called before the sheet closes, so whatever it reads from the draft during
      // the call is read before anything that reacts to the closing. The returned stream is only
      // subscribed to afterwards.
      const confirmation$ = this.gcc.patchNewIssueDrivingAuthGccCountry(this.draft, code);
      this.otpHub().closeHub();
      return confirmation$;
    },
    { flow: privateAutoLeaseDriveAbroad, next: 'success', refused: (failure) => this.handleRefusal(failure) },
  );

  /**
   * Chooses the way by the country and by how far an earlier attempt got. Outside the GCC the
   * request is submitted directly. In the GCC, a code kept in openGcc is sent again, with no new
   * sheet; without one, or without an open authorisation, the sheet opens and the request starts
   * with askForCode.
   */
  protected onPay(): void {
    const sentCode = this.draft.openGcc()?.otpCode;
    if (!this.draft.isGccCountry) this.submit.run();
    else if (sentCode) this.executePatch.run(sentCode);
    else this.openOtpHub();
  }

  protected leave(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }

  /** An authorisation whose code was sent stays, until the bank has said what became of it. */
  protected dropUnsent(): void {
    // Returning the same object leaves the signal unchanged. Once openGcc is undefined, the next
    // payment opens the sheet again instead of confirming.
    this.draft.openGcc.update((open) => (open?.otpCode ? open : undefined));
  }

  private openOtpHub(): void {
    // On a second opening this would still be true from the code before.
    this.mfaReady.set(false);
    // The fee may be paid already: only Cancel gives the request up, never a slip of the thumb.
    this.otpHub().openHub({ goBack: () => undefined });
    // Comes after the opening, so that a request that fails at once finds an open sheet to close.
    this.askForCode.run();
  }

  /**
   * Once the draft is committed, the failure goes to the error handler and no event is returned;
   * openGcc stays, so that onPay can go on with the same authorisation. Before that point nothing
   * is worth keeping: openGcc is emptied, and the failure becomes the event that leads to the
   * unsuccessful step.
   */
  private handleRefusal(failure: unknown): FlowEvent<'unsuccessful'> | void {
    if (this.draft.isCommitted) return this.errorHandler.handleError(failure);
    this.draft.openGcc.set(undefined);
    return toFailedPage(steps.unsuccessful)(failure);
  }
}
