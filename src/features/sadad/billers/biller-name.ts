import { BillerBasic } from '#api/records/sadad/billers';
import { RemovePreColonTextPipe } from '#core/ui/remove-pre-colon-text.pipe';

const afterColon = new RemovePreColonTextPipe();

/** The name in a biller's description, "010: North Power". */
export const billerName = (description: string | undefined): string => afterColon.transform(description) ?? '';

/** A biller of the catalogue by its name, or by its number if it has none. */
export const nameOfBiller = (biller: BillerBasic | undefined): string =>
  billerName(biller?.description) || (biller?.id ?? '');
