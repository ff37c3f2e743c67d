import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'private.eServiceP2p.common.labels.phone': 'رقم الجوال',
  'private.eServiceP2p.common.buttons.confirm': 'تسجيل رقمي',
  'private.eServiceP2p.common.buttons.deactivate': 'إيقاف الخدمة',
  'private.eServiceP2p.register.title': 'التحويل برقم الجوال',
  'private.eServiceP2p.register.subtitle': 'أرسل الأموال واستقبلها برقم الجوال فقط.',
  'private.eServiceP2p.register.review_title': 'مراجعة التسجيل',
  'private.eServiceP2p.register.labels.review_to_account': 'الإيداع في',
  'private.eServiceP2p.register.success_header': 'تم تسجيلك',
  'private.eServiceP2p.register.success_description': 'يمكن للآخرين الآن التحويل إليك برقم جوالك.',
  'private.eServiceP2p.manage.title': 'التحويل برقم الجوال',
  'private.eServiceP2p.manage.subtitle': 'تصل المبالغ المرسلة إلى رقمك إلى هذا الحساب.',
  'private.eServiceP2p.manage.account': 'الحساب',
  'private.eServiceP2p.manage.deactivate_title': 'هل تريد إيقاف التحويل برقم الجوال؟',
  'private.eServiceP2p.manage.deactivate_message':
    'لن يتمكن الآخرون من التحويل إليك بهذه الطريقة. يمكنك التسجيل مجدداً في أي وقت.',
  'private.eServiceP2p.manage.success_header': 'تم إيقاف التحويل برقم الجوال',
  'private.eServiceP2p.manage.success_description': 'لم يعد رقم جوالك مرتبطاً بحسابك.',
};

export default ar;
