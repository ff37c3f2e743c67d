import { inject, Injectable } from '@angular/core';
import { catchError, EMPTY, filter, forkJoin, map, mergeMap, type Observable, of, scan, switchMap } from 'rxjs';

import { BillerBasic, BillerGroup, BillerLogo } from '#api/records/sadad/billers';

import { BillsPrivateApi } from '../api/bills-private.api';
import { ResourcesPrivateApi } from '../api/resources-private.api';

export interface BillerGroupEntry {
  readonly key: string;
  readonly name: string;
  readonly billers: readonly BillerBasic[];
}

/** So many logos are requested at a time; the rest of the line stays free for the customer. */
const LOGOS_AT_ONCE = 3;

/** The billers that Sadad knows. */
@Injectable({ providedIn: 'root' })
export class BillerCatalogueFacade {
  private readonly billsApi = inject(BillsPrivateApi);
  private readonly resourcesApi = inject(ResourcesPrivateApi);

  /** Every group with its billers, ordered by the group's key as a text. */
  getBillersStructure(): Observable<BillerGroupEntry[]> {
    const withBillers = ({ id, description = '' }: BillerGroup) =>
      this.billsApi
        .getBillersByGroupId({ params: { groupId: String(id) } })
        .pipe(map((billers) => ({ key: String(id), name: description, billers })));
    return this.billsApi.getBillersGroup().pipe(
      switchMap((groups) => (groups.length ? forkJoin(groups.map(withBillers)) : of([]))),
      map((groups) => groups.sort((first, second) => (first.key < second.key ? -1 : 1))),
    );
  }

  /** The options of a filter. */
  getGroupsAndBillers() {
    return forkJoin({ groups: this.billsApi.getBillersGroup(), billers: this.billsApi.getBillers() });
  }

  /** The logos that have arrived so far, as data URLs by biller id. It never fails: initials stand in for a logo. */
  getBillerLogos(): Observable<Record<string, string>> {
    const getLogo = ({ billerId = '', serviceGroupId = 0 }: BillerLogo) =>
      this.resourcesApi.getBillerLogo({ params: { billerId, serviceGroupId } }).pipe(
        filter(({ type }) => type.startsWith('image/')),
        switchMap(toDataUrl),
        map((url) => ({ [billerId]: url })),
        catchError(() => EMPTY),
      );
    return this.billsApi.getBillerLogos().pipe(
      mergeMap((logos) => logos),
      mergeMap(getLogo, LOGOS_AT_ONCE),
      scan((logos, logo) => ({ ...logos, ...logo }), {}),
      catchError(() => EMPTY),
    );
  }
}

const toDataUrl = (image: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = Object.assign(new FileReader(), { onload: () => resolve(reader.result as string), onerror: reject });
    reader.readAsDataURL(image);
  });
