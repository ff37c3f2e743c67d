/*
 * Holds the state of activating the merged bank's accounts and talks to the bank for it.
 * getLoadApplication comes first: it resumes the accounts with saved answers and starts the queue
 * that later autosaves go through. As the customer walks along the road, mayLeave decides whether
 * a step can be left and queues a save. At the end completeApplication either hands the case over
 * for review or activates one account, which then drops out of the list. The shrinking list tells
 * whether the stage can be reported as done.
 */
import { inject, Injectable, signal } from '@angular/core';
import {
  catchError,
  concatMap,
  EMPTY,
  filter,
  forkJoin,
  map,
  Observable,
  of,
  Subject,
  takeUntil,
  tap,
  throwError,
} from 'rxjs';

import { AccountActivationRequest } from '#api/records/accounts/activation';
import { TundraAutosaveRest } from '#api/records/merged-bank/activation';
import { acceptIfDone } from '#core/records/single-requests';
import { withChanges } from '#features/personal-info/kyc/kyc-record.types';
import { QuiDateService } from '#kit/dates/values/date.service';
import { TundraAccountsPrivateApi } from '#shared/accounts/api/tundra-accounts-private.api';

import { OnlineAccountOpeningPrivateApi } from '../api/online-account-opening-private.api';
import { TundraPrivateApi } from '../api/tundra-private.api';
import { privateTundraActivateAccount } from '../merged-bank.flow-names';
import { MergedBankProgressFacade, TundraStepFlag } from '../merged-bank-progress.facade';
import { ActivationFacade, ActivationState, inTurn } from '../questions/activation.facade';
import { type ActivationStep, mergedBankRoad } from '../questions/roads';
import { type AccountEntry, Application } from './application';

const { steps } = privateTundraActivateAccount;
/**
 * Leaving one of these steps queues an autosave in mayLeave. The type is widened to plain strings
 * so that includes() accepts any step name.
 */
const savedSteps: readonly string[] = [
  steps.purposes,
  steps.details,
  steps.incomeAmount,
  steps.additionalDetails,
  steps.homeAddress,
  steps.pep,
];

/** The occupation that the bank always wants to see at a branch. */
const CHIEF_EXECUTIVE = '00307';

class TundraActivateAccountFacadeState extends ActivationState {
  readonly application = new Application(this.answers);
  readonly lastActivatedAccount = signal<AccountEntry | undefined>(undefined);
  /**
   * A Subject keeps nothing for later subscribers, so a body sent before getLoadApplication has
   * subscribed is dropped.
   */
  readonly saves = new Subject<TundraAutosaveRest>();
  isStepSaved = false;
}

/** Activates the accounts of the merged bank, one after another. */
@Injectable({ providedIn: 'root' })
export class TundraActivateAccountFacade extends ActivationFacade<TundraActivateAccountFacadeState> {
  private readonly accountsApi = inject(TundraAccountsPrivateApi);
  private readonly progressFacade = inject(MergedBankProgressFacade);
  private readonly dates = inject(QuiDateService);
  private readonly openingApi = inject(OnlineAccountOpeningPrivateApi);
  private readonly tundraApi = inject(TundraPrivateApi);

  constructor() {
    super(() => new TundraActivateAccountFacadeState());
  }

  /**
   * Worked out again at every read, so a changed answer can change the road. completeApplication
   * relies on this when it looks for the upload step.
   */
  get road(): ActivationStep[] {
    return mergedBankRoad(this.answers, {
      isNonSaudi: this.loginFacade.isNonSaudiCustomer,
      isPepEnabled: this.isPepEnabled,
    });
  }
  get application(): Application {
    return this.state.application;
  }
  /**
   * Empty both before the load and after the last activation. Code that must tell these apart has
   * to read application.accounts(), which is undefined only in the first case.
   */
  get tundraAccountAndPurposeForm(): readonly AccountEntry[] {
    return this.application.accounts() ?? [];
  }
  get lastActivatedAccount(): AccountEntry | undefined {
    return this.state.lastActivatedAccount();
  }

  /** The inactive accounts, with the answers of an earlier visit. Today's answers are never loaded over. */
  getLoadApplication(): Observable<readonly AccountEntry[]> {
    // The state is taken once, so an answer that arrives late still goes to the state that asked
    // for it.
    const { application, saves } = this.state;
    // An empty list also counts as known, so after the last activation the accounts are not
    // fetched again.
    const known = application.accounts();
    if (known) return of(known);
    // A failure here becomes an empty record, so only the request for the accounts can make the
    // load fail.
    const saved$ = this.tundraApi.getLoad().pipe(catchError(() => of(new TundraAutosaveRest())));
    return forkJoin([this.accountsApi.getTundraAccountsPrivate(), saved$]).pipe(
      map(([accounts, saved]) => {
        application.resume(accounts, saved, this.dates);
        // One at a time, so that the newest arrives last. A failure costs only the prefill of another visit.
        saves
          .pipe(
            concatMap((body) => this.tundraApi.postSave({ body }).pipe(catchError(() => EMPTY))),
            takeUntil(this.loginFacade.onLogout),
          )
          .subscribe();
        return application.accounts() ?? [];
      }),
    );
  }

  loadTundraCustomerData(): Observable<unknown> {
    const { application } = this;
    // A filled employer status is the sign that the form already has answers. The customer record
    // is then not fetched, and presetFrom cannot write over them.
    if (application.tundraActivateAccountForm.employerStatus) return of(null);
    return this.customerApi
      .getKycUpdateCustomerKYCinfoData()
      .pipe(tap((record) => application.presetFrom(record, this.dates)));
  }

  /** Activates the first of the remaining accounts. After the last one the bank is told that this stage is done. */
  activateAccount(): Observable<unknown> {
    // With accounts A and B, the first run activates A and leaves B in the list, so nothing is
    // reported to the bank. The second run takes B, the list becomes empty and the stage is saved.
    // An answer with a status other than 200 is thrown, so that it takes the same way as a failed
    // request.
    const { application, lastActivatedAccount } = this.state;
    const [account] = this.tundraAccountAndPurposeForm;
    return this.openingApi.postActivateAccount({ body: application.toActivation(account) }).pipe(
      concatMap((answer) => (answer.status === 200 ? of(answer) : throwError(() => answer))),
      acceptIfDone<unknown>(() => this.findActivated(account)),
      tap(() => {
        // Compares the objects themselves, which works because the account was taken from this
        // very list. filter makes a new array, so readers of the signal are notified.
        application.accounts.update((accounts) => accounts?.filter((other) => other !== account));
        lastActivatedAccount.set(account);
      }),
      concatMap(() => this.sendSMSActivateAccount(account)),
      concatMap(() => this.saveAccountsDone()),
    );
  }

  /** Saves the stage as done unless accounts remain. False after a failure, which the customer has been told of. */
  saveAccountsDone(): Observable<boolean> {
    // True does not prove that anything was saved: it is also the answer while accounts remain. A
    // failure leaves isStepSaved false, so the next call tries again.
    const { state } = this;
    if (state.isStepSaved || this.tundraAccountAndPurposeForm.length) return of(true);
    return this.progressFacade.postSaveTundraStep(TundraStepFlag.ACCOUNTS_DONE).pipe(
      map(() => (state.isStepSaved = true)),
      catchError(() => of(false)),
    );
  }

  getAccountPdf(): Observable<Blob> {
    return this.openingApi.getActivateAccountPdf();
  }

  protected mayLeave(step: string): Observable<boolean> {
    const { application, saves } = this.state;
    const { occupationCode } = application.tundraActivateAccountForm;
    // Stands before the autosave, so a chief executive who is held back at the details leaves no
    // saved answers from this attempt.
    if (step === steps.details && occupationCode === CHIEF_EXECUTIVE && this.isPepEnabled) return of(false);
    // Only puts the body in the queue; leaving the step does not wait for the save.
    if (savedSteps.includes(step)) saves.next(application.getPostSaveApplicationBody());
    if (step !== steps.additionalDetails) return of(true);
    // The flag on the answers is read inside map, after the bank has replied, since an earlier
    // read could see an outdated value.
    return this.postHighRiskUserPrivate(occupationCode).pipe(
      map(() => !(this.answers.isHighRiskUserFromLogic && this.isPepEnabled)),
    );
  }

  /**
   * With an upload step on the road, no account is activated here and the customer ends at the
   * pending step.
   */
  protected completeApplication(): Observable<ActivationStep> {
    if (this.road.includes(steps.upload)) return this.captureUserHighRisk().pipe(map(() => steps.pending));
    const blacklist$ = this.openingApi.postBlacklist({ body: this.applicant });
    // The arguments are evaluated before inTurn starts, so activateAccount picks its account and
    // builds its request body now, not after the earlier requests have finished.
    return inTurn(blacklist$, this.saveCustomerFATCA(), this.postCustomerUpdateData(), this.activateAccount()).pipe(
      map(() => steps.accountActivated),
    );
  }

  /** Everything that the bank needs for a review. */
  private captureUserHighRisk(): Observable<unknown> {
    const certificate$ = this.uploadSalaryCertificate(this.tundraAccountAndPurposeForm.at(0)?.accountNumber);
    return inTurn(this.postCustomerUpdateData(), this.saveCustomerFATCA(), this.savePepDetails(), certificate$);
  }

  /** The account is active whether or not this arrives. */
  private sendSMSActivateAccount({ accountNumber }: AccountEntry): Observable<unknown> {
    const mobileNumber = `966${this.application.tundraAdditionalContactDetailsForm.mobileNumber}`;
    const body = new AccountActivationRequest({ accountNumber, mobileNumber });
    // The null lets activateAccount go on to saveAccountsDone after a failed message.
    return this.openingApi.postActivateAccountSms({ body }).pipe(catchError(() => of(null)));
  }

  private postCustomerUpdateData(): Observable<unknown> {
    // The changes are fixed here, but the record they are merged into is fetched fresh on each
    // subscription and sent back with them.
    const changes = this.application.toRecordChanges(this.wealthChanges);
    const update$ = this.customerApi.getKycUpdateCustomerKYCinfoData().pipe(
      concatMap((record) => {
        const body = withChanges(record, changes);
        // If the code on file is the same and its text is "Teacher", an empty new text becomes
        // "Teacher" again. Without a text on file the new one stays, and a changed code keeps its
        // own text.
        const [work, onFile] = [body.educationAndWork, record.educationAndWork];
        // The same code keeps its text: the list of occupations may not have come when the customer went on.
        if (work && work.occupationCode === onFile?.occupationCode)
          work.occupationDesc = onFile?.occupationDesc || work.occupationDesc;
        return this.customerApi.postKycUpdateCustomerKYCinfoManage({ body });
      }),
    );
    return this.once('record', changes, update$);
  }

  /**
   * Emits only when the account has gone from the inactive list. If it is still there, the result
   * completes without a value.
   */
  private findActivated({ accountNumber }: AccountEntry): Observable<unknown> {
    return this.accountsApi
      .getTundraAccountsPrivate()
      .pipe(filter((inactive) => !inactive.some(({ number }) => number === accountNumber)));
  }
}
