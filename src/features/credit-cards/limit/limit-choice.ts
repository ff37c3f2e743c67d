/*
 * Joins the limit facade to a slider for the pages that change a limit directly. Loading the range
 * sets the slider's bounds and start, and running the change hands its value to the facade.
 */
import { computed, DestroyRef, inject } from '@angular/core';
import { tap } from 'rxjs';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiSliderFieldModel } from '#kit/forms/models/slider-field.model';
import { translated } from '#kit/forms/models/translated';
import { amountOf } from '#shared/money/money';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';

import { CreditCardLimitFacade } from './credit-card-limit.facade';

/** For a field of a page: the slider over the bank's range, which starts at the card's limit, and the change to it. */
export function limitChoice({ onlyDown = false } = {}) {
  const facade = inject(CreditCardLimitFacade);
  const card = facade.selectedCard;
  const { value: current = 0, currency } = card.cardLimit ?? {};
  const slider = new QuiSliderFieldModel({ step: 100, label: translated('private.creditCardLimit.newLimit') });
  inject(DestroyRef).onDestroy(() => slider.dispose());

  const range = pageLoad(() =>
    facade.loadSelectedCardLimit().pipe(
      tap(({ minimumLimit, maximumLimit }) => {
        // The minimum never lies above the present limit, or the slider could not start there. A
        // bank minimum of 5,000 on a card with 3,000 gives 3,000.
        const min = Math.min(minimumLimit?.value ?? current, current);
        Object.assign(slider, { min, max: onlyDown ? current : (maximumLimit?.value ?? current), value: current });
      }),
    ),
  );
  const change = pageAction(
    () => {
      // Must come first, because createChangeLimit takes the amount from the facade's state.
      facade.setNewLimitValue(slider.value);
      return facade.createChangeLimit();
    },
    { next: FlowEvents.Success },
  );
  const chosen = computed(() => amountOf(slider.value, currency));
  return { card, slider, range, change, chosen, isChanged: computed(() => slider.value !== current) };
}
