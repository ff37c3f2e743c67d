/*
 * Arabic wording for the PIN page; its keys must equal the English ones.
 */
import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'private.viewPin.main.title': 'رقمك السري',
  'private.viewPin.main.subtitle': 'نعرضه رقماً تلو الآخر ثلاث مرات. تأكد من أن أحداً لا يرى شاشتك.',
};

export default ar;
