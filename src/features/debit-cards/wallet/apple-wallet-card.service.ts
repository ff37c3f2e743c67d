import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { catchError, concatMap, EMPTY, map, Observable, of, take, throwError } from 'rxjs';

import { type WalletPasses } from '#native/native-host';
import { AppleWalletFeature, type CardNumber, type WalletCardData } from '#native/wallet/apple-wallet.feature';

import { CardsFacade } from '../cards.facade';

/** Any card, under the names that its record has. */
export type WalletCard = CardNumber &
  Partial<Record<'holderName' | 'nickName' | 'nameOnCard' | 'statusDescription' | 'statusDesc', string>> & {
    id?: string | number;
  };

/** The application for a credit card that has no id yet. */
export interface CardApplication {
  appNumber: string;
  logoId: string;
}

/** The wallet's code for a sheet that the customer has closed. */
const CANCELLED = '1';

/** Adds the bank's cards to the wallet of an iPhone. */
@Injectable({ providedIn: 'root' })
export class AppleWalletCardService {
  private readonly cardsFacade = inject(CardsFacade);
  private readonly translate = inject(TranslateService);
  private readonly wallet = inject(AppleWalletFeature);

  /** Whether there is a wallet, and it does not hold the card yet. */
  canAdd(card: WalletCard): Observable<boolean> {
    return this.wallet.isAvailable().pipe(
      concatMap((isAvailable) =>
        isAvailable ? this.wallet.checkCardInWallet(card).pipe(map(({ local }) => !local)) : of(false),
      ),
      catchError(() => of(false)),
    );
  }

  /** Emits once the wallet has the card, and ends without a value when the customer gives up. */
  addCard(card: WalletCard, isDebit: boolean, application?: CardApplication): Observable<unknown> {
    return this.wallet.isAvailable().pipe(
      concatMap((isAvailable) =>
        isAvailable ? this.wallet.updatePassesAsync() : throwError(() => this.unavailable()),
      ),
      concatMap((passes) => this.wallet.startAddPaymentPass(addRequest(card, passes))),
      take(1),
      concatMap(({ data }) => this.getPassData(card, isDebit, data, application)),
      concatMap((passData) => this.wallet.completeAddPaymentPass(passData)),
      concatMap((answer) => this.wallet.updatePassesAsync().pipe(map(() => answer))),
      catchError((failure: { code?: string }) => (failure?.code === CANCELLED ? EMPTY : throwError(() => failure))),
    );
  }

  private getPassData({ id }: WalletCard, isDebit: boolean, data: object, application?: CardApplication) {
    if (application)
      return this.cardsFacade.getApplePayEncryptedWithoutCardId(application.appNumber, application.logoId, data);
    return isDebit
      ? this.cardsFacade.getApplePayEncryptedDebit(String(id), data)
      : this.cardsFacade.getApplePayEncrypted(String(id), data);
  }

  private unavailable() {
    return {
      code: 'APPLE_PAY_NOT_AVAILABLE',
      json: { message: this.translate.instant('private.appleWallet.common.unavailable') },
    };
  }
}

const getCardNumber = (card: WalletCard) => card.accountNumber || card.number || 'XXXX';
const getCardholderName = (card: WalletCard) => card.holderName || card.nickName || card.nameOnCard || '';

/** What the wallet calls this card where the phone or its watch has it already. */
function getPrimaryAccountIdentifier(card: WalletCard, { local = [], remote = [] }: WalletPasses): string {
  const suffix = getCardNumber(card).slice(-4);
  const known = [...local, ...remote].find((pass) => pass.primaryAccountNumberSuffix?.endsWith(suffix));
  return known?.primaryAccountIdentifier ?? '';
}

function addRequest(card: WalletCard, passes: WalletPasses): WalletCardData {
  const number = getCardNumber(card);
  return {
    cardholderName: getCardholderName(card),
    primaryAccountSuffix: number.slice(-4),
    localizedDescription: card.statusDescription || card.statusDesc || '',
    paymentNetwork: number.startsWith('5') ? 'MASTERCARD' : 'VISA',
    primaryAccountIdentifier: getPrimaryAccountIdentifier(card, passes),
  };
}
