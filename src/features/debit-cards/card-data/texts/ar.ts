/*
 * Holds the Arabic texts of the card details, checked against the English keys.
 */
import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'private.cardDetails.cards_details.view_card_details': 'بيانات البطاقة',
  'private.cardDetails.cards_details.see_card_back': 'اضغط على البطاقة لقلبها.',
  'private.cardDetails.cards_details.see_cvv': 'اضغط مرة أخرى لعرض رمز CVV.',
};

export default ar;
