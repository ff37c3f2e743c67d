import type { ApplicationFacade } from '#shared/application/application.facade';

/** Whether the bank has switched the login with a card off, altogether or for each kind of card. */
export function isCardLoginOff({ fastLoginParams: params }: ApplicationFacade): boolean {
  const cards = [params?.debitCardMobileActive, params?.creditCardMobileActive];
  return params?.fastLoginMobileActive === false || cards.every((isActive) => isActive === false);
}

/** Whether customers can log in with a card: the bank has switched that on, for at least one kind of card. */
export const hasCardLogin = (application: ApplicationFacade): boolean =>
  application.fastLoginParams?.fastLoginMobileActive === true && !isCardLoginOff(application);
