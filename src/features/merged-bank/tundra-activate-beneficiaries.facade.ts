import { inject, Injectable } from '@angular/core';
import { forkJoin, map } from 'rxjs';

import { type Beneficiary, BeneficiaryEnums } from '#api/records/transfers/beneficiary';
import { askInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import { BeneficiariesPrivateApi } from '#shared/accounts/api/beneficiaries-private.api';
import { resetOnLogout } from '#shared/session/session-end';

class TundraActivateBeneficiariesState {
  readonly loader = new Loader();
  readonly beneficiaries = new FacadeStore<Beneficiary[]>();
  checkBeneficiaryId?: number;
}

/** The beneficiaries that a customer brings over from the merged bank. */
@Injectable({ providedIn: 'root' })
export class TundraActivateBeneficiariesFacade {
  private readonly beneficiariesApi = inject(BeneficiariesPrivateApi);
  private state = new TundraActivateBeneficiariesState();

  constructor() {
    resetOnLogout(() => this.reset());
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

  reset(): void {
    this.state = new TundraActivateBeneficiariesState();
  }

  /** A failure stays in the store: the screen tells of it. */
  loadBeneficiariesToMigrate(): void {
    const answers$ = forkJoin([
      this.beneficiariesApi.getBeneficiariesPrivateByType({
        params: { type: BeneficiaryEnums.Type.BANK },
        query: { cacheable: false, onlyInactive: true },
      }),
      this.beneficiariesApi.getSariswift({ query: { cacheable: false } }),
    ]);
    askInto(this.state.beneficiaries, answers$.pipe(map((lists) => lists.flat())), this.state.loader).subscribe({
      error: () => undefined,
    });
  }
}
