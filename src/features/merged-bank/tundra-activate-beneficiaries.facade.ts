import { inject, Injectable, signal } from '@angular/core';
import { catchError, concatMap, EMPTY, forkJoin, map, Observable, of, tap } from 'rxjs';

import { BulkActivationCallbackRequest } from '#api/records/common/call-backs';
import { Beneficiary, BeneficiaryEnums } from '#api/records/transfers/beneficiary';
import { countdown } from '#core/records/countdown';
import { askInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import { BeneficiariesPrivateApi } from '#shared/accounts/api/beneficiaries-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';

import { MergedBankProgressFacade, TundraStepFlag } from './merged-bank-progress.facade';

const SECONDS_BETWEEN_CALLS = 30;

class TundraActivateBeneficiariesState {
  readonly loader = new Loader();
  readonly beneficiaries = new FacadeStore<Beneficiary[]>();
  /** The bank counts the calls that it was asked for, from 1. */
  readonly nextCall = signal(1);
  readonly isCallComing = signal(false);
  readonly areActive = signal(false);
  nextCallAt = 0;
  checkBeneficiaryId?: number;
  selected?: readonly Beneficiary[];
}

/** The two lists have ids of their own. */
export const isSameBeneficiary = (one: Beneficiary, other: Beneficiary): boolean =>
  one.id === other.id && one.type === other.type;

/** The beneficiaries that a customer brings over from the merged bank. */
@Injectable({ providedIn: 'root' })
export class TundraActivateBeneficiariesFacade extends CustomerFacade<TundraActivateBeneficiariesState> {
  private readonly beneficiariesApi = inject(BeneficiariesPrivateApi);
  private readonly progressFacade = inject(MergedBankProgressFacade);

  constructor() {
    super(() => new TundraActivateBeneficiariesState());
  }

  get loader$() {
    return this.state.loader.isLoading$;
  }
  /** Those still to be brought over. */
  get beneficiaries() {
    return this.state.beneficiaries.toSecureResponse();
  }

  /** The template id of the beneficiary that another screen asked about. */
  get checkBeneficiaryId(): number | undefined {
    return this.state.checkBeneficiaryId;
  }
  set checkBeneficiaryId(templateId: number | undefined) {
    this.state.checkBeneficiaryId = templateId;
  }

  get selectedBeneficiaries(): readonly Beneficiary[] | undefined {
    return this.state.selected;
  }
  set selectedBeneficiaries(selected: readonly Beneficiary[] | undefined) {
    this.state.selected = selected;
  }

  /** Whether the bank has activated all that were chosen. */
  get areActive(): boolean {
    return this.state.areActive();
  }

  get wasCallRequested(): boolean {
    return this.state.nextCall() > 1;
  }

  /** Whether the bank took the last request. */
  get isCallComing(): boolean {
    return this.state.isCallComing();
  }

  /** The seconds until another call can be asked for. */
  get countdown$(): Observable<number> {
    return countdown((this.state.nextCallAt - Date.now()) / 1000);
  }

  getBeneficiariesToMigrate(): Observable<Beneficiary[]> {
    return forkJoin([
      this.beneficiariesApi.getBeneficiariesPrivateByType({
        params: { type: BeneficiaryEnums.Type.BANK },
        query: { cacheable: false, onlyInactive: true },
      }),
      this.beneficiariesApi.getSariswift({ query: { cacheable: false } }),
    ]).pipe(map((lists) => lists.flat()));
  }

  /** A failure stays in the store: the screen tells of it. */
  loadBeneficiariesToMigrate(): void {
    askInto(this.state.beneficiaries, this.getBeneficiariesToMigrate(), this.state.loader).subscribe({
      error: () => undefined,
    });
  }

  /** The wait begins whether or not the bank takes the request. */
  bulkActivationCallback(): Observable<unknown> {
    const { state } = this;
    const idsOf = (kind: string) => state.selected?.filter(({ type }) => type === kind).map(({ id }) => String(id));
    const body = new BulkActivationCallbackRequest({
      autoRequest: true,
      beneficiaryORLA: idsOf('BANK'),
      beneficiarySarie: idsOf('LOCAL'),
      beneficiarySwift: idsOf('INTERNATIONAL'),
      reloadCallTime: state.nextCall(),
    });
    const wait = (isCallComing: boolean) => {
      state.isCallComing.set(isCallComing);
      state.nextCallAt = Date.now() + SECONDS_BETWEEN_CALLS * 1000;
    };
    return this.beneficiariesApi.postBulkActivationCallback({ body }).pipe(
      tap({ next: () => wait(true), error: () => wait(false) }),
      tap(() => state.nextCall.update((count) => count + 1)),
    );
  }

  /** Answers whether all chosen ones are active now. When nobody at all is left, the stage is saved as done. */
  checkActivation(): Observable<boolean> {
    const { areActive, selected: chosen = [] } = this.state;
    return this.getBeneficiariesToMigrate().pipe(
      concatMap((left) =>
        left.length ? of(!left.some((one) => chosen.some((other) => isSameBeneficiary(one, other)))) : this.saveDone(),
      ),
      tap((answer) => areActive.set(answer)),
    );
  }

  /** Ends without an answer after a failure, which the customer has been told of. */
  saveDone(): Observable<true> {
    return this.progressFacade.postSaveTundraStep(TundraStepFlag.BENEFICIARIES_DONE).pipe(
      map(() => true as const),
      catchError(() => EMPTY),
    );
  }
}
