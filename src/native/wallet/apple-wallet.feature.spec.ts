import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import { useHost } from '../testing/use-host';
import { AppleWalletFeature } from './apple-wallet.feature';

const pass = (primaryAccountNumberSuffix: string) => ({ primaryAccountNumberSuffix, primaryAccountIdentifier: '1' });
const phoneAndWatch = { local: [pass('001234')], remote: [pass('9999')] };

describe('AppleWalletFeature', () => {
  it.each([
    ['on the phone', phoneAndWatch, '4000123412341234', { local: true, remote: false, hasRemote: true }],
    ['on the watch', phoneAndWatch, '4000123412349999', { local: false, remote: true, hasRemote: true }],
    ['nowhere, without a watch', { local: [pass('234')] }, '1234', { local: false, hasRemote: false }],
    ['nowhere when the wallet fails', undefined, '1234', { local: false, hasRemote: false }],
  ])('finds a card %s', async (_case, passes, number, expected) => {
    useHost({ wallet: { getPasses: () => (passes ? Promise.resolve(passes) : Promise.reject(new Error('locked'))) } });
    expect(await firstValueFrom(TestBed.inject(AppleWalletFeature).checkCardInWallet({ number }))).toEqual(expected);
  });
});
