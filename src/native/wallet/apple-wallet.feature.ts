import { Injectable } from '@angular/core';
import { catchError, map, Observable, of, tap } from 'rxjs';

import { log, logError } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import type { CallLines } from '../base/plugin-call';
import type { WalletActivation, WalletPass, WalletPasses } from '../native-host';
import { walletMock } from './apple-wallet.mock';

export enum PassType {
  PAYMENT = 'payment',
}

export interface WalletCardData {
  cardholderName: string;
  /** The last four characters of the card number. */
  primaryAccountSuffix: string;
  localizedDescription: string;
  paymentNetwork: 'MASTERCARD' | 'VISA';
  /** The identifier of the card's pass that the wallet already holds, or an empty text. */
  primaryAccountIdentifier: string;
}

/** A card, as far as the wallet knows cards. */
export interface CardNumber {
  accountNumber?: string | null;
  number?: string | null;
}

export interface CardInWalletStatus {
  /** Whether this phone's wallet holds the card. */
  local: boolean;
  /** Whether the wallet of a paired watch holds it. */
  remote?: boolean;
  hasRemote: boolean;
}

const lines = (operation: string): CallLines<unknown> => ({
  succeeded: (answer) => [`${operation} WALLET FEATURE_LOG: `, answer],
  failed: `${operation} ERROR WALLET FEATURE_LOG: `,
});

/** Adds cards to the phone's wallet and knows which ones it holds. */
@Injectable({ providedIn: 'root' })
export class AppleWalletFeature extends NativeFeature<'nativePlugins.wallet'> {
  readonly objectWindowMockPath = 'nativePlugins.wallet';
  protected readonly mock = walletMock;

  /** The payment passes of the latest refresh. */
  passes?: WalletPasses;

  isAvailable(): Observable<boolean> {
    const { succeeded } = lines('available');
    return this.ask<boolean>('isAvailable', (wallet) => wallet.isAvailable(), { succeeded });
  }

  canAddCard(card: unknown): Observable<unknown> {
    return this.ask('canAddCard', (wallet) => wallet.canAddCard(card), lines('canAddCard'));
  }

  /** What the wallet needs from the bank to take the card. The stream stays open. */
  startAddPaymentPass(card: WalletCardData): Observable<WalletActivation> {
    const text = 'Activation data from Apple';
    return this.listen<WalletActivation>('startAddPaymentPass', (wallet, subscriber) =>
      wallet.startAddPaymentPass(
        card,
        (activation) => {
          log([`${text} WALLET FEATURE_LOG: `, activation]);
          subscriber.next(activation);
        },
        (error) => {
          logError([`${text} ERROR WALLET FEATURE_LOG: `, error]);
          subscriber.error(error);
        },
      ),
    );
  }

  /** Hands over the card as the bank encrypted it. */
  completeAddPaymentPass(encryptedPass: unknown): Observable<unknown> {
    return this.ask(
      'completeAddPaymentPass',
      (wallet) => wallet.completeAddPaymentPass(encryptedPass),
      lines('Ensures card addition data from Apple'),
    );
  }

  getPasses(type: PassType): Observable<WalletPasses> {
    return this.ask('getPasses', (wallet) => wallet.getPasses({ type }), lines('getPasses'));
  }

  hasPairedWatch(): Observable<boolean> {
    return this.ask('hasPairedWatch', (wallet) => wallet.hasPairedWatch(), lines('hasPairedWatch'));
  }

  /** Asks the wallet anew. A wallet that does not answer counts as empty. */
  checkCardInWallet(card: CardNumber): Observable<CardInWalletStatus> {
    const ending = lastFour(card.accountNumber || card.number || 'XXXX');
    const holdsCard = (passes: WalletPass[]) =>
      passes.some(({ primaryAccountNumberSuffix }) => lastFour(primaryAccountNumberSuffix) === ending);
    return this.updatePassesAsync().pipe(
      map((passes) => {
        log(['WALLET FEATURE: Checking card in wallet', passes]);
        const { local = [], remote } = passes;
        return { local: holdsCard(local), remote: remote && holdsCard(remote), hasRemote: 'remote' in passes };
      }),
    );
  }

  /** Refreshes `passes` and answers them. */
  updatePassesAsync(): Observable<WalletPasses> {
    return this.getPasses(PassType.PAYMENT).pipe(
      catchError(() => of<WalletPasses>({ local: [] })),
      tap((passes) => (this.passes = passes)),
    );
  }

  /** Refreshes `passes` on its own. */
  updatePasses(): void {
    this.updatePassesAsync().subscribe((passes) => log(['updatePasses WALLET FEATURE_LOG: ', passes]));
  }
}

const lastFour = (text: string | undefined) => text?.slice(-4);
