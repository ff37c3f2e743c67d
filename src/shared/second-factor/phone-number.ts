import { mobileNumber } from '../wording/mobile-number';

/** "966******123" in groups that can be read: "966 *** *** 123". Any other text stays as it is. */
export const otpPhoneNumber = (masked: string): string =>
  masked.replace(/^(\d{3})(\*{3})(\*{3})(\d{3})$/, '$1 $2 $3 $4');

/** "+966 *** *** 123": the number that the bank is calling, masked or not. */
export const calledNumber = (number = ''): string => otpPhoneNumber(mobileNumber(number)).replace(/^966/, '+966');
