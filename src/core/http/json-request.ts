import type { RecordBase, RecordClass } from '../records/record-base';
import {
  type HeaderMap,
  type ParamMap,
  type QueryMap,
  Request,
  type RequestMethod,
  type ResponseType,
} from './request';
import type { Response } from './response';

/** What every operation of a REST service takes. */
export interface ApiCallOptions {
  /** Extra headers. */
  headers?: HeaderMap;
  /** Values for the placeholders of the address. */
  params?: ParamMap;
  query?: QueryMap;
  /** The record to send. */
  body?: RecordBase;
}

/** Marks the call of a paged operation that follows a page link. */
export interface PageCall {
  pagination?: boolean;
}

/** How a request differs from "send JSON, get JSON". */
export interface RequestKind extends PageCall {
  /** "blob" for PDF and spreadsheet files. */
  responseType?: ResponseType;
  /** A search whose criteria are too long for an address: a POST that the bank reads as a GET. */
  search?: boolean;
  /** A few operations name the character set too. */
  charset?: boolean;
}

/** Builds the request of a REST operation. `url` is the API prefix and the path, with placeholders like `{{id}}`. */
export function jsonRequest(
  method: RequestMethod,
  url: string,
  { headers = {}, params, query, body }: ApiCallOptions = {},
  { responseType, search = false, charset = false, pagination }: RequestKind = {},
): Request {
  const request = new Request();
  request.method = pagination ? 'GET' : method;
  request.url = url;
  // A missing value is a mistake of the caller, and the request says so.
  if (params || url.includes('{{')) request.params = params as ParamMap;
  if (query || pagination !== undefined) request.query = query as QueryMap;
  request.responseType = responseType;
  request.headersExtra = {
    ...headers,
    'Content-Type': charset || pagination ? 'application/json;charset=UTF-8' : 'application/json',
    ...(search && !pagination ? { 'X-HTTP-Method-Override': 'GET' } : {}),
  };
  if (body && !pagination) request.body = body.json();
  return request;
}

/** For `map`: the record that a response holds. */
export function one<R extends RecordBase>(Type: RecordClass<R>): (answer: Response) => R {
  return ({ json }) => new Type(json);
}

/** For `map`: the records of a response that is a list. The bank may send nothing in place of an empty one. */
export function listOf<R extends RecordBase>(Item: RecordClass<R>): (answer: Response) => R[] {
  return ({ json }) => (json ?? []).map((item: unknown) => new Item(item));
}

/** For `map`: the file that a "blob" request brought. */
export function fileOf({ bytes }: Response): Blob {
  return bytes as Blob;
}
