/*
 * Carries the data for registering an online user: looking up an id, checking a card or one-time
 * code, and creating the user. The id checks and the code requests hold an enrollmentReference, a
 * common key between those steps. No class nests another, so their order is free.
 */
import { record } from '#core/records/record';

export class CheckIdResponseNew extends /* @__PURE__ */ record({
  alreadyRegistered: 'boolean',
  csrf: 'string',
  dormant: 'boolean',
}) {}

export class CheckUserIdResponse extends /* @__PURE__ */ record({
  alreadyRegistered: 'boolean',
  csrf: 'string',
  hasAtm: 'boolean',
  hasCardOrAutolease: 'boolean',
  hasIvr: 'boolean',
}) {}

/**
 * ninTypes is a map with text values, not a list, so go through its entries. hasCardOrAutolease is
 * a field of its own and isn't computed here from the separate card and lease flags.
 */
export class CheckIdResponse extends /* @__PURE__ */ record({
  alreadyRegistered: 'boolean',
  csrf: 'string',
  hasAtm: 'boolean',
  hasAutolease: 'boolean',
  hasCCard: 'boolean',
  hasCardOrAutolease: 'boolean',
  hasDCard: 'boolean',
  hasIvr: 'boolean',
  hasPhoneNumber: 'boolean',
  ninTypes: { map: 'string' },
  openCif: 'boolean',
}) {}

export class CreateUser extends /* @__PURE__ */ record({
  cif: 'string',
  email: 'string',
  password: 'string',
  shortcif: 'string',
  username: 'string',
}) {}

/** Proves who a customer without a password is: one of the two numbers, and the PIN as password. */
export class CardValidationRequest extends /* @__PURE__ */ record({
  atmCardNumber: 'string',
  creditCardNumber: 'string',
  password: 'string',
  type: 'string',
}) {}

export class CheckUserIdRequest extends /* @__PURE__ */ record({
  enrollmentReference: 'string',
  userId: 'string',
}) {}

export class RegisterUserRequest extends /* @__PURE__ */ record({
  password: 'string',
  userId: 'string',
}) {}

/**
 * Check validUserId before using registeredUserId, as the two are independent fields.
 */
export class RegisterUserResponse extends /* @__PURE__ */ record({
  registeredOtpPhone: 'string',
  registeredUserId: 'string',
  validUserId: 'boolean',
}) {}

/**
 * The same as RegisterOtpRequest plus the pin; a field added to one probably has to be considered
 * for the other.
 */
export class RegisterPinOtpRequest extends /* @__PURE__ */ record({
  codeOTP: 'string',
  enrollmentReference: 'string',
  pin: 'string',
  type: 'string',
  uuid: 'string',
}) {}

export class RegisterOtpRequest extends /* @__PURE__ */ record({
  codeOTP: 'string',
  enrollmentReference: 'string',
  type: 'string',
  uuid: 'string',
}) {}

/**
 * Has all the fields of CheckIdResponse plus dormant and smeDisabled, but doesn't extend it, so
 * keep shared fields in step by hand.
 */
export class RegisterCheckIdResponse extends /* @__PURE__ */ record({
  alreadyRegistered: 'boolean',
  csrf: 'string',
  dormant: 'boolean',
  hasAtm: 'boolean',
  hasAutolease: 'boolean',
  hasCCard: 'boolean',
  hasCardOrAutolease: 'boolean',
  hasDCard: 'boolean',
  hasIvr: 'boolean',
  hasPhoneNumber: 'boolean',
  ninTypes: { map: 'string' },
  openCif: 'boolean',
  smeDisabled: 'boolean',
}) {}

export class RegisterCheckIdRequest extends /* @__PURE__ */ record({
  enrollmentReference: 'string',
  id: 'string',
  ninTypeId: 'string',
}) {}

/**
 * Spells the key shortCif where CreateUser has shortcif, and has no cif, so map the fields one by
 * one.
 */
export class UserCreationRest extends /* @__PURE__ */ record({
  email: 'string',
  password: 'string',
  shortCif: 'string',
  username: 'string',
}) {}
