import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'private.cardDetails.cards_details.view_card_details': 'بيانات البطاقة',
  'private.cardDetails.cards_details.see_card_back': 'المس البطاقة لقلبها.',
  'private.cardDetails.cards_details.see_cvv': 'المسها مرة أخرى لعرض رمز الأمان (CVV).',
};

export default ar;
