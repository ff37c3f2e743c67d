import { inject, Injectable } from '@angular/core';

import { TermsRequest, type TermsResponse } from '#api/records/common/terms';
import { FacadeStore } from '#core/records/response-store';
import { SystemBrowserService } from '#native/browsers/system-browser.service';

import { AppService } from '../application/app.service';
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

  /** Opens the terms in the phone's browser. After a failure it requests them again. */
  openTerms(): void {
    const { purpose, termsResponse } = this.state;
    const address = termsResponse.value?.termsAndConditionsUrl;
    if (address) this.browser.open(address).subscribe();
    else if (purpose) this.loadTerms(purpose);
  }

  reset(): void {
    this.state = new TermsState();
  }
}
