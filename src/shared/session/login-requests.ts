import { LoginTokenRequest } from '#api/records/public/login';

/** What a login with user name and password, or with a fingerprint, needs. */
export interface LoginCredentials {
  username: string;
  /** Empty for a login with a fingerprint. */
  password: string;
  uuid?: string;
  fingerToken?: string;
  /** A value of `LoginTokenRequestEnums.Type`; "FULL" unless given. */
  type?: string;
}

/** What a login with a card needs: one of the two numbers, and the PIN as password. */
export interface CardCredentials {
  atmCardNumber: string | null;
  creditCardNumber: string | null;
  password: string;
  type: string;
  grant_type: string;
}

const common = { lastMethod: 'OTP', requestSms: false };

export const fullLogin = ({ type = 'FULL', ...credentials }: LoginCredentials) =>
  new LoginTokenRequest({ ...common, grant_type: 'password', type, ...credentials });

export const cardLogin = (credentials: CardCredentials) => new LoginTokenRequest({ ...common, ...credentials });
