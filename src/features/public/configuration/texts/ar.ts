import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'common.configuration.api': 'واجهة البرمجة',
  'common.configuration.app_version': 'إصدار التطبيق',
  'common.configuration.apply': 'تطبيق',
  'common.configuration.configuration': 'الإعداد',
  'common.configuration.export_labels': 'تصدير النصوص',
  'common.configuration.hide_log': 'إخفاء السجل',
  'common.configuration.loading': 'جارٍ التحميل...',
  'common.configuration.log': 'السجل',
  'common.configuration.playground': 'معرض المكوّنات',
  'common.configuration.shell_version': 'إصدار الغلاف',
  'common.configuration.show_log': 'إظهار السجل',
};

export default ar;
