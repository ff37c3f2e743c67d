import { toLatinDigits } from '#kit/forms/models/characters';

/** A text as a search compares it: in any case, and in the digits of either language. */
export const comparable = (text: unknown): string => toLatinDigits(`${text ?? ''}`).toLowerCase();
