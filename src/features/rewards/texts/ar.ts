/*
 * Arabic wording for the rewards pages, looked up by the same keys as the English one. Names in
 * double braces are placeholders that the pages fill by name, so renaming one means changing the
 * page that passes it.
 */
import type en from './en';

/**
 * Typing the keys by the English texts makes a missing or surplus key a compile error. The import
 * is type-only and vanishes from the output, so loading Arabic doesn't pull in English. The ratio
 * text states points per riyal, which matches cashbackFor: at 20 points, 1,200 give 60.
 */
const ar: Record<keyof typeof en, string> = {
  'private.muraRewards.common.title': 'مكافآت مورا',
  'private.muraRewards.common.labels.totalRewardPoints': 'نقاطك',
  'private.muraRewards.common.registerWebsite': 'https://rewards.orla.example/ar/join',
  'private.muraRewards.summaryView.subtitle': 'استبدل نقاطك باسترداد نقدي يُضاف إلى بطاقتك الائتمانية.',
  'private.muraRewards.summaryView.redeem': 'استبدال النقاط',
  'private.muraRewards.summaryView.expiringPoints': 'النقاط التي تنتهي قريباً',
  'private.muraRewards.summaryView.expiryDate': 'تاريخ الانتهاء',
  'private.muraRewards.nonMemberView.title': 'لم تنضم إلى البرنامج بعد',
  'private.muraRewards.nonMemberView.subtitle': 'انضم لتكسب نقاطاً عند الدفع ببطاقتك.',
  'private.muraRewards.nonMemberView.buttons.activate': 'الانضمام إلى مكافآت مورا',
  'private.muraRewards.selectCardView.title': 'إلى أي بطاقة نضيف المبلغ؟',
  'private.muraRewards.selectCardView.ratio': '{{points}} نقطة = 1 ر.س',
  'private.muraRewards.selectCardView.none': 'لا توجد لديك بطاقة مؤهلة للاسترداد النقدي',
  'private.muraRewards.selectCashbackView.title': 'اختر مبلغ الاسترداد',
  'private.muraRewards.selectCashbackView.subtitle': 'استبدل {{least}} نقطة على الأقل، بمضاعفات {{multiple}}.',
  'private.muraRewards.selectCashbackView.cashback': '{{amount}} ر.س',
  'private.muraRewards.selectCashbackView.points': '{{points}} نقطة',
  'private.muraRewards.selectCashbackView.buttons.confirm': 'استبدال النقاط',
  'private.muraRewards.pointsRedeemedView.title': 'تم استبدال النقاط',
  'private.muraRewards.pointsRedeemedView.subtitle': 'يُضاف المبلغ إلى بطاقتك الائتمانية.',
  'private.muraRewards.pointsRedeemedView.labels.pointsRedeemed': 'النقاط',
  'private.muraRewards.pointsRedeemedView.labels.toCreditCard': 'إلى البطاقة',
  'private.muraRewards.pointsRedeemedView.labels.amount': 'مبلغ الاسترداد',
  'private.muraRewards.failure.title': 'تعذّر تحميل مكافآتك',
  'private.muraRewards.failure.notRedeemed': 'تعذّر استبدال نقاطك',
  'private.muraRewards.failure.reason': '{{reason}}',
};

/**
 * The journey imports this module by path when Arabic is asked for.
 */
export default ar;
