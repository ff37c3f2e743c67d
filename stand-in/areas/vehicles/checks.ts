/*
 * Holds the lookups and checks that the vehicle services share. Request fields arrive as unknown
 * values, so the helpers read them defensively and either return a typed lease, driver or debit,
 * or refuse with a message in two languages. Most lookups build on each other: a lease is found
 * first, by number or plate, and the driver is then searched on that lease alone.
 */
import type { Request } from 'express';

import { refuse } from '#stand-in/bank/errors';
import type { Wording } from '#stand-in/bank/language';
import { type Debit, money, valueOf } from '#stand-in/bank/money';
import { counter } from '#stand-in/bank/state';
import { accountsOf } from '#stand-in/data/accounts';
import type { Person } from '#stand-in/data/people';

import { assetDetailsJson, leaseOf, leasesOf } from '../leases/leases.ts';
import type { Driver, Lease } from '../leases/samples.ts';

export type Fields = Record<string, unknown>;

/**
 * The limit is inclusive. One month of local authorisation costs 11.50 with VAT and stays under
 * it; two months cost 23 and don't.
 */
const FREE_OF_CODE = 20;
/**
 * Counted in decoded bytes; a file of exactly this size still passes.
 */
const LARGEST_FILE = 2_000_000;

export const labels = {
  driver: ['Driver', 'السائق'],
  driverId: ['ID number', 'رقم الهوية'],
  plate: ['Plate number', 'رقم اللوحة'],
  country: ['Country', 'الدولة'],
} as const satisfies Record<string, Wording>;

/**
 * One counter serves every caller of newReference, so the services draw their references from a
 * single sequence.
 */
const nextNumber = counter(7_100_000);
export const newReference = (): string => String(nextNumber());

/** A member of a record that a request holds. */
export const inside = (record: unknown, name: string): unknown => Object(record)[name];

export const needsNoCode = (total: unknown): boolean => valueOf(total) <= FREE_OF_CODE;

/**
 * Only the owner's leases are searched, and the match is strict: a number sent in another type
 * than the lease holds isn't found.
 */
export const leaseNumbered = (owner: Person, number: unknown): Lease =>
  leasesOf(owner).find((lease) => lease.number === number) ??
  refuse('UNKNOWN_LEASE', ['Choose one of your leases.', 'اختر أحد عقودك.']);

/**
 * The caller sets the scope by the list it passes: a single lease to tie the plate to it, or all
 * of a customer's leases to find the car by plate.
 */
export const leaseWithPlate = (leases: Lease[], plate: unknown): Lease =>
  leases.find((lease) => lease.plate === plate) ??
  refuse('UNKNOWN_PLATE', ["This isn't the plate of your car.", 'هذه اللوحة لا تخص سيارتك.']);

export const driverOf = (lease: Lease, id: unknown): Driver =>
  lease.drivers.find(({ driverId }) => driverId === id) ??
  refuse('UNKNOWN_DRIVER', ["This driver isn't on your lease.", 'هذا السائق غير مسجّل في عقدك.']);

/** The fee from the account with this number. Where an index comes with it, both must name the same account. */
export function feeFrom(
  owner: Person,
  named: { accountNumber?: unknown; accountIndex?: unknown },
  total: unknown,
  text: Wording,
): Debit {
  // Without an index, each id is compared with itself, so the account number alone decides.
  const account = accountsOf(owner).find(
    ({ id, number }) => number === named.accountNumber && id === (named.accountIndex ?? id),
  );
  // An unknown account isn't refused here; the debit then carries an undefined account.
  return { account: account?.id, value: valueOf(total), text, type: 'BILL' };
}

export function checkPrice(sent: unknown, own: number): void {
  // The service's own price goes through money first, so both sides are compared as money values
  // and not as raw products.
  if (valueOf(sent) !== money(own).value)
    refuse('PRICE', ['The fee has changed. Please start again.', 'تغيّرت الرسوم. ابدأ من جديد.']);
}

export function checkDocument(content: unknown): void {
  // The content must be a base64 data URL with at least one character after the comma. A missing
  // value becomes the text "undefined" and fails the pattern.
  const data = /^data:[^,]*;base64,(.+)$/s.exec(String(content))?.[1];
  if (!data) return refuse('DOCUMENT', ['A document is missing.', 'أحد المستندات غير مرفق.']);
  // Base64 turns 3 bytes into 4 characters, so the limit allows roughly 2.67 million characters of
  // text.
  if (Buffer.byteLength(data, 'base64') > LARGEST_FILE)
    refuse('DOCUMENT', ['A document is larger than 2 MB.', 'حجم أحد المستندات يتجاوز 2 ميغابايت.']);
}

/** The documents of a `complaintUpdateRequest`, of which there must be so many. */
export function checkAttachments(update: unknown, count: number): void {
  // The loop runs to the required count and not over what was sent, so a missing entry reads as
  // undefined and is refused by checkDocument.
  for (let index = 0; index < count; index++)
    checkDocument(inside(Object(inside(update, 'filesBase64'))[index], 'description'));
}

export function checkAddress(address: unknown): void {
  if (!inside(address, 'city')) refuse('ADDRESS', ['Enter a delivery address.', 'أدخل عنوان التوصيل.']);
}

/** What every request about the lease of the path starts from. */
export function preloadJson(request: Request) {
  const lease = leaseOf(request);
  return {
    accountIndex: lease.id,
    accountNumber: lease.number,
    alAssetDetails: assetDetailsJson(request, lease),
    complaint: { areaCode: 'AUTO_LEASE', reference: lease.number },
    plateNumber: lease.plate,
  };
}

/** Each entry of a driver repeats the local authorisation, which the app reads from the last one. */
export const lastLocalAuthorisation = ({ authorizationDetails }: Driver): Record<string, Wording | string> =>
  Object.fromEntries(Object.entries(authorizationDetails.at(-1) ?? {}).filter(([name]) => name.startsWith('local')));
