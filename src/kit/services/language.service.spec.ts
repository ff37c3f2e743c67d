/*
 * Checks which language the service starts with, what it announces and what it stores. The helper
 * fills the storage before it injects the service, so a stored code is already there when the
 * service is created.
 */
import { TestBed } from '@angular/core/testing';

import { QuiLanguageService } from './language.service';

describe('QuiLanguageService', () => {
  const start = (stored?: string) => {
    localStorage.clear();
    if (stored) localStorage.setItem('qui-language', stored);
    const service = TestBed.inject(QuiLanguageService);
    const announced: string[] = [];
    service.change$.subscribe(({ code }) => announced.push(code));
    return { service, announced };
  };

  it.each([
    ['nothing stored', undefined, 'en', 'ltr'],
    ['Arabic stored', 'ar', 'ar', 'rtl'],
    ['an unknown language stored', 'fr', 'en', 'ltr'],
  ])('starts with a valid language: %s', (_case, stored, code, dir) => {
    const { service, announced } = start(stored);
    expect(service.currentLanguageCode).toBe(code);
    // The subscription comes after the start, yet it still receives the current language once.
    expect(announced).toEqual([code]);
    expect(document.documentElement).toMatchObject({ lang: code, dir });
  });

  it('announces real changes only, and keeps the choice for the next start', () => {
    const { service, announced } = start();
    service.currentLanguageCode = 'ar';
    service.currentLanguageCode = 'ar';
    // Setting Arabic twice adds a single entry after the starting one.
    expect(announced).toEqual(['en', 'ar']);
    expect(localStorage.getItem('qui-language')).toBe('ar');
    service.currentLanguageCode = 'fr';
    // Arabic was current until now, so a left-to-right answer shows that the unknown code replaced
    // it with a valid language.
    expect(service.currentLanguage.isRtl).toBe(false);
  });

  it('still knows its language when the web view has cleared the storage', () => {
    const { service } = start('ar');
    localStorage.clear();
    expect(service.currentLanguage.isRtl).toBe(true);
  });
});
