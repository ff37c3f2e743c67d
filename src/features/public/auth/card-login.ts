import type { ApplicationFacade } from '#shared/application/application.facade';

/** Whether customers can log in with a card: the bank has switched that on, for at least one kind of card. */
export function hasCardLogin({ fastLoginParams: params }: ApplicationFacade): boolean {
  const cards = [params?.debitCardMobileActive, params?.creditCardMobileActive];
  return params?.fastLoginMobileActive === true && cards.some((isActive) => isActive !== false);
}
