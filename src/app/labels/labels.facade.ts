import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { Request } from '#core/http/request';
import { isMap } from '#core/http/request-values';
import type { QuiServerLabel } from '#kit/services/provider-slots';

/** The texts that the bank's server keeps for the app. */
@Injectable({ providedIn: 'root' })
export class LabelsFacade {
  private readonly api = inject(API_PREFIX);
  private readonly connection = inject(Connection);

  /** Fails when the labels have not changed since the version `etag`. */
  loadLabels(language: string, etag?: string): Observable<{ etag: string; labels: QuiServerLabel[] }> {
    const request = new Request();
    request.url = `${this.api.prefix}/public/v1/labels`;
    request.headersExtra = {
      'Content-Type': 'application/json; charset=UTF-8',
      ...(etag ? { 'If-None-Match': etag } : {}),
    };
    return this.connection
      .request(request)
      .pipe(map(({ headers, json }) => ({ etag: headers['etag'], labels: labelsOf(json, language) })));
  }
}

/** A branch holds a text for each language, further branches, or both: "a" may stand beside "a.b". */
function labelsOf(branch: unknown, language: string, path = ''): QuiServerLabel[] {
  if (!isMap(branch)) return [];
  return Object.entries(branch).flatMap(([name, value]) => {
    if (name !== 'en' && name !== 'ar') return labelsOf(value, language, path ? `${path}.${name}` : name);
    return name === language && typeof value === 'string' ? [{ key: path, value, module: 'app' }] : [];
  });
}
