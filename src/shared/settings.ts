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
    /** Paths whose responses may bring a new CSRF token in their body. */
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
      { url: '/private/v1/users/change_passwords', parameters: ['currentPassword', 'newPassword'] },
      { url: '/createUser', parameters: ['password'] },
      { url: '/createIvr', parameters: ['password'] },
      { url: '/private/v1/cards/changePins', parameters: ['newCardPin'] },
      { url: '/private/v1/cards/applications', parameters: ['cardPin'] },
      { url: '/cards/prepaid/application', parameters: ['pinCard'] },
      { url: '/private/v1/emergencyCash', parameters: ['pin'] },
    ] as readonly FieldList[],
    /** The login, which a bank without a key reads as it was typed. Everything else is not sent then. */
    plainWithoutKey: '/public/v1/oauth/token',
    /** Fields that the bank encrypts for the app. */
    decryptedFields: [
      { url: '/private/v1/cards/showPins', parameters: ['cardPin'] },
      { url: '/private/v1/debit/cards/showPins', parameters: ['cardPin'] },
    ] as readonly FieldList[],
  },

  /**
   * Entries of the device's storage that only its secure part may hold. The failed logins name what was typed for a
   * user name, which may well be a password.
   */
  secretKeys: [
    'fingerToken',
    'fingerprintTokens',
    'card-notes',
    'loginAttempts',
    'create-user-owner',
    'create-user-username',
    'create-user-email',
    'create-user-phone',
  ] as readonly string[],

  /** A private key for what the bank sends encrypted. Empty: the app makes a pair of its own at every start. */
  decryptKey: '',

  /** Where a phone gets a newer version of the app. */
  storeAddresses: {
    android: 'https://play.google.com/store/apps/details?id=example.orla.mobile',
    ios: 'https://apps.apple.com/app/id0000000000',
  } as Readonly<Record<string, string>>,

  /** Where a phone gets FleetPay, the bank's app for payments between friends. */
  fleetPayAddresses: {
    android: 'https://play.google.com/store/apps/details?id=example.orla.fleetpay',
    ios: 'https://apps.apple.com/app/id0000000001',
  },

  /** The bank's app that makes codes: its URL scheme on iOS and its package on Android. */
  softTokenApp: { ios: 'orlatoken://', android: 'com.orla.softtoken' },

  /** The app's token at the service that tells where installs come from: 12 lowercase letters and digits. */
  attributionToken: 'orlamobile00',

  /**
   * The pictures of a map service, such as "https://maps.example/{z}/{x}/{y}.png?key=…". Empty: the map of the branches
   * shows the outlines of the land and the names of the cities, which come with the app.
   */
  mapTiles: '',

  /** Pages outside the app. */
  pages: {
    /** Shows the way to a place; its latitude and longitude follow, with a comma between them. */
    directions: 'https://www.google.com/maps/dir/?api=1&destination=',
    beta: 'https://www.orla.example/mobile/beta',
  },

  phoneLines: {
    branches: '920000001',
    customerCare: '8001241000',
    lease: '920000000',
    customerService: { call: '+966118001000', display: '+966 11 800 1000' },
    marketingAndSales: { call: '+966118002000', display: '+966 11 800 2000' },
  },
};
