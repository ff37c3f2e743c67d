import { DOCUMENT, inject, Injectable, InjectionToken, signal } from '@angular/core';
import { ReplaySubject } from 'rxjs';

export interface QuiLanguage {
  /** Such as "en". */
  code: string;
  isRtl: boolean;
  /** The language's name in the language itself. */
  name: string;
}

export interface QuiLanguagesConfig {
  availableLanguages: readonly QuiLanguage[];
  defaultLanguage: QuiLanguage;
}

/** Replaces fields of the kit's own language list (English and Arabic). */
export const QUI_LANGUAGES_CONFIG = new InjectionToken<Partial<QuiLanguagesConfig>>('languages', {
  factory: () => ({}),
});

const english: QuiLanguage = { code: 'en', isRtl: false, name: 'English' };
const arabic: QuiLanguage = { code: 'ar', isRtl: true, name: 'العربية' };
const storageKey = 'qui-language';

/** Holds the language of the app, keeps it for the next start and turns the page round with it. */
@Injectable({ providedIn: 'root' })
export class QuiLanguageService {
  private readonly document = inject(DOCUMENT);
  private readonly config: QuiLanguagesConfig = {
    availableLanguages: [english, arabic],
    defaultLanguage: english,
    ...inject(QUI_LANGUAGES_CONFIG),
  };
  private readonly announced = signal<QuiLanguage | undefined>(undefined);
  private readonly changes = new ReplaySubject<QuiLanguage>(1);

  readonly availableLanguages = this.config.availableLanguages;
  readonly defaultLanguage = this.config.defaultLanguage;
  /** The current language, then every other one that follows. */
  readonly change$ = this.changes.asObservable();

  constructor() {
    this.currentLanguageCode = localStorage.getItem(storageKey) ?? this.defaultLanguage.code;
  }

  get currentLanguage(): QuiLanguage {
    const announced = this.announced();
    // Web views do clear their storage while the app runs: what was announced last still holds then.
    return this.findLanguage(localStorage.getItem(storageKey)) ?? announced ?? this.defaultLanguage;
  }

  set currentLanguage(language: QuiLanguage) {
    if (language === this.announced()) return;
    localStorage.setItem(storageKey, language.code);
    this.setLangAndDirAttribute(language);
    this.announced.set(language);
    this.changes.next(language);
  }

  get currentLanguageCode(): string {
    return this.currentLanguage.code;
  }

  set currentLanguageCode(code: string) {
    this.currentLanguage = this.findLanguage(code) ?? this.defaultLanguage;
  }

  /** Writes language and direction on the page and on the layer of open sheets and notices. */
  setLangAndDirAttribute({ code, isRtl }: QuiLanguage): void {
    const layers = [this.document.documentElement, this.document.querySelector('.cdk-overlay-container')];
    for (const layer of layers) {
      layer?.setAttribute('lang', code.toLowerCase());
      layer?.setAttribute('dir', isRtl ? 'rtl' : 'ltr');
    }
  }

  private findLanguage(code: string | null): QuiLanguage | undefined {
    return this.availableLanguages.find((language) => language.code === code);
  }
}
