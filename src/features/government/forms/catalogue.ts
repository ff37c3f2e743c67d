/*
 * Finds the sector component that handles a government service key, using the static forms table
 * of each sector class.
 */
import type { Type } from '@angular/core';

import { AlienControlComponent } from './alien-control/alien-control.component';
import { CivilRegistrationComponent } from './civil-registration/civil-registration.component';
import { DeportationControlComponent } from './deportation-control/deportation-control.component';
import { DrivingLicenseComponent } from './driving-license/driving-license.component';
import type { GovernmentFormType } from './government-form-data';
import { LaborImportationComponent } from './labor-importation/labor-importation.component';
import { MotorVehicleComponent } from './motor-vehicle/motor-vehicle.component';
import { NationalPlatformForViolationsComponent } from './national-platform-for-violations/national-platform-for-violations.component';
import { SaudiPassportsComponent } from './saudi-passports/saudi-passports.component';
import { GovernmentSector } from './sector';
import { TrafficViolationsComponent } from './traffic-violations/traffic-violations.component';

/**
 * Search order for sectorOf. A sector missing from this list is never found, whatever its table
 * holds; if two tables shared a key, the earlier entry would win.
 */
const sectors = [
  MotorVehicleComponent,
  AlienControlComponent,
  LaborImportationComponent,
  SaudiPassportsComponent,
  CivilRegistrationComponent,
  DrivingLicenseComponent,
  TrafficViolationsComponent,
  NationalPlatformForViolationsComponent,
  DeportationControlComponent,
];

/** Fines of the national platform can be paid, never claimed back. */
const PAYMENT_ONLY = 60;

/** The sector that has a form for this service, if any: a key belongs to one sector only. */
export function sectorOf(key: number, type: GovernmentFormType): Type<GovernmentSector> | undefined {
  // The payment-only check comes first, so key 60 with a type other than PAYMENT gives undefined
  // without a search. Otherwise the in operator tests the number as a property name: 5 is found in
  // AlienControlComponent and 48 in DeportationControlComponent. A key in no table also gives
  // undefined, which callers must handle.
  return type !== 'PAYMENT' && key === PAYMENT_ONLY ? undefined : sectors.find(({ forms }) => key in forms);
}
