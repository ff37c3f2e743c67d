import { Observable } from 'rxjs';

/** Storage of the device, filled by the app. */
export abstract class QuiStorageService {
  /** The stored value once, or nothing for an empty key. */
  abstract getItem<T>(key: string): Observable<T | null | undefined>;
  /** Stores the value; nobody waits for it. */
  abstract setItem(key: string, value: unknown): void;
  abstract removeItem(key: string): void;
}

/** One text as the bank's server sends it. */
export interface QuiServerLabel {
  key: string;
  value: string;
  module?: string;
}

export interface QuiServerTranslations {
  language: string;
  translations: QuiServerLabel[];
  /** Version of the label set, sent back with the next request. */
  etag?: string;
}

/** The bank's own texts, asked for by the app; an unchanged set fails the stream. */
export abstract class QuiTranslateService {
  abstract getTranslations(query: { language: string; etag?: string }): Observable<QuiServerTranslations>;
}
