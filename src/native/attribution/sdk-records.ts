/*
 * Turns plain descriptions of events and store subscriptions into the SDK's own objects. Each
 * builder takes its class from the plugin passed in, hands the required fields to the constructor,
 * applies optional ones through setters, and adds the parameters through the shared
 * `addParameters`.
 */
import type {
  AttributionPlugin,
  AttributionSdkEvent,
  AttributionSdkParameters,
  AttributionSdkPurchase,
} from '../native-host';

export interface AttributionParameter {
  key: string;
  value: string;
}

interface Parameters {
  addCallbackParameters?: readonly AttributionParameter[];
  addPartnerParameters?: readonly AttributionParameter[];
}

export interface AttributionEvent extends Parameters {
  /** The token of the event in the attribution account. */
  eventToken: string;
  /**
   * Holds the id itself, although it is named like the setter that receives it.
   */
  setCallbackId?: string;
}

export interface AppStoreSubscription extends Parameters {
  price: string;
  currency: string;
  transactionId: string;
  receipt: string;
  transactionDate?: unknown;
  setSalesRegion?: string;
}

export interface PlayStoreSubscription extends Parameters {
  price: string;
  currency: string;
  sku: string;
  orderId: string;
  signature: string;
  purchaseToken: string;
  setPurchaseTime?: unknown;
}

export function buildEvent(event: AttributionEvent, { Event }: AttributionPlugin): AttributionSdkEvent {
  // `addParameters` returns the object it was given, so creating and filling it fit in one
  // expression.
  const sdkEvent = addParameters(new Event(event.eventToken), event);
  // An empty id is skipped like a missing one.
  if (event.setCallbackId) sdkEvent.setCallbackId(event.setCallbackId);
  return sdkEvent;
}

/**
 * The destructured `AppStoreSubscription` is the plugin's class. The interface of the same name
 * exists only as a type, so the two do not clash.
 */
export function buildAppStoreSubscription(
  subscription: AppStoreSubscription,
  { AppStoreSubscription }: AttributionPlugin,
): AttributionSdkPurchase {
  const { price, currency, transactionId, receipt, transactionDate, setSalesRegion } = subscription;
  // The constructor takes its values by position. As all of them are strings, the compiler would
  // not notice a swapped pair.
  const purchase = new AppStoreSubscription(price, currency, transactionId, receipt);
  if (transactionDate) purchase.setTime(transactionDate);
  if (setSalesRegion) purchase.setSalesRegion(setSalesRegion);
  return addParameters(purchase, subscription);
}

export function buildPlayStoreSubscription(
  subscription: PlayStoreSubscription,
  { PlayStoreSubscription }: AttributionPlugin,
): AttributionSdkPurchase {
  const { price, currency, sku, orderId, signature, purchaseToken, setPurchaseTime } = subscription;
  // Six strings by position, in a different order and number than for the App Store.
  const purchase = new PlayStoreSubscription(price, currency, sku, orderId, signature, purchaseToken);
  // Goes through the same `setTime` as the transaction date of the App Store.
  if (setPurchaseTime) purchase.setTime(setPurchaseTime);
  return addParameters(purchase, subscription);
}

/**
 * Either list may be missing. Entries are added in their given order, callback parameters before
 * partner ones, and a repeated key is passed on each time.
 */
function addParameters<SdkRecord extends AttributionSdkParameters>(
  target: SdkRecord,
  parameters: Parameters,
): SdkRecord {
  parameters.addCallbackParameters?.forEach(({ key, value }) => target.addCallbackParameter(key, value));
  parameters.addPartnerParameters?.forEach(({ key, value }) => target.addPartnerParameter(key, value));
  return target;
}
