/*
 * Runs the translations from app start to rendered text, with a device storage and a label server
 * that live in memory. Built-in tables give the first texts, kept labels go over them, and server
 * answers come only when a test sends them. Each test reads the result from a small component,
 * from the storage or from the questions the server has noted. The order of answers and language
 * changes is thus in the test's hands.
 */
import { ApplicationInitStatus, ChangeDetectionStrategy, Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { Observable, of, Subject } from 'rxjs';

import { QuiLanguageService } from './language.service';
import { QuiServerTranslations, QuiStorageService, QuiTranslateService } from './provider-slots';
import { provideKitTranslations, QuiTranslationService, TextTable } from './translation.service';

/**
 * One key is the beginning of the other, so a text and its sub-label must be able to exist side by
 * side. With OnPush the view is drawn again only when the pipe marks it as changed.
 */
@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TranslatePipe],
  template: `{{ 'greeting' | translate }}|{{ 'greeting.name' | translate }}`,
})
class GreetingComponent {}

/**
 * Shaped like the modules of a dynamic import, with the table as default export, so texts arrive
 * asynchronously here as well.
 */
const tables = (en: TextTable, ar: TextTable) => ({
  en: () => Promise.resolve({ default: en }),
  ar: () => Promise.resolve({ default: ar }),
});
const label = (key: string, value: string) => ({ key, value, module: 'app' });

/**
 * Answers synchronously and hands back the very object that was stored, so a test can tell by
 * identity whether an entry was replaced.
 */
class DeviceStorage extends QuiStorageService {
  readonly items = new Map<string, unknown>();
  getItem = <T>(key: string): Observable<T | undefined> => of(this.items.get(key) as T | undefined);
  setItem = (key: string, value: unknown) => void this.items.set(key, value);
  removeItem = (key: string) => void this.items.delete(key);
}

/**
 * Notes each question and leaves its answer open. A plain Subject replays nothing, so an answer
 * reaches only those who have subscribed before it is sent.
 */
class LabelServer extends QuiTranslateService {
  readonly questions: { language: string; etag?: string; answer: Subject<QuiServerTranslations> }[] = [];
  getTranslations(query: { language: string; etag?: string }): Observable<QuiServerTranslations> {
    const answer = new Subject<QuiServerTranslations>();
    this.questions.push({ ...query, answer });
    return answer;
  }
}

describe('translations', () => {
  const setUp = async (stored?: QuiServerTranslations) => {
    localStorage.clear();
    const storage = new DeviceStorage();
    // Must be in place before the first inject below, which creates the services and runs the
    // app's initializers.
    if (stored) storage.setItem(`translation-${stored.language}`, stored);
    const server = new LabelServer();
    TestBed.configureTestingModule({
      providers: [
        provideKitTranslations(
          tables({ greeting: 'Hello', 'greeting.name': 'Noura' }, { greeting: 'مرحبا', 'greeting.name': 'نورة' }),
        ),
        { provide: QuiStorageService, useValue: storage },
        { provide: QuiTranslateService, useValue: server },
      ],
    });
    const texts = TestBed.inject(QuiTranslationService);
    const languages = TestBed.inject(QuiLanguageService);
    await TestBed.inject(ApplicationInitStatus).donePromise;
    const fixture = TestBed.createComponent(GreetingComponent);
    // Texts arrive over several asynchronous steps, so the check is repeated until it holds or the
    // time runs out.
    const expectText = (text: string) =>
      vi.waitFor(async () => {
        await fixture.whenStable();
        expect((fixture.nativeElement as HTMLElement).textContent).toBe(text);
      });
    return { storage, server, texts, languages, expectText };
  };

  it('shows the built-in texts before any server has answered, also a label beside its sub-labels', async () => {
    const { languages, expectText } = await setUp();
    await expectText('Hello|Noura');
    languages.currentLanguageCode = 'ar';
    await expectText('مرحبا|نورة');
  });

  it('asks once for the start language, shows the labels and keeps them with their version', async () => {
    const { storage, server, expectText } = await setUp();
    // The lengths of the lists must match too, so a second question for the same language would
    // fail here.
    expect(server.questions).toMatchObject([{ language: 'en', etag: undefined }]);
    const answer = { language: 'en', translations: [label('greeting', 'Good day')], etag: 'v2' };
    server.questions[0].answer.next(answer);
    await expectText('Good day|Noura');
    expect(storage.items.get('translation-en')).toEqual(answer);
  });

  it('shows the kept labels at once, and an empty answer leaves them alone', async () => {
    const kept = { language: 'en', translations: [label('greeting', 'Welcome')], etag: 'v1' };
    const { storage, server, expectText } = await setUp(kept);
    await expectText('Welcome|Noura');
    expect(server.questions[0].etag).toBe('v1');
    server.questions[0].answer.next({ language: 'en', translations: [], etag: 'v2' });
    await expectText('Welcome|Noura');
    // Compared by identity: the empty answer carried "v2", yet the entry with "v1" and its labels
    // must still be the same object.
    expect(storage.items.get('translation-en')).toBe(kept);
  });

  // The start asks for English and the change asks for Arabic, in that order. The answers come the
  // other way round, and the late English one must not replace the Arabic text. It is not lost
  // either: its label shows after the change back.
  it('never lets a slow answer for the other language onto the screen', async () => {
    const { server, languages, expectText } = await setUp();
    languages.currentLanguageCode = 'ar';
    const [english, arabic] = server.questions;
    arabic.answer.next({ language: 'ar', translations: [label('greeting', 'أهلا')] });
    english.answer.next({ language: 'en', translations: [label('greeting', 'Good day')] });
    await expectText('أهلا|نورة');
    languages.currentLanguageCode = 'en';
    await expectText('Good day|Noura');
  });

  it('lets texts that come with a feature only fill what is missing, in both languages', async () => {
    const { texts, languages, expectText } = await setUp();
    // Reads at once without waiting, so the Arabic text is read only after the screen has shown
    // that language.
    const read = (key: string) => TestBed.inject(TranslateService).instant(key);
    // The greeting exists already and keeps its built-in text, while the new key is added. The
    // Arabic table has to count as well, although English is the current language when it is
    // handed over.
    await texts.addTexts(tables({ greeting: 'Hi', 'feature.pay': 'Pay' }, { greeting: 'هلا', 'feature.pay': 'ادفع' }));
    await expectText('Hello|Noura');
    expect(read('feature.pay')).toBe('Pay');
    languages.currentLanguageCode = 'ar';
    await expectText('مرحبا|نورة');
    expect(read('feature.pay')).toBe('ادفع');
  });
});
