/*
 * Fetches logos in the background and keeps them as data URLs in a signal, so a row that reads its
 * logo through `of` is updated when it arrives.
 */
import { DestroyRef, inject, Injectable, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { catchError, EMPTY, filter, switchMap } from 'rxjs';

import { Beneficiary } from '#api/records/transfers/beneficiary';
import { toDataUrl } from '#shared/files/data-url';

import { BeneficiariesFacade } from '../../beneficiaries/beneficiaries.facade';
import { CharityFacade } from '../../charity/charity.facade';
import { type Payee } from './payee';

/** The logos of one page. Each is asked for once; without one the row keeps its icon. */
@Injectable()
export class PayeeLogos {
  private readonly beneficiariesFacade = inject(BeneficiariesFacade);
  private readonly charityFacade = inject(CharityFacade);
  private readonly destroyRef = inject(DestroyRef);
  /**
   * Ids stay here even after a failure, so a logo that couldn't be loaded isn't asked for again.
   */
  private readonly requested = new Set<string>();
  private readonly loaded = signal<Readonly<Record<string, string>>>({});

  of({ logoId = '' }: Payee): string | undefined {
    return this.loaded()[logoId];
  }

  load(payees: readonly Payee[]): void {
    for (const { logoId, source } of payees) {
      if (!logoId || this.requested.has(logoId)) continue;
      // Marked before the answer comes: two beneficiaries of one bank in the same list cause one
      // request.
      this.requested.add(logoId);
      // Own accounts have no logo id and were skipped above, so the other branch means a charity.
      // A beneficiary has a logo id only with a bank id, hence the cast.
      const bytes$ =
        source instanceof Beneficiary
          ? this.beneficiariesFacade.getBeneficiaryBankLogo(source.bankId as string)
          : this.charityFacade.getDonationBeneficiaryLogoUrl(String(source.id));
      // Empty or non-image answers and errors end quietly.
      bytes$
        .pipe(
          filter(({ size, type }) => size > 0 && type.startsWith('image/')),
          switchMap(toDataUrl),
          catchError(() => EMPTY),
          takeUntilDestroyed(this.destroyRef),
        )
        .subscribe((url) => this.loaded.update((logos) => ({ ...logos, [logoId]: url })));
    }
  }
}
