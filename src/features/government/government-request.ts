import { inject, signal } from '@angular/core';
import { type Observable, of, tap } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { MOIApplicationConfig, MOIParam } from '#api/records/government/payments';
import { BillDetail } from '#api/records/sadad/bills';
import { toChooseFrom } from '#core/http/response';
import { TransactionalUtil } from '#core/records/transactional-util';
import { QuiLanguageService } from '#kit/services/language.service';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccount } from '#shared/accounts/paying-account';
import { CustomerFacade } from '#shared/session/customer-facade';

import { MoiPrivateApi } from './api/moi-private.api';
import type { GovernmentFormData, GovernmentFormDraft, GovernmentFormType } from './forms/government-form-data';

/** A service as the bank's configuration lists it under its biller. */
export interface BillerService {
  readonly key: string;
  readonly service?: { readonly name?: string };
}

/** A service that the customer can choose. */
export interface GovernmentService {
  readonly key: string;
  readonly name: string;
  readonly billerId?: string;
  readonly billerName: string;
}

export const servicesOf = ({ billers }: MOIApplicationConfig): GovernmentService[] =>
  (billers ?? []).flatMap(({ billerId, fullName, services, shortName }) =>
    ((services ?? []) as BillerService[]).map(({ key, service }) => ({
      key: String(key),
      name: service?.name || String(key),
      billerId,
      billerName: fullName || shortName || (billerId ?? ''),
    })),
  );

export class GovernmentRequestState {
  /** By language. */
  readonly configs = new Map<string, MOIApplicationConfig>();
  draft: GovernmentFormDraft = {};
  readonly service = signal<GovernmentService | undefined>(undefined);
  readonly formData = signal<GovernmentFormData | undefined>(undefined);
  readonly account = new PayingAccount();
}

/** What a payment and a refund have in common: a service, its form and an account. */
export abstract class GovernmentRequestFacade<
  State extends GovernmentRequestState = GovernmentRequestState,
> extends CustomerFacade<State> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly languages = inject(QuiLanguageService);
  protected readonly moiPrivateApi = inject(MoiPrivateApi);
  protected readonly transactions = inject(TransactionalUtil);

  abstract readonly type: GovernmentFormType;

  get selectedService(): GovernmentService | undefined {
    return this.state.service();
  }

  get formData(): GovernmentFormData | undefined {
    return this.state.formData();
  }

  get draft(): GovernmentFormDraft {
    return this.state.draft;
  }

  /** The account that pays, or that receives the refund. */
  get account(): PayingAccount {
    return this.state.account;
  }

  /** The registered beneficiaries that the form of the chosen service offers. */
  abstract loadBeneficiaries(): Observable<BillDetail[]>;

  /** Asked once for each journey: coming back from the review shows the form without waiting for it. */
  loadConfig(): Observable<MOIApplicationConfig> {
    const { configs } = this.state;
    const language = this.languages.currentLanguageCode;
    const known = configs.get(language);
    return known
      ? of(known)
      : this.requestConfig().pipe(
          tap((config) => {
            toChooseFrom(servicesOf(config));
            configs.set(language, config);
          }),
        );
  }

  loadAccounts(): Observable<Account[]> {
    return this.account.load(this.accountsFacade.getAccounts());
  }

  /** Nothing that was entered for another service goes out with this one. */
  selectService(service: GovernmentService): void {
    this.state.draft = {};
    this.state.formData.set(undefined);
    this.state.service.set(service);
  }

  setGovernmentFormData(data: GovernmentFormData): void {
    this.state.formData.set(data);
  }

  protected abstract requestConfig(): Observable<MOIApplicationConfig>;

  protected params(): MOIParam[] | undefined {
    return this.formData?.params?.map(({ name, value }) => new MOIParam({ name, value: value ?? undefined }));
  }
}
