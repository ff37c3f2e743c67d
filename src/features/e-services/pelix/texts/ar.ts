/*
 * Arabic wording for the pages that register and manage codes. The keys are repeated as plain
 * strings in the page templates, in the row labels and in the flow's two message constants, so
 * renaming a key means changing those places as well. The English texts are imported as a type
 * only: they supply the set of keys and bring no English wording into this module at run time.
 */
import type en from './en';

/**
 * The Record type demands a string for each key of the English texts, so a key added there stops
 * the build until it has an Arabic text here. It checks the keys alone: a text left in English or
 * put under the wrong key still compiles.
 */
const ar: Record<keyof typeof en, string> = {
  'private.e_service_pelix.notifications.title': 'استقبل المدفوعات برمز QR',
  'private.e_service_pelix.notifications.subtitle': 'سننشئ رمز بيليكس لكل حساب من هذه الحسابات.',
  'private.e_service_pelix.notifications.review_learn_more_title': 'ما هي خدمة بيليكس؟',
  'private.e_service_pelix.notifications.review_learn_more_text':
    'اعرض رمزك أو أرسله، فيستطيع من يمسحه التحويل إلى حسابك دون كتابة رقمه. لا يمكن السحب من حسابك بهذا الرمز، ويمكنك حذفه في أي وقت.',
  'private.e_service_pelix.notifications.success': 'تم تحديث رموز QR',
  'private.e_service_pelix.notifications.success_set_account': 'أصبح الرمز الذي اخترته رمزك الرئيسي.',
  'private.e_service_pelix.success.registered': 'رموزك الجديدة جاهزة للعرض والمشاركة.',
  'private.e_service_pelix.success.deleted': 'تم حذف الرمز، ولن يتمكن أحد من الدفع لك به.',
  'private.e_service_pelix.notifications.title_qr_active': 'رموز QR الخاصة بك',
  'private.e_service_pelix.notifications.subtitle_qr_active': 'اعرض الرمز أو شاركه لاستقبال المدفوعات.',
  'private.e_service_pelix.notifications.title_qr_image': 'امسح الرمز للدفع',
  'private.e_service_pelix.notifications.title_qr_delete': 'هل تريد حذف رمز QR هذا؟',
  'private.e_service_pelix.actions.learn_more': 'معرفة المزيد',
  'private.e_service_pelix.actions.view_qr': 'عرض الرمز',
  'private.e_service_pelix.actions.share_qr': 'مشاركة الرمز',
  'private.e_service_pelix.actions.delete_qr': 'حذف الرمز',
  'private.e_service_pelix.register.confirm': 'إنشاء الرموز',
  'private.e_service_pelix.register.none': 'لكل حساباتك رموز بالفعل',
  'private.e_service_pelix.register.none_text': 'ارجع لعرض رموزك الحالية أو مشاركتها.',
  'private.e_service_pelix.register.primary_account': 'الحساب الرئيسي',
  'private.e_service_pelix.register.account': 'حساب',
  'private.e_service_pelix.manage.add': 'إضافة',
  'private.e_service_pelix.manage.primary': 'الرمز الرئيسي',
  'private.e_service_pelix.manage.others': 'رموز أخرى',
  'private.e_service_pelix.manage.change_primary': 'تغيير الرمز الرئيسي',
  'private.e_service_pelix.manage.choose_primary': 'اضغط على الرمز الذي تريده رئيسياً.',
  'private.e_service_pelix.manage.delete_text': 'لن يتمكن أحد من الدفع لك بهذا الرمز بعد الآن.',
  'private.e_service_pelix.manage.empty': 'ليست لديك رموز QR',
  'private.e_service_pelix.manage.empty_text': 'أضف رمزاً ليدفع لك الآخرون بمسحه.',
};

/**
 * Has to stay the default export, in line with the English module whose default export gives the
 * key type.
 */
export default ar;
