import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { catchError, EMPTY, filter, map, type Observable, of, shareReplay, switchMap, tap } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import {
  AccountBankInfo,
  AccountBankInfoRequest,
  BeneficiaryAddCmd,
  BeneficiaryBankDetails,
  BeneficiaryBankName,
  BeneficiaryCountryDto,
  CustomerAddressType,
  QrCodeLookup,
} from '#api/records/transfers/beneficiaries';
import { Beneficiary } from '#api/records/transfers/beneficiary';
import { toChooseFrom, ToldFailure } from '#core/http/response';
import { FacadeStore } from '#core/records/response-store';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { BeneficiariesPrivateApi } from '#shared/accounts/api/beneficiaries-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';

import { BeneficiariesFacade } from '../beneficiaries/beneficiaries.facade';
import { numberOf } from '../beneficiary-facts';
import { type TransferTab } from '../transfer-draft';
import { TransfersFacade } from '../transfers.facade';
import { getAddBeneficiaryRequestBody, type NewBeneficiary } from './add-beneficiary-body';
import { type AddTransfersBeneficiaryType } from './credentials';

/** What the landing page has asked for. */
export interface Credential {
  credentialType?: AddTransfersBeneficiaryType;
  textField?: string;
  accountNickname?: string;
}

class AddTransfersBeneficiaryFacadeState {
  readonly credential: Credential = {};
  details = {};
  readonly addition = new FacadeStore<BeneficiaryAddCmd>();
  qrCodeLookup$: Observable<BeneficiaryBankName> = EMPTY;
}

/** Looks up the bank of somebody new, and saves them as a beneficiary. */
@Injectable({ providedIn: 'root' })
export class AddTransfersBeneficiaryFacade extends CustomerFacade<AddTransfersBeneficiaryFacadeState> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly beneficiariesApi = inject(BeneficiariesPrivateApi);
  private readonly beneficiariesFacade = inject(BeneficiariesFacade);
  private readonly transactions = inject(TransactionalUtil);
  private readonly transfersFacade = inject(TransfersFacade);
  private readonly translate = inject(TranslateService);

  constructor() {
    super(() => new AddTransfersBeneficiaryFacadeState());
  }

  get credential(): Credential {
    return this.state.credential;
  }
  /** What the page after the landing page has collected. It outlives a detour to the customer's own address. */
  get details(): object {
    return this.state.details;
  }
  /** The IBAN, code, number or address as the bank reads it. */
  get beneficiary(): string {
    const { credentialType, textField = '' } = this.credential;
    const text = textField.replace(/\s/g, '');
    return credentialType === 'email' ? text : text.toUpperCase();
  }
  get qrCodeLookup$(): Observable<BeneficiaryBankName> {
    return this.state.qrCodeLookup$;
  }

  /** Nothing that was typed for one recipient reaches the next. */
  forgetDetails(): void {
    this.state.details = {};
  }

  loadLocalBankInfoByIban(): Observable<AccountBankInfo> {
    const body = new AccountBankInfoRequest({ bankType: 'LOCAL', iban: this.beneficiary });
    return this.accountsApi.postBankInfo({ body }).pipe(map(unlessRefused));
  }

  /** The first bank that fits the IBAN or the SWIFT code. It fails when there is none. */
  loadMatchingBanks(popupateBankDataType: 'IBAN' | 'SWIFT'): Observable<BeneficiaryBankDetails> {
    return this.beneficiariesApi
      .getMatchingBanks({ query: { accountNumber: this.beneficiary, popupateBankDataType } })
      .pipe(
        map(([bank]) => {
          if (!bank) throw new ToldFailure(this.translate.instant('private.addTransfersBeneficiary.unknownBank'));
          return bank;
        }),
      );
  }

  /** A beneficiary can be saved without them. */
  loadRemitterDetails(): Observable<CustomerAddressType | undefined> {
    return this.beneficiariesApi.getRemitterData().pipe(catchError(() => of(undefined)));
  }

  getRecipientBanks(): Observable<KeyDescriptionResponse[]> {
    return this.beneficiariesApi.getIpsBanks().pipe(map(toChooseFrom));
  }

  getCountries(): Observable<BeneficiaryCountryDto[]> {
    return this.beneficiariesApi.getCountries();
  }

  /** Asks at once. The page that shows the answer tells of a failure, and asks again by subscribing. */
  lookUpQrCode(qrCode: string): void {
    const answer$ = this.beneficiariesApi.getBankNameQrCode({ body: new QrCodeLookup({ qrCode }) });
    this.state.qrCodeLookup$ = answer$.pipe(map(unlessRefused), shareReplay(1));
    this.qrCodeLookup$.subscribe({ error: () => undefined });
  }

  /** Saves the beneficiary and makes them the transfer's. It ends without a value when the code is given up. */
  addBeneficiary(wanted: NewBeneficiary, remitter?: CustomerAddressType): Observable<Beneficiary> {
    const { draft } = this.transfersFacade;
    const body = getAddBeneficiaryRequestBody(wanted, remitter);
    return this.transactions.run({ ...this.beneficiariesApi.additions, body, store: this.state.addition }).pipe(
      filter(({ isSuccessMfa }) => isSuccessMfa),
      switchMap(({ record }) => this.getBeneficiary(body.newBeneficiary as Beneficiary, record.newBeneficiary)),
      tap((beneficiary) => {
        draft.choose(beneficiary);
        draft.selectedTab.set(body.newBeneficiary?.type as TransferTab);
      }),
    );
  }

  /** The first half of the adding, for a caller that runs the second factor itself. */
  postOnlyAdd(wanted: NewBeneficiary, remitter?: CustomerAddressType): Observable<BeneficiaryAddCmd> {
    const store = this.state.addition;
    store.clear();
    const body = getAddBeneficiaryRequestBody(wanted, remitter);
    return this.transactions.create({ ...this.beneficiariesApi.additions, body, store });
  }

  /** The second half. It sends nothing but the state. */
  patchOnlyAddById(): Observable<BeneficiaryAddCmd> {
    const store = this.state.addition;
    if (!store.value) return EMPTY;
    const call = { ...this.beneficiariesApi.additions, store, record: store.value };
    return this.transactions
      .confirm({ ...call, secondFactor: 'given', confirmWith: () => new BeneficiaryAddCmd() })
      .pipe(map(({ record }) => record));
  }

  /** Nicknames repeat, so the number must fit too. The adding has succeeded, whatever becomes of this look. */
  getBeneficiary(sent: Beneficiary, answered = sent): Observable<Beneficiary> {
    const isAdded = ({ account, iban, nickName }: Beneficiary) =>
      nickName === sent.nickName && [account?.number, iban].includes(numberOf(sent));
    return this.beneficiariesFacade.getBeneficiaries(sent.type as string, { cacheable: true }).pipe(
      map((beneficiaries) => beneficiaries.find(isAdded) ?? answered),
      catchError(() => of(answered)),
    );
  }
}

/** The bank answers an unknown IBAN or code with a message in place of an error. */
function unlessRefused<T extends { message?: string }>(answer: T): T {
  if (answer.message) throw new ToldFailure(answer.message);
  return answer;
}
