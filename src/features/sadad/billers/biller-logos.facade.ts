import { inject, Injectable } from '@angular/core';
import { catchError, EMPTY, filter, map, mergeMap, type Observable, scan, switchMap } from 'rxjs';

import { BillerLogo } from '#api/records/sadad/billers';
import { toDataUrl } from '#shared/files/data-url';

import { BillsPrivateApi } from '../api/bills-private.api';
import { ResourcesPrivateApi } from '../api/resources-private.api';

/** So many logos are requested at a time; the rest of the line stays free for the customer. */
const LOGOS_AT_ONCE = 3;

/** The logos of the billers that have one. */
@Injectable({ providedIn: 'root' })
export class BillerLogosFacade {
  private readonly billsApi = inject(BillsPrivateApi);
  private readonly resourcesApi = inject(ResourcesPrivateApi);

  /** The logos that have arrived so far, as data URLs by biller id. It never fails: initials stand in for a logo. */
  getBillerLogos(): Observable<Record<string, string>> {
    return this.billsApi.getBillerLogos().pipe(
      mergeMap((logos) => logos),
      mergeMap((logo) => this.getBillerLogoByBillerIdAndServiceGroupId(logo), LOGOS_AT_ONCE),
      scan((logos, logo) => ({ ...logos, ...logo }), {}),
      catchError(() => EMPTY),
    );
  }

  private getBillerLogoByBillerIdAndServiceGroupId({ billerId = '', serviceGroupId = 0 }: BillerLogo) {
    return this.resourcesApi.getBillerLogo({ params: { billerId, serviceGroupId } }).pipe(
      filter(({ type }) => type.startsWith('image/')),
      switchMap(toDataUrl),
      map((url) => ({ [billerId]: url })),
      catchError(() => EMPTY),
    );
  }
}
