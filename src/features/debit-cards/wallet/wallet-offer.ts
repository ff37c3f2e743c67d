import { computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';

import { privateTundraActivateVirtualCard } from '#features/merged-bank/merged-bank.flow-names';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { AppDeviceService } from '#native/device/app-device.service';
import { pageAction } from '#shared/page/page-action';

import { AppleWalletCardService, type WalletCard } from './apple-wallet-card.service';

/**
 * For a page that presents a card: whether the iPhone's wallet can still take it, and the way there. Once the wallet
 * has the card, a notice says so, unless `nextStep` names a page for that.
 */
export function walletOffer(
  card: WalletCard,
  isDebit: boolean,
  nextStep: () => 'walletStatus' | undefined = () => undefined,
) {
  const notifications = inject(QuiNotificationService);
  const translate = inject(TranslateService);
  const wallet = inject(AppleWalletCardService);
  const isPossible = inject(AppDeviceService).isIOS() && !!`${card.id ?? ''}`;
  const canAdd = toSignal(isPossible ? wallet.canAdd(card) : of(false), { initialValue: false });
  const isAdded = signal(false);

  return {
    isOffered: computed(() => canAdd() && !isAdded()),
    add: pageAction(() => wallet.addCard(card, isDebit), {
      flow: privateTundraActivateVirtualCard,
      next: () => {
        const name = nextStep();
        if (name) return { name };
        isAdded.set(true);
        return void notifications.success({ title: translate.instant('private.cards.wallet.added') });
      },
    }),
  };
}
