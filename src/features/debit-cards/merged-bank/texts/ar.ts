/**
 * Arabic wording for the merged bank's card order and its wallet page, under the same keys as the
 * English one.
 */
export default {
  'private.tundraActivateVirtualCard.preview.account': 'حساب البطاقة',
  'private.appleWallet.common.title': 'أُضيفت بطاقتك إلى Apple Wallet',
  'private.appleWallet.common.subtitle': 'ادفع بجوالك أينما ترى علامة الدفع اللاتلامسي أو Apple Pay.',
  'private.appleWallet.common.unavailable': 'تطبيق Apple Wallet غير متاح على هذا الجوال.',
  'private.tundraActivateVirtualCard.common.buttons.configureCard': 'إعداد البطاقة',
};
