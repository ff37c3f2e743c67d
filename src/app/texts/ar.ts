import type en from './en';

const ar: Record<keyof typeof en, string> = {
  'common.at': 'في',
};

export default ar;
