/*
 * Follows the style sheet links in the page's head while themes and projects change. Host sheets
 * are written in without an id, so the service has to find them by address. The test sends the
 * load events itself, which lets it look at the links before and after the old ones go.
 */
import { TestBed } from '@angular/core/testing';

import { QuiThemeService } from './theme.service';

describe('QuiThemeService', () => {
  const setUp = (...hostSheets: string[]) => {
    document.head.innerHTML = hostSheets.map((file) => `<link rel="stylesheet" href="${file}">`).join('');
    const links = () => [...document.querySelectorAll('link')];
    return {
      themes: TestBed.inject(QuiThemeService),
      files: () => links().map((link) => link.getAttribute('href')),
      // Host sheets get the event too, but nothing listens there; the service listens once on the
      // sheets it adds.
      load: () => links().forEach((link) => link.dispatchEvent(new Event('load'))),
    };
  };

  it('keeps the old theme until the new one has loaded', () => {
    const { themes, files, load } = setUp('styles-qln.css', 'styles-qln-default.css');
    themes.setTheme('alter');
    expect(files()).toEqual(['styles-qln.css', 'styles-qln-default.css', 'styles-qln-alter.css']);
    load();
    expect(files()).toEqual(['styles-qln.css', 'styles-qln-alter.css']);
  });

  // The name "styles-qln.4f2a.css" is remembered when that sheet is removed, and used again on the
  // way back instead of "styles-qln.css".
  it('swaps both sheets with the project, and finds its way back to a file with a hash', () => {
    const { themes, files, load } = setUp('styles-qln-default.css', 'styles-qln.4f2a.css');
    themes.setProject('orla-mobile');
    load();
    expect(files()).toEqual(['styles-orla-mobile-default.css', 'styles-orla-mobile.css']);
    themes.setProject('qln');
    load();
    expect(files()).toEqual(['styles-qln-default.css', 'styles-qln.4f2a.css']);
  });

  // Both calls end before any sheet is linked, so the list of files stays as it was.
  it('refuses a theme that the project lacks, and ignores a project that nobody knows', () => {
    const { themes, files } = setUp('styles-qln-default.css');
    expect(() => themes.setTheme('dark')).toThrow('Selected theme "dark" is not available in project "qln"');
    themes.setProject('nobody');
    expect(files()).toEqual(['styles-qln-default.css']);
  });
});
