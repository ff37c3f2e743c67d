import type { DeliveryAddress } from '#api/records/credit-cards/delivery';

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
  parts.map((line) => line.filter(Boolean).join(', ')).filter(Boolean);
