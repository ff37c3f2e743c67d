import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'private.e_services.services.simah': 'سمة',
  'private.e_services.services.absher': 'أبشر',
  'private.e_services.services.ips': 'المدفوعات الفورية',
  'private.e_services.services.p2p': 'الدفع برقم الجوال',
  'private.e_services.services.pelix': 'بيليكس',
  'private.e_services.services.veltra_token': 'رمز الأمان',
  'private.e_service_veltra.register.connect': 'ربط رمز الأمان',
  'private.e_service_veltra.change_token': 'تغيير رمز الأمان',
  'private.e_service_veltra.delete_token': 'إزالة رمز الأمان',
};

export default ar;
