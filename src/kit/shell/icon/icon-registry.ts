import { HttpBackend, HttpClient } from '@angular/common/http';
import {
  EnvironmentProviders,
  inject,
  Injectable,
  InjectionToken,
  makeEnvironmentProviders,
  SecurityContext,
} from '@angular/core';
import { DomSanitizer, SafeResourceUrl } from '@angular/platform-browser';
import { finalize, map, Observable, of, share, throwError } from 'rxjs';

import { canonicalIconName } from './icon-name';
import { ICON_NAMES } from './icon-names';

/** An icon of the app: its name in templates and the address of its SVG file. */
export interface QuiIconFile {
  name: string;
  url: string;
}

interface IconEntry {
  url: SafeResourceUrl | null;
  /** The content of the file, when it came another way. */
  markup?: string;
  svg?: SVGElement;
}

const APP_ICONS = new InjectionToken<readonly QuiIconFile[]>('app icons', { factory: () => [] });

/** Adds the app's own icons to those of the kit; a name that the kit has too is replaced. */
export const provideKitIcons = (icons: readonly QuiIconFile[]): EnvironmentProviders =>
  makeEnvironmentProviders([{ provide: APP_ICONS, useValue: icons }]);

/** Knows the SVG file of every icon, loads each once and hands out copies. */
@Injectable({ providedIn: 'root' })
export class QuiIconRegistry {
  private readonly sanitizer = inject(DomSanitizer);
  // Straight to the backend: an icon file needs no session and must not look like a call to the bank.
  private readonly http = new HttpClient(inject(HttpBackend));
  private readonly entries = new Map<string, IconEntry>();
  /** The kit's own, also those that the app has replaced since. */
  private readonly ownEntries: ReadonlyMap<string, IconEntry>;
  private readonly running = new Map<string, Observable<string>>();

  constructor() {
    for (const name of ICON_NAMES.trim().split(/\s+/)) this.addTrusted(name, `assets/kern-icons/i-${name}.svg`);
    this.ownEntries = new Map(this.entries);
    for (const { name, url } of inject(APP_ICONS)) this.addTrusted(name, url);
  }

  /** Registers an icon or replaces it; the address must be marked as trusted. */
  addSvgIcon(name: string, url: SafeResourceUrl): void {
    this.entries.set(canonicalIconName(name), { url });
  }

  /** Fetches all of the kit's own icons in one go, so that later pages come in with theirs. */
  async fetchAll(): Promise<void> {
    const { ICON_PICTURES } = await import('./icon-pictures');
    for (const [name, entry] of this.ownEntries) entry.markup = ICON_PICTURES[name];
  }

  /** A copy of the icon that the caller may change; fails for a name that nobody registered. */
  getSvgIcon(name: string): Observable<SVGElement> {
    const entry = this.entries.get(canonicalIconName(name));
    return entry
      ? this.getSvgFromConfig(entry)
      : throwError(() => new Error(`Unable to find icon with the name "${name}"`));
  }

  private getSvgFromConfig(entry: IconEntry): Observable<SVGElement> {
    const markup$ = entry.svg || entry.markup ? of(entry.markup ?? '') : this.fetchUrl(entry.url);
    return markup$.pipe(map((markup) => (entry.svg ??= createSvgElement(markup)).cloneNode(true) as SVGElement));
  }

  /** Everybody who asks for the same file while it is on its way shares one request. */
  private fetchUrl(safeUrl: SafeResourceUrl | null): Observable<string> {
    if (safeUrl == null) throw new Error(`Cannot fetch icon from URL "${safeUrl}".`);
    const url = this.sanitizer.sanitize(SecurityContext.RESOURCE_URL, safeUrl);
    if (!url) throw new Error(`The icon address "${safeUrl}" is not a trusted resource address`);

    const running = this.running.get(url);
    if (running) return running;
    const answer$ = this.http.get(url, { responseType: 'text' }).pipe(
      finalize(() => this.running.delete(url)),
      share(),
    );
    this.running.set(url, answer$);
    return answer$;
  }

  private addTrusted(name: string, url: string): void {
    this.addSvgIcon(name, this.sanitizer.bypassSecurityTrustResourceUrl(url));
  }
}

function createSvgElement(text: string): SVGElement {
  const svg = new DOMParser().parseFromString(text, 'text/html').querySelector('svg');
  if (!svg) throw new Error('<svg> tag not found');
  const attributes = {
    fit: '',
    height: '100%',
    width: '100%',
    preserveAspectRatio: 'xMidYMid meet',
    focusable: 'false',
  };
  for (const [name, value] of Object.entries(attributes)) svg.setAttribute(name, value);
  return document.importNode(svg, true);
}
