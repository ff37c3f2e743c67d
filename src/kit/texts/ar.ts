import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'qui-component.close': 'إغلاق',
};

export default ar;
