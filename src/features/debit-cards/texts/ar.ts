/*
 * Arabic wording for the debit card buttons and PIN labels.
 */
import type en from './en';

/**
 * The type demands exactly the English keys, so a missing or misspelt one fails to compile.
 */
const ar: Record<keyof typeof en, string> = {
  'private.debitCard.common.buttons.newCard': 'طلب بطاقة',
  'private.debitCard.newCardItem.buttons.blockOrReissue': 'إيقاف البطاقة أو استبدالها',
  'private.debitCard.newCardItem.buttons.activate_card': 'تفعيل البطاقة',
  'private.debitCard.newCardItem.buttons.topUp': 'شحن البطاقة',
  'private.debitCard.cardHubDetails.labels.viewPIN': 'عرض الرقم السري',
  'private.debitCard.cardHubDetails.labels.changePIN': 'تغيير الرقم السري',
};

export default ar;
