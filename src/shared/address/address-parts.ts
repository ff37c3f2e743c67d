import type { DeliveryAddress } from '#api/records/credit-cards/delivery';

import { withCommas } from '../wording/with-commas';

/** The three lines of a delivery address. */
export function addressParts({
  streetName,
  neighborhood,
  buildingNumber,
  city,
  postalCode,
}: Partial<DeliveryAddress> = {}) {
  return [[streetName], [neighborhood, buildingNumber], [city, postalCode]];
}

/** The lines as texts, without the parts that are missing. */
export const joinLines = (parts: readonly (readonly (string | undefined)[])[]): string[] =>
  parts.map(withCommas).filter(Boolean);
