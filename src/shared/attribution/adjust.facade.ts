import { inject, Injectable } from '@angular/core';
import { BehaviorSubject, defer, type Observable, of, tap } from 'rxjs';

import type { AttributionRegistration } from '#api/records/common/attribution';
import type { Response } from '#core/http/response';
import { AppStoreService } from '#shared/storage/app-store.service';

import { CommonsPublicApi } from './commons-public.api';

/** The device keeps these from one start to the next. */
const ASKED = 'ConsentRequestedFlag';
const ANSWER = 'CustomerConsentResponse';

export interface AttributionRequest {
  body: AttributionRegistration;
}

/** Whether the customer lets the bank know where the app came from, and what is then reported to the bank. */
@Injectable({ providedIn: 'root' })
export class AdjustFacade {
  private readonly commonsApi = inject(CommonsPublicApi);
  private readonly storage = inject(AppStoreService);
  private readonly consent = new BehaviorSubject<boolean | null>(null);
  private savedRequest?: AttributionRequest;

  /** Null until the customer's consent or refusal is read or given. */
  readonly customerConsentResponse$ = this.consent.asObservable();

  get request(): AttributionRequest | undefined {
    return this.savedRequest;
  }

  setConsentRequestedFlag(): void {
    this.storage.setItem(ASKED, true);
  }
  /** Null: nobody has been asked on this phone. */
  getConsentRequestedFlag(): Observable<boolean | null> {
    return this.storage.getItem<boolean>(ASKED);
  }

  setCustomerConsentResponse(isAllowed: boolean): void {
    this.storage.setItem(ANSWER, isAllowed);
    this.consent.next(isAllowed);
  }
  getCustomerConsentResponse(): Observable<boolean | null> {
    return this.storage.getItem<boolean>(ANSWER).pipe(tap((isAllowed) => this.consent.next(isAllowed)));
  }

  saveRequest(request: AttributionRequest): Observable<true> {
    this.savedRequest = request;
    return of(true);
  }

  /** Sends the bank what was saved last. */
  registerAdjust(): Observable<Response> {
    return defer(() => this.commonsApi.postAttribution({ body: this.savedRequest?.body }));
  }

  /** The consent belongs to the phone, not to a session, so a logout does not reset it. */
  reset(): void {}
}
