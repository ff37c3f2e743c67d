import {
  fillPlaceholders,
  filterPropertiesByType,
  hashOf,
  isMap,
  isScalar,
  type Scalar,
  sortedTexts,
} from './request-values';

export type RequestMethod = (typeof methods)[number];
export type ResponseType = 'json' | 'blob' | 'text';
export type HeaderMap = Record<string, Scalar>;
export type ParamMap = Record<string, Scalar>;
export type QueryMap = Record<string, Scalar | readonly Scalar[]>;
export type RequestBody = Record<string, unknown> | FormData;

/** What a request can be built from. Without a `headersType` it could not be sent. */
export interface RequestOptions {
  headersType: string;
  url?: string;
  method?: RequestMethod;
  headersExtra?: HeaderMap;
  params?: ParamMap;
  query?: QueryMap;
  body?: RequestBody;
  cache?: unknown;
  responseType?: ResponseType;
  withCredentials?: boolean;
}

const methods = ['GET', 'POST', 'PUT', 'DELETE', 'PATCH', 'HEAD'] as const;
const defaults: RequestOptions = { url: '', method: 'GET', headersType: 'default', withCredentials: true };
const settable = new Set(
  'url method headersType headersExtra params query body cache responseType withCredentials'.split(' '),
);

/** One call of the bank's API before it is sent. REST services build it with `jsonRequest`. */
export class Request {
  /** The header templates that `headersType` names, shared by all requests. */
  static headersTemplates: Record<string, HeaderMap> = {};

  /** Carried along for the caller, never read here. */
  cache?: unknown;
  /** How the response's body is read; JSON unless set. */
  responseType?: ResponseType;
  /** Called whenever a part of the response has arrived. */
  onProgress?: () => void;
  /** Whether the cookies of the API go along. */
  withCredentials = true;

  private template = '';
  private checkedMethod: RequestMethod = 'GET';
  private headersName?: string;
  private extra?: HeaderMap;
  private placeholders?: ParamMap;
  private queryMap?: QueryMap;
  private content?: RequestBody;

  constructor(readonly options: RequestOptions = defaults) {
    Object.assign(this, Object.fromEntries(Object.entries(options).filter(([name]) => settable.has(name))));
  }

  /** The address, its placeholders `{{name}}` filled from `params`. */
  get url(): string {
    return fillPlaceholders(this.template, this.placeholders ?? {});
  }
  set url(url: string) {
    check(typeof url === 'string', 'Request URL must be a string');
    this.template = url;
  }

  get method(): RequestMethod {
    return this.checkedMethod;
  }
  set method(method: RequestMethod) {
    check(typeof method === 'string', 'Request method must be a string');
    check(methods.includes(method), `${method} is not a valid method for Request`);
    this.checkedMethod = method;
  }

  /** The header template in use. */
  get headersType(): string {
    return this.headersName as string;
  }
  set headersType(name: string) {
    check(typeof name === 'string', 'Request headersType must be a string');
    check(Object.hasOwn(Request.headersTemplates, name), `Request headers for type ${name} are not defined`);
    this.headersName = name;
  }

  /** Headers of this request alone; they win over the template. */
  get headersExtra(): HeaderMap | undefined {
    return this.extra;
  }
  set headersExtra(headers: HeaderMap) {
    check(isMap(headers), 'Request extra headers must be an Object');
    this.extra = filterPropertiesByType(headers, isScalar);
  }

  /** The values of the address's placeholders. */
  get params(): ParamMap | undefined {
    return this.placeholders;
  }
  set params(params: ParamMap) {
    check(isMap(params), 'Request wildcard must be an Object');
    this.placeholders = filterPropertiesByType(params, isScalar);
  }

  get query(): QueryMap | undefined {
    return this.queryMap;
  }
  set query(query: QueryMap) {
    check(isMap(query), 'Request params must be an Object');
    this.queryMap = filterPropertiesByType(query, isQueryValue);
  }

  get body(): RequestBody | undefined {
    return this.content;
  }
  set body(body: RequestBody) {
    check(isMap(body) || body instanceof FormData, 'Request body must be an Object');
    this.content = body instanceof FormData ? body : filterPropertiesByType(body, isBodyValue);
  }

  /** All headers that go out: the template, overlaid by the extra ones. */
  get headers(): HeaderMap {
    return { ...Request.headersTemplates[this.headersType], ...this.headersExtra };
  }

  /** The same for two requests with the same address, method, headers, placeholder values and body. */
  get hash(): string {
    const maps = [this.headers, this.params ?? {}, this.body ?? {}] as Record<string, unknown>[];
    return hashOf(['url', this.url, 'method', this.method, ...maps.flatMap(sortedTexts)].join(':'));
  }

  /** A copy that can be changed without touching this request. */
  clone(): Request {
    const copy = new Request({ ...this.options });
    copy.method = this.method;
    copy.url = this.template;
    copy.headersType = this.headersType;
    copy.cache = this.cache;
    copy.responseType = this.responseType;
    copy.onProgress = this.onProgress;
    copy.withCredentials = this.withCredentials;
    copy.headersExtra = this.headersExtra ?? {};
    copy.params = this.params ?? {};
    copy.query = this.query ?? {};
    if (this.body) copy.body = this.body;
    return copy;
  }
}

function isQueryValue(value: unknown): value is Scalar | Scalar[] {
  return isScalar(value) || (Array.isArray(value) && value.every(isScalar));
}

function isBodyValue(value: unknown): value is unknown {
  return value === null || isScalar(value) || Array.isArray(value) || isMap(value);
}

function check(holds: boolean, message: string): void {
  if (!holds) throw new TypeError(message);
}
