/*
 * Checks that a preset date with a time reaches the date-time control with hours and minutes
 * intact. Midnight is among the cases because its hours and minutes are both 0, which a check for
 * truthy numbers would take for missing.
 */
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';

import type { ComplaintsField } from '#api/records/incidents/forms';

import { AddIncidentFurtherDetailsFormModel } from './further-details-form.model';

describe('the further details of a complaint', () => {
  it.each([
    ['2026-03-05T00:00:00', '0:00'],
    ['2026-03-05T14:30:00', '14:30'],
  ])('keep the time of the preset %s', (fixedValue, time) => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    const field = { dataType: 'DATETIME', fixedValue } as ComplaintsField;
    // The form model calls inject while it is constructed, so it has to be created inside an
    // injection context.
    const [control] = TestBed.runInInjectionContext(() => new AddIncidentFurtherDetailsFormModel([field])).controls;
    expect(control.kind === 'dateTime' && control.model.value?.time.toString()).toBe(time);
  });
});
