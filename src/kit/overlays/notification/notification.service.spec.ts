/*
 * Checks the notification service by what stands in the document, with time moved by hand. Notices
 * start their timers when they are rendered, so a test renders through shown() before it moves the
 * clock and once more to see the result. The service's container is appended to the body, outside
 * any fixture, and is closed after each test.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';

import { QuiLanguageService } from '../../services/language.service';
import { provideTestTexts } from '../../testing/test-texts';
import { QuiModalService } from '../modal/modal.service';
import { QuiNotificationService } from './notification.service';
import { QuiNotificationLevel, QuiNotificationOptions } from './notification.types';

describe('QuiNotificationService', () => {
  const setUp = () => {
    // The clock is replaced before the service exists, so that shownAt and the closing timers run
    // on the same time.
    vi.useFakeTimers();
    localStorage.clear();
    TestBed.configureTestingModule({ providers: [provideTestTexts()] });
    const notices = TestBed.inject(QuiNotificationService);
    // The tick renders what is pending and runs the render effects that start the timers; without
    // it the document would show an older state.
    const shown = () => {
      TestBed.tick();
      return [...document.querySelectorAll('.qui-notification')].map((notice) => notice.textContent!.trim());
    };
    return { notices, shown };
  };
  // Closing the stack empties it and takes its element out of the document, so the next test
  // starts without notices.
  afterEach(() => {
    TestBed.inject(QuiNotificationService).hideAllNotifications();
    vi.useRealTimers();
  });

  // An undefined time means that the notice stays; such cases are checked after 60 seconds
  // instead.
  it.each<[string, QuiNotificationOptions, number | undefined]>([
    ['no level', {}, 4_000],
    ['Normal', { level: QuiNotificationLevel.Normal }, 7_000],
    ['Long', { level: QuiNotificationLevel.Long }, 10_000],
    ['Important', { level: QuiNotificationLevel.Important }, undefined],
    ['Trivial, but always open', { isAlwaysOpen: true }, undefined],
  ])('keeps a notice with %s for its time', (_case, options, duration) => {
    const { notices, shown } = setUp();
    notices.danger({ title: 'Not sent', ...options });
    expect(shown()).toEqual(['Not sent']);
    // One millisecond short of the time the notice must still stand, and the next one ends it: for
    // 4,000 that is 3,999 and then 4,000.
    vi.advanceTimersByTime((duration ?? 60_000) - 1);
    expect(shown()).toEqual(['Not sent']);
    vi.advanceTimersByTime(1);
    expect(shown()).toEqual(duration ? [] : ['Not sent']);
  });

  // "One" starts at 0 and ends at 4,000. "Two" comes at 3,000, so at 4,000 it has 3,000 left. Both
  // calls return the same handle, as it belongs to the stack; once that is closed, "Three" gets a
  // new one.
  it('closes each of two notices after its own time, and both through either handle', () => {
    const { notices, shown } = setUp();
    const first = notices.info({ title: 'One' });
    shown();
    vi.advanceTimersByTime(3_000);
    const second = notices.info({ title: 'Two' });
    expect(second).toBe(first);
    expect(shown()).toEqual(['One', 'Two']);
    vi.advanceTimersByTime(1_000);
    expect(shown()).toEqual(['Two']);

    first.close();
    expect([shown(), first.isVisible()]).toEqual([[], false]);
    expect(notices.info({ title: 'Three' })).not.toBe(first);
    expect(shown()).toEqual(['Three']);
  });

  // When the navigation starts, "Read" is 4,000 ms old, which just reaches the limit, and "New" is
  // 0 ms old. The long level gives both 10,000 ms, so their own timers are not due yet.
  it('takes what has been read off the next page, and keeps what has just come or is to stay', async () => {
    const { notices, shown } = setUp();
    notices.danger({ title: 'Read', level: QuiNotificationLevel.Long });
    notices.info({ title: 'Stays', isAlwaysOpen: true });
    vi.advanceTimersByTime(4_000);
    notices.danger({ title: 'New', level: QuiNotificationLevel.Long });
    await TestBed.inject(Router).navigateByUrl('/');
    expect(shown()).toEqual(['Stays', 'New']);
  });

  // Only a real boolean false takes the close button away. The text 'false' is no boolean and
  // counts as closable, and the cast gets it past the type check.
  it('offers a way to close unless that was really refused', () => {
    const { notices, shown } = setUp();
    const buttons = () => document.querySelectorAll<HTMLElement>('.qui-notification__close');
    notices.danger({ title: 'Never closed', isClosable: false });
    notices.danger({ title: 'Closed', isClosable: 'false' as unknown as boolean });
    shown();
    expect(buttons()).toHaveLength(1);
    buttons()[0].click();
    expect(shown()).toEqual(['Never closed']);
  });

  // A title and a description with the same words count as the same text. The second coming at
  // 3,000 starts the 4,000 ms anew, so the notice still stands at 6,000 and goes at 7,000.
  it('shows the same text once, for the time of its last coming', () => {
    const { notices, shown } = setUp();
    notices.danger({ title: 'Refused' });
    shown();
    vi.advanceTimersByTime(3_000);
    notices.danger({ description: 'Refused' });
    expect(shown()).toEqual(['Refused']);
    vi.advanceTimersByTime(3_000);
    expect(shown()).toEqual(['Refused']);
    vi.advanceTimersByTime(1_000);
    expect(shown()).toEqual([]);
  });

  // Without isHTML the tags appear as plain text. With it they become elements: the image adds no
  // text, so "Paid" remains, and it keeps its src but loses the onerror handler.
  it('shows markup only when it is asked to, and never runs what is hidden in it', () => {
    const { notices, shown } = setUp();
    const description = '<b>Paid</b><img src="x" onerror="window.hacked = true">';
    notices.info({ description });
    notices.success({ description, isHTML: true });
    expect(shown()).toEqual([description, 'Paid']);
    expect(document.querySelector('.qui-notification img')!.outerHTML).toBe('<img src="x">');
  });

  // The first notice has to be rendered before the dialog opens, so that it already has a place in
  // the page to stay in.
  it('shows above a dialog what comes while it is open, and nothing older', () => {
    const { notices, shown } = setUp();
    const isAbove = () => shown().length > 0 && document.querySelector('.qui-modal .qui-notification') !== null;
    notices.info({ title: 'Saved' });
    shown();
    // News is told by a later shownAt. If the clock stood still, both notices would carry the same
    // time and the second would not be moved above the dialog.
    vi.advanceTimersByTime(1_000);
    const question = TestBed.inject(QuiModalService).open({});
    expect(isAbove()).toBe(false);
    notices.danger({ title: 'Refused' });
    expect(isAbove()).toBe(true);
    question.close();
    expect([isAbove(), shown()]).toEqual([false, ['Saved', 'Refused']]);
  });

  // The direction is read when the stack opens, so the language is set and the storage emptied
  // before the first notice.
  it('still opens when the web view has lost the stored language', () => {
    const { notices, shown } = setUp();
    TestBed.inject(QuiLanguageService).currentLanguageCode = 'ar';
    localStorage.clear();
    notices.info({ title: 'تم' });
    expect(shown()).toEqual(['تم']);
    expect(document.querySelector<HTMLElement>('.qui-notification-container')!.dir).toBe('rtl');
  });
});
