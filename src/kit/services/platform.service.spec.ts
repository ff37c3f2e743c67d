/*
 * Checks two services in a faked browser: how the phone's system follows from the user agent and
 * the kind of page, and which horizontal offset a right-to-left container gets. The first table
 * sets the page type before it reads anything, since the system stays "unknown" until then. The
 * second sets the language first, because the scroll service takes the direction from the language
 * service.
 */
import { TestBed } from '@angular/core/testing';

import { QuiLanguageService } from './language.service';
import { QuiPlatformService, QuiPlatformType } from './platform.service';
import { QuiScrollService } from './scroll.service';

/**
 * The Windows phone string also holds "Android", so its row passes only while that system is
 * looked for before Android.
 */
const agents = {
  android: 'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 Chrome/126 Mobile Safari/537.36',
  iPhone: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148',
  windowsPhone: 'Mozilla/5.0 (Windows Phone 10.0; Android 6.0.1; Microsoft; Lumia 950) Edge/15',
  kaiOS: 'Mozilla/5.0 (Mobile; Nokia 8110 4G; rv:48.0) Gecko/48.0 Firefox/48.0 KAIOS/2.5',
  desktop: 'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 Chrome/126 Safari/537.36',
};

describe('QuiPlatformService', () => {
  it.each<[keyof typeof agents, QuiPlatformType | undefined, string, string, boolean]>([
    ['android', 'mobile', 'android', 'qui-android-os', true],
    ['iPhone', 'mobile', 'iOS', 'qui-ios-os', true],
    ['windowsPhone', 'mobile', 'windowsPhone', 'qui-windows-phone', true],
    ['kaiOS', 'mobile', 'unknown', '', true],
    ['android', 'desktop', 'unknown', '', false],
    ['android', undefined, 'android', 'qui-android-os', true],
    ['desktop', undefined, 'unknown', '', false],
  ])('knows the system of %s as a %s page', (agent, type, os, bodyClass, isMobile) => {
    vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(agents[agent]);
    vi.spyOn(console, 'info').mockImplementation(() => undefined);
    // Stands for a class left by an earlier detection: it must go in every row but the iPhone's,
    // as the whole class text is compared.
    document.body.className = 'qui-ios-os';
    const platform = TestBed.inject(QuiPlatformService);
    platform.setPlatformType(type);
    expect([platform.getDeviceOS(), document.body.className, platform.isMobile()]).toEqual([os, bodyClass, isMobile]);
  });
});

describe('QuiScrollService', () => {
  /** A container 300 wide with content of 1000, as web views of different age count its offset in Arabic. */
  const container = (scrollLeft: number, accepts: (value: number) => number) => ({
    scrollWidth: 1000,
    clientWidth: 300,
    get scrollLeft() {
      return scrollLeft;
    },
    set scrollLeft(value: number) {
      scrollLeft = accepts(value);
    },
  });

  // The hidden part is 1000 - 300 = 700. An offset of 100 is above zero and so counts as reversed:
  // 20 + 700 - 100 = 620. At -100 the service writes 1, the container holds it at 0 and so counts
  // as negative: 20 + 700 + 0 = 720.
  it.each([
    ['left to right', 'en', container(50, (value) => value), 20],
    ['negative offsets', 'ar', container(-100, (value) => Math.min(0, value)), 720],
    ['reversed offsets', 'ar', container(100, (value) => value), 620],
  ])('finds the offset in a container with %s', (_case, language, element, offset) => {
    localStorage.clear();
    TestBed.inject(QuiLanguageService).currentLanguageCode = language;
    expect(TestBed.inject(QuiScrollService).calculateRtlScrollLeft(element as HTMLElement, 20)).toBe(offset);
  });
});
