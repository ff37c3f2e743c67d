import type { RequestMethod } from '#core/http/request';

const everyMethod: readonly RequestMethod[] = ['GET', 'POST', 'PUT', 'DELETE', 'PATCH', 'HEAD'];

/** Fields on the paths that contain `url`. */
export interface FieldList {
  readonly url: string;
  readonly parameters: readonly string[];
}

/** What belongs to an installation of the app. Nothing in here is secret: it all travels to the phone. */
export const settings = {
  /** The address of the bank's API. */
  baseUrl: '/api',

  requests: {
    csrfMethods: ['POST', 'PUT', 'PATCH', 'DELETE'] as readonly RequestMethod[],
    languageMethods: everyMethod,
    mfaMethods: everyMethod,
    /** Paths whose answers may bring a new CSRF token in their body. */
    csrfInBody: [
      '/public/v1/oauth/token',
      '/public/v1/register/id',
      '/public/v1/register/chooseType',
      '/public/v1/resetPassword/',
    ],
    /** Fields that the app encrypts for the bank. What a facade encrypts itself is not listed. */
    encryptedFields: [
      { url: '/public/v1/oauth/token', parameters: ['password', 'atmCardNumber', 'creditCardNumber'] },
      { url: '/register/commit', parameters: ['password'] },
      { url: '/resetPassword/commit', parameters: ['password'] },
      { url: '/createUser', parameters: ['password'] },
      { url: '/createIvr', parameters: ['password'] },
      { url: '/private/v1/cards/changePins', parameters: ['newCardPin'] },
      { url: '/private/v1/cards/applications', parameters: ['cardPin'] },
    ] as readonly FieldList[],
    /** Fields that the bank encrypts for the app. */
    decryptedFields: [
      { url: '/private/v1/cards/showPins', parameters: ['cardPin'] },
      { url: '/private/v1/debit/cards/showPins', parameters: ['cardPin'] },
    ] as readonly FieldList[],
  },

  /** Entries of the device's storage that only its secure part may hold. */
  secretKeys: ['fingerToken', 'fingerprintTokens'] as readonly string[],

  /** A private key for what the bank sends encrypted. Empty: the app makes a pair of its own at every start. */
  decryptKey: '',

  phoneLines: {
    lease: '920000000',
  },
};
