/*
 * Sends addresses through both browser services over fake plugins that share one spy. A refused
 * address must give a 500 result and leave the spy untouched, while an allowed one must reach the
 * plugin as it was written.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import { useHost } from '../testing/use-host';
import { InAppBrowserService, InAppBrowserTarget } from './in-app-browser.service';
import { SystemBrowserService } from './system-browser.service';

describe('addresses that leave the app', () => {
  const opened = vi.fn();

  beforeEach(() => {
    opened.mockClear();
    useHost({
      inAppBrowser: { open: opened },
      systemBrowser: { open: (url: string, done: () => void) => (opened(url), done()) },
    });
  });

  // The URL parser drops line breaks, so `java\nscript:` is read as `javascript:`. The last
  // address fails because plain http is accepted only from the page's own origin.
  it.each([
    'javascript:alert(1)',
    'java\nscript:alert(1)',
    'data:text/html,x',
    'blob:https://bank.example/1',
    'file:///data/x',
    'content://sms',
    'intent://x#Intent;end',
    'http://elsewhere.example',
  ])('refuses %s in every browser', async (address) => {
    // The streams are only prepared here; each address is checked when `firstValueFrom`
    // subscribes.
    const answers = [
      TestBed.inject(SystemBrowserService).open(address),
      TestBed.inject(InAppBrowserService).open(address, InAppBrowserTarget.SYSTEM),
      TestBed.inject(InAppBrowserService).openExternalLink(address),
    ];
    for (const answer$ of answers)
      await expect(firstValueFrom<unknown>(answer$)).rejects.toMatchObject({ code: '500' });
    expect(opened).not.toHaveBeenCalled();
  });

  // `/terms.pdf` passes because it is resolved against the page and so has its origin.
  it.each(['https://bank.example/terms', 'tel:920000000', 'market://details?id=x', '/terms.pdf', location.origin])(
    'opens %s',
    async (address) => {
      expect(await firstValueFrom(TestBed.inject(SystemBrowserService).open(address))).toMatchObject({
        code: '200',
        message: 'Opened',
        operation: 'open',
      });
      expect(opened).toHaveBeenCalledWith(address);
    },
  );

  it('writes the options of a window as the plugin reads them', async () => {
    const options = { location: 'no', zoom: 'yes' };
    await firstValueFrom(
      TestBed.inject(InAppBrowserService).open('https://a.example', InAppBrowserTarget.BLANK, options),
    );
    expect(opened).toHaveBeenCalledWith('https://a.example', '_blank', 'location=no,zoom=yes');
  });
});
