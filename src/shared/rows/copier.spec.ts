/*
 * Tries the copier with different sets of clipboard ways, where the phone's plugin, the page's
 * `navigator.clipboard` and the CDK clipboard are all replaced by stubs. What the customer would
 * be told is collected in `notices`, and each case expects exactly one title there.
 */
import { Clipboard } from '@angular/cdk/clipboard';
import { TestBed } from '@angular/core/testing';
import { of, throwError } from 'rxjs';

import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { provideTestTexts } from '#kit/testing/test-texts';
import { ClipboardService } from '#native/data/clipboard.service';
import { AppDeviceService } from '#native/device/app-device.service';

import { copier } from './copier';

// The stubbed `navigator` is global and would otherwise outlast its test.
afterEach(() => vi.unstubAllGlobals());

/** Which of the ways to a clipboard there are, and whether they work. */
interface Ways {
  /**
   * Left out, there is no plugin; false means that it is supported but its copying fails.
   */
  plugin?: boolean;
  /**
   * Left out, `navigator.clipboard` is undefined, as in a web view that lacks it.
   */
  page?: () => Promise<void>;
  older: boolean;
}

/**
 * A function, so that the rejection arises only when the copier really tries the page.
 */
const fails = () => Promise.reject(new Error('not allowed'));

// In the rows that succeed, the ways other than the named one fail or are absent, so the success
// can only come from that one.
it.each([
  ["the phone's plugin", { plugin: true, page: fails, older: false }, 'Link copied'],
  ['the page, when the plugin fails', { plugin: false, page: () => Promise.resolve(), older: false }, 'Link copied'],
  ['the page, without a plugin', { page: () => Promise.resolve(), older: false }, 'Link copied'],
  ['the older way, in a web view that knows no other', { older: true }, 'Link copied'],
  ['the older way, when the newer one is refused', { page: fails, older: true }, 'Link copied'],
  ['nothing', { plugin: false, page: fails, older: false }, 'Not copied'],
] as [string, Ways, string][])('copies through %s, and says whether it worked', async (_case, ways, told) => {
  const notices: unknown[] = [];
  // Serves for both `info` and `danger`: the title tells success from failure here.
  const note = ({ title }: { title: string }) => notices.push(title);
  vi.stubGlobal('navigator', { clipboard: ways.page && { writeText: ways.page } });
  TestBed.configureTestingModule({
    providers: [
      provideTestTexts({ link: 'Link copied', 'components.copy_failed': 'Not copied' }),
      { provide: AppDeviceService, useValue: { isNative: true } },
      {
        provide: ClipboardService,
        useValue: {
          isSupported: () => ways.plugin !== undefined,
          copy: () => (ways.plugin ? of({}) : throwError(() => 'broken')),
        },
      },
      { provide: Clipboard, useValue: { copy: () => ways.older } },
      { provide: QuiNotificationService, useValue: { info: note, danger: note } },
    ],
  });
  // Only `copier` itself runs in the injection context; the function it returns is called outside
  // it.
  await TestBed.runInInjectionContext(() => copier('link'))('https://orla.example');
  expect(notices).toEqual([told]);
});
