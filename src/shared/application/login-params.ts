import type { ApplicationInfo } from '#api/records/common/application-info';

/** Whether customers may log in with user name and password, and the oldest app that may. */
export interface FullLoginParams {
  loginDesktopEnabled?: boolean;
  loginMobileEnabled?: boolean;
  enforceUpgrade?: ApplicationInfo['enforceUpgrade'];
}

/** Whether customers may log in with a card and its PIN. Absent means that the bank did not say. */
export interface FastLoginParams {
  fastLoginDesktopActive?: boolean;
  fastLoginMobileActive?: boolean;
  debitCardDesktopActive?: boolean;
  debitCardMobileActive?: boolean;
  creditCardDesktopActive?: boolean;
  creditCardMobileActive?: boolean;
}

export const fullLoginParamsOf = (info: ApplicationInfo): FullLoginParams => ({
  loginDesktopEnabled: info.softLoginFullDesktop,
  loginMobileEnabled: info.softLoginFullMobile,
  enforceUpgrade: info.enforceUpgrade,
});

export const fastLoginParamsOf = (info: ApplicationInfo): FastLoginParams => ({
  fastLoginDesktopActive: info.softLoginGlobalDesktop,
  fastLoginMobileActive: info.softLoginGlobalMobile,
  debitCardDesktopActive: info.softLoginATMDesktop && info.softLoginGlobalDesktop,
  debitCardMobileActive: info.softLoginATMMobile && info.softLoginGlobalMobile,
  creditCardDesktopActive: info.softLoginCcardDesktop && info.softLoginGlobalDesktop,
  creditCardMobileActive: info.softLoginCcardMobile && info.softLoginGlobalMobile,
});
