import { inject, Injectable } from '@angular/core';
import { of, switchMap, take, takeUntil, tap } from 'rxjs';

import { TermsRequest, type TermsResponse } from '#api/records/common/terms';
import { FacadeStore } from '#core/records/response-store';
import { SystemBrowserService } from '#native/browsers/system-browser.service';

import { AppService } from '../application/app.service';
import { ActionCover } from '../page/action-cover';
import { TermsPublicApi } from './api/terms-public.api';
import type { TermsPurpose } from './terms-purpose';

class TermsState {
  readonly termsResponse = new FacadeStore<TermsResponse>();
  purpose?: TermsPurpose;
}

/** The terms and conditions that the customer is asked to accept. */
@Injectable({ providedIn: 'root' })
export class TermsFacade {
  private readonly appService = inject(AppService);
  private readonly browser = inject(SystemBrowserService);
  private readonly cover = inject(ActionCover);
  private readonly termsApi = inject(TermsPublicApi);
  private state = new TermsState();

  get termsResponse() {
    return this.state.termsResponse.toSecureResponse();
  }

  /** Terms for the same purpose stay until newer ones come; those for another one must not be read in their place. */
  loadTerms(purpose: TermsPurpose): void {
    const { termsResponse: store, purpose: earlier } = this.state;
    if (purpose === earlier) store.clearError();
    else store.clear();
    this.state.purpose = purpose;
    this.appService.forceRefreshApplication();
    store.question.unsubscribe();
    store.question = this.termsApi.postTermsPublic({ body: new TermsRequest({ purpose }) }).subscribe({
      next: (terms) => store.set(terms),
      error: (error) => {
        store.setError(error);
        throw error;
      },
    });
  }

  /** Opens the terms in the phone's browser as soon as they are known. After a failure it requests them again. */
  openTerms(): void {
    const { purpose, termsResponse: store } = this.state;
    if (purpose && !store.value && store.question.closed) this.loadTerms(purpose);
    const failure$ = store.errorNotNull$.pipe(tap((error) => this.cover.reportSilence(error)));
    const terms$ = store.value ? of(store.value) : store.valueNotNull$.pipe(take(1), takeUntil(failure$));
    const open = ({ termsAndConditionsUrl = '' }: TermsResponse) => this.browser.open(termsAndConditionsUrl);
    this.cover.waitFor(terms$.pipe(switchMap(open)).subscribe());
  }

  reset(): void {
    this.state = new TermsState();
  }
}
