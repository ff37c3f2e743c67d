import type { WalletPass, WalletPlugin } from '../native-host';

const passes: WalletPass[] = [];
let suffix = '';

/** A wallet that takes every card and remembers it until the page is closed. */
export const walletMock: WalletPlugin = {
  isAvailable: async () => true,
  canAddCard: async () => true,
  startAddPaymentPass(card, done) {
    suffix = (card as { primaryAccountSuffix: string }).primaryAccountSuffix;
    done({
      data: {
        certificateLeaf: 'certificateLeaf',
        certificateSubCA: 'certificateSubCA',
        nonce: 'nonce',
        nonceSignature: 'nonceSignature',
      },
    });
  },
  async completeAddPaymentPass() {
    passes.push({ primaryAccountNumberSuffix: suffix, primaryAccountIdentifier: `pass-${suffix}` });
    return {};
  },
  getPasses: async () => ({ local: [...passes] }),
  hasPairedWatch: async () => false,
};
