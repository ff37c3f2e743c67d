import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'common.at': 'في',
  'common.error_message.unsettled_transaction':
    'لم يصلنا ردّ البنك، وربما نُفّذت العملية بالفعل. حاول مرة أخرى: سنتحقق أولاً ولن نرسل أي شيء مرتين.',
};

export default ar;
