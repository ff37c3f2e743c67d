import {
  EnvironmentProviders,
  inject,
  Injectable,
  makeEnvironmentProviders,
  provideAppInitializer,
} from '@angular/core';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { catchError, defaultIfEmpty, map, Observable, of, take } from 'rxjs';

import { AFTER_FIRST_PAGE } from '#core/flows/after-first-page';

import ar from '../texts/ar';
import en from '../texts/en';
import { QuiLanguageService } from './language.service';
import { QuiServerTranslations, QuiStorageService, QuiTranslateService } from './provider-slots';
import { wholeTextParser } from './text-parser';

/** Dotted keys with their texts, on one level: "a" may stand beside "a.b". */
export type TextTable = Record<string, string>;
type TextLoader = () => Promise<{ default: TextTable }>;
/** The texts of one area, loaded by language: `{ en: () => import('./texts/en'), ar: () => import('./texts/ar') }`. */
export type TextTables = Record<string, TextLoader>;

/** Tables that are part of the start, because the first page needs them. */
export const textsAtHand = (tables: Record<string, TextTable>): TextTables =>
  Object.fromEntries(Object.entries(tables).map(([code, table]) => [code, () => Promise.resolve({ default: table })]));

/**
 * Feeds the app's one translation service. Texts that come with the app fill what is missing; the labels of the
 * bank's server, kept on the device for the next start, replace what is there once the first page stands.
 * Each language has one table of thousands of texts, which is written into and never copied.
 */
@Injectable({ providedIn: 'root' })
export class QuiTranslationService {
  private readonly translate = inject(TranslateService);
  private readonly languages = inject(QuiLanguageService);
  private readonly storage = inject(QuiStorageService, { optional: true });
  private readonly server = inject(QuiTranslateService, { optional: true });
  private readonly afterFirstPage = inject(AFTER_FIRST_PAGE);
  private readonly areas = new Set<TextTables>();
  private readonly loading = new Map<TextLoader, Promise<void>>();

  /** Shows the texts of these areas and follows every change of language from now on. */
  async start(areas: readonly TextTables[]): Promise<void> {
    const codes = this.languages.availableLanguages.map(({ code }) => code);
    for (const code of codes) this.translate.setTranslation(code, {});
    // A text missing in one language is better read in another than as a key.
    this.translate.setFallbackLangs([this.languages.defaultLanguage.code, ...codes]);
    for (const area of areas) this.areas.add(area);
    await new Promise<void>((resolve) => {
      this.languages.change$.subscribe(({ code }) => void this.showLanguage(code).finally(resolve));
    });
    void this.afterFirstPage.then(() => this.languages.change$.subscribe(({ code }) => this.loadLabels(code)));
  }

  /** Adds the texts of an area that came later; resolves when those of the current language can be shown. */
  async addTexts(tables: TextTables): Promise<void> {
    this.areas.add(tables);
    let code: string;
    do {
      code = this.languages.currentLanguageCode;
      await this.loadTexts(tables, code);
    } while (code !== this.languages.currentLanguageCode);
  }

  /** Where the device keeps the server's labels of a language. */
  getTranslationsStorageKey(language: string): string {
    return `translation-${language}`;
  }

  private async showLanguage(code: string): Promise<void> {
    const answers = await Promise.allSettled([...this.areas].map((area) => this.loadTexts(area, code)));
    for (const answer of answers) if (answer.status === 'rejected') console.error(answer.reason);
    // Somebody may have switched on while the texts were on their way.
    if (code === this.languages.currentLanguageCode) this.translate.use(code);
  }

  private loadTexts(tables: TextTables, code: string): Promise<void> {
    const load = tables[code];
    if (!load) return Promise.resolve();
    const running = this.loading.get(load);
    if (running) return running;
    const texts = load().then(({ default: table }) => {
      const known = this.textsOf(code);
      for (const key in table) known[key] ??= table[key];
      this.translate.setTranslation(code, known);
    });
    this.loading.set(load, texts);
    texts.catch(() => this.loading.delete(load));
    return texts;
  }

  private loadLabels(code: string): void {
    this.loadStoredLabels(code).subscribe((etag) => this.loadServerLabels(code, etag));
  }

  /** Applies the labels that the device kept, and answers their version. */
  private loadStoredLabels(code: string): Observable<string | undefined> {
    if (!this.storage) return of(undefined);
    return this.storage.getItem<QuiServerTranslations>(this.getTranslationsStorageKey(code)).pipe(
      take(1),
      defaultIfEmpty(undefined),
      map((stored) => {
        if (stored) this.applyLabels(stored);
        return stored?.etag;
      }),
      // Whatever cannot be read is replaced by the next answer of the server.
      catchError(() => of(undefined)),
    );
  }

  private loadServerLabels(language: string, etag?: string): void {
    // A failure goes on to the app's error handler.
    this.server
      ?.getTranslations({ language, etag })
      .pipe(take(1))
      .subscribe((answer) => {
        if (!answer.translations?.length) return;
        this.applyLabels({ ...answer, language: answer.language ?? language });
        this.storage?.setItem(this.getTranslationsStorageKey(language), answer);
      });
  }

  private applyLabels({ language, translations }: QuiServerTranslations): void {
    const known = this.textsOf(language);
    for (const { key, value } of translations) known[key] = value;
    this.translate.setTranslation(language, known);
    // Labels read through a stream only look again when the language is announced.
    if (language === this.translate.getCurrentLang()) this.translate.use(language);
  }

  private textsOf(language: string): TextTable {
    return (this.translate.getTranslations(language) ?? {}) as TextTable;
  }
}

/** Sets up the app's translations with the texts that every screen may need; the app starts when they are there. */
export const provideKitTranslations = (...areas: TextTables[]): EnvironmentProviders =>
  makeEnvironmentProviders([
    provideTranslateService({ parser: wholeTextParser }),
    provideAppInitializer(() => inject(QuiTranslationService).start([textsAtHand({ en, ar }), ...areas])),
  ]);
