import type { Observable } from 'rxjs';

import type { ApiCallOptions } from '../http/json-request';
import type { ParamMap, QueryMap } from '../http/request';
import type { Loader } from './loader';
import type { MfaCheckResult } from './mfa.service';
import type { RecordBase } from './record-base';
import type { FacadeStore } from './response-store';

/** A record made by `transaction({...})`. */
export type TransactionRecord = RecordBase & { id?: string; state?: string };
export type Operation<R> = (options: ApiCallOptions) => Observable<R>;

/** A resource of two phases, as `twoPhase` of a REST service makes it. Only `TransactionalUtil` posts and patches. */
export interface TwoPhaseResource<R> {
  /** Its address, by which unsettled transactions are remembered. */
  readonly resource: string;
  readonly post: Operation<R>;
  readonly patch: Operation<R>;
  /** Reads a transaction by its id. Without it, trying again confirms the same id again. */
  readonly read?: Operation<R>;
  /** Whether a fee was taken for it: then the customer is asked before another one is sent, also after a refusal. */
  readonly isPaid?: (record: R) => boolean;
  /** The receipt as a PDF. */
  readonly receipt: (id: string | undefined, params?: ParamMap) => Observable<Blob>;
}

export interface TransactionCall<R> extends Omit<TwoPhaseResource<R>, 'receipt'> {
  /** Values for the placeholders of the resource's address, besides `id`. */
  params?: ParamMap;
  /** Gets the record as the bank last sent it, and the failure. */
  store?: FacadeStore<R>;
  /** Busy from the first request to the result. */
  loader?: Loader;
}

export interface Creation<R> extends TransactionCall<R> {
  /** What the POST sends. */
  body: RecordBase;
  /** The query of the POST. */
  query?: QueryMap;
  /** How long the price of the created record holds. An unsettled record is cancelled after that, and a new one created. */
  priceSeconds?: (record: R) => number | undefined;
}

export interface ConfirmationOptions<R> {
  /** "given": the page has run `checkMfa` already. "none": this resource requires none, whatever its state says. */
  secondFactor?: 'given' | 'none';
  /** What the PATCH sends in place of the created record. Its `state` is set on a copy. */
  confirmWith?: (record: R) => TransactionRecord;
}

export type Confirmation<R> = TransactionCall<R> & ConfirmationOptions<R>;

/** The caller goes on when `isSuccessMfa` is true, and stays when the customer has cancelled the second factor. */
export interface TransactionResult<R> extends MfaCheckResult {
  /** The bank's response to the confirmation; after a cancel, the record as it was created. */
  record: R;
}
