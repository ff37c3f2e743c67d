import { inject, Injectable } from '@angular/core';
import { concatMap, type Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { Request } from '#core/http/request';
import { isMap } from '#core/http/request-values';
import type { QuiServerLabel } from '#kit/services/provider-slots';

/** So many branches are read at a time: a few milliseconds on a slow phone, so that no tap waits. */
const BRANCHES_PER_STEP = 2000;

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
      .pipe(
        concatMap(async ({ headers, json }) => ({ etag: headers['etag'], labels: await labelsOf(json, language) })),
      );
  }
}

/** A branch holds a text for each language, further branches, or both: "a" may stand beside "a.b". */
async function labelsOf(tree: unknown, language: string): Promise<QuiServerLabel[]> {
  const labels: QuiServerLabel[] = [];
  const branches: [path: string, branch: unknown][] = [['', tree]];
  for (const [index, [path, branch]] of branches.entries()) {
    if (index % BRANCHES_PER_STEP === 0) await new Promise((resolve) => setTimeout(resolve));
    if (!isMap(branch)) continue;
    for (const [name, value] of Object.entries(branch)) {
      if (name !== 'en' && name !== 'ar') branches.push([path ? `${path}.${name}` : name, value]);
      else if (name === language && typeof value === 'string') labels.push({ key: path, value, module: 'app' });
    }
  }
  return labels;
}
