/*
 * Builds label-and-value rows for the period of a trip and for its sponsor. The services are
 * injected once, when the function is called, and the returned builders close over them, so the
 * builders themselves can run later, outside an injection context.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { type DetailRow } from '#shared/rows/detail-rows.component';

import { DriverWording } from '../../parts/driver-wording';
import { AbroadDraft } from '../abroad-draft';

/** Makes the rows that the summary and the payment page share. Call it in an injection context. */
export function abroadRows() {
  const translate = inject(TranslateService);
  const wording = inject(DriverWording);
  // Without a day the result is that missing value itself, so a request that has no end date yet
  // gets no "to" with nothing behind it.
  const line = (key: string, day: string | undefined) => day && `${translate.instant(key)} ${wording.day(day)}`;
  return {
    dates: (from: string | undefined, to: string | undefined): DetailRow => ({
      id: 'period',
      label: 'private.autoLeaseDriveAbroad.common.inputs.dates',
      value: line('private.autoLeaseDriveAbroad.common.inputs.from', from),
      note: line('private.autoLeaseDriveAbroad.common.inputs.to', to),
    }),
    sponsor: ({ sponsorsID, dateSponsorsDOB }: AbroadDraft['sponsor']): DetailRow[] => [
      { label: 'private.autoLeaseDriveAbroad.common.inputs.sponsors_DOB', value: wording.day(dateSponsorsDOB) },
      { id: 'sponsor', label: 'private.autoLeaseDriveAbroad.common.inputs.national_ID', value: sponsorsID },
    ],
  };
}
