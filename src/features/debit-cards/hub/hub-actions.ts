/*
 * Connects the action table to the running app: it filters actions by the enabled menu options,
 * and sends a chosen one to a hub step, a direct activation or a card service.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { DebitCard } from '#api/records/debit-cards/card';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { type AnyCard, isDebit } from '#shared/cards/card';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { pageAction } from '#shared/page/page-action';

import { CardActivationFacade } from '../activation/card-activation.facade';
import { cardServiceAction } from '../card-services.facade';
import { CardsFacade } from '../cards.facade';
import { cardManageMenuOptions, debitCardMenuOptions } from '../debit-cards.options';
import { actionsOf, type CardAction } from './card-actions';

/** What the list and the details can do with a card. `reload` follows an activation, which has no page of its own. */
export function hubActions(reload: () => void) {
  // These inject calls require hubActions to be called in an injection context, such as a
  // component's field initializer.
  const activeFlow = inject(ActiveFlow);
  const activation = inject(CardActivationFacade);
  const cardsFacade = inject(CardsFacade);
  const menuOptions = inject(MenuOptionsFacade);
  const notifications = inject(QuiNotificationService);
  const translate = inject(TranslateService);

  const service = cardServiceAction();
  const activateDebit = pageAction((card: DebitCard) => activation.createNewCardActivate(card), {
    next: () => {
      notifications.success({ title: translate.instant('private.debitCard.activated') });
      // Comes before reload, so that the reload does not settle for the cards as they were before
      // activation.
      cardsFacade.markOutdated();
      reload();
    },
  });
  // An option counts if it is enabled in either menu list.
  const isOn = (id: string) => menuOptions.getEnabledFeatures([...debitCardMenuOptions, ...cardManageMenuOptions], id);

  return {
    isOn,
    of: (card: AnyCard) => actionsOf(card, isOn),
    run(action: Pick<CardAction, 'service' | 'step'>, card: AnyCard): void {
      // The order matters: a step wins over a service, and a debit activation must be caught
      // before the general service branch. A prepaid activation falls through to that branch.
      if (action.step) activeFlow.sendEvent({ name: action.step });
      else if (action.service === 'activateCards' && isDebit(card)) activateDebit.run(card);
      else if (action.service) service.run(action.service, card);
    },
  };
}
