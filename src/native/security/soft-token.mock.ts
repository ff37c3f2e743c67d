import { log } from '../base/log';
import type { SoftTokenAnswer, SoftTokenPlugin } from '../native-host';

const answer = (description?: string): SoftTokenAnswer => ({ code: 0, description });

/** The last argument but one is the receiver of the answer. */
const answerWith =
  <Answer>(value: Answer) =>
  (...call: unknown[]): void => {
    log('[SOFT TOKEN MOCK]');
    (call.at(-2) as (value: Answer) => void)(value);
  };

/** A phone without an active token. */
export const softTokenMock: SoftTokenPlugin = {
  getConfiguration: answerWith({
    activeTokens: 0,
    supportedMethods: {
      getTokenConfiguration: true,
      activateToken: true,
      getResponseOnly: true,
      getResponseFromChallenge: true,
      getSignature: true,
      getFingerprint: false,
      getQrCode: true,
      changeAuthMethod: false,
    },
    tokenUpdate: { isUpdating: false, newTokenId: null },
  }),
  activate: answerWith(answer('')),
  resetPin: answerWith({ pin: '1234' }),
  changeMethod: answerWith(undefined),
  responseOnly: answerWith(answer('1234')),
  derivationCode: answerWith(answer('8801937264105573')),
  deactivate: answerWith(undefined),
  deleteStorage: answerWith(undefined),
};
