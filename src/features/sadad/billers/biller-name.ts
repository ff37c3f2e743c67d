import { RemovePreColonTextPipe } from '#core/ui/remove-pre-colon-text.pipe';

const afterColon = new RemovePreColonTextPipe();

/** The name in a biller's description, "010: North Power". */
export const billerName = (description: string | undefined): string => afterColon.transform(description) ?? '';
