// What fails every browser test: an untranslated key on the screen, an error in the console, an uncaught exception,
// and a request that the stand-in has no route for.
import { type BrowserContext, type Page, type Request, test, type TestInfo } from '@playwright/test';

import type { LoggedRequest } from './bank';

const allowed = new WeakMap<TestInfo, RegExp[]>();

/** Declares errors that belong to the running test: `allowErrors(/POST .*\/transfers: 400/)`. */
export function allowErrors(...patterns: RegExp[]): void {
  allowed.set(test.info(), [...(allowed.get(test.info()) ?? []), ...patterns]);
}

interface Requests {
  started: number;
  open: Set<Request>;
}
const requestsByPage = new WeakMap<Page, Requests>();

/** How many requests a page has sent, and those that still wait for their answer. */
export function requestsUnderWay(page: Page): Requests {
  const known = requestsByPage.get(page);
  if (known) return known;
  const requests: Requests = { started: 0, open: new Set() };
  page.on('request', (request) => {
    if (request.isNavigationRequest() && request.frame() === page.mainFrame()) requests.open.clear();
    requests.started += 1;
    requests.open.add(request);
  });
  page.on('requestfinished', (request) => requests.open.delete(request));
  page.on('requestfailed', (request) => requests.open.delete(request));
  requestsByPage.set(page, requests);
  return requests;
}

/** Runs in the page: writes an error for each key that stands in a text, or in a name for screen readers. */
function reportKeysOnScreen(): void {
  const key =
    /(?<![\w:./@-])(common|components|file_input|no_network|playground|private|public|push|qui-component)\.[\w-]+(\.[\w-]+)*/;
  const attributes = ['alt', 'aria-label', 'aria-valuetext', 'placeholder'];
  new MutationObserver((changes) => {
    const nodes = changes.flatMap(({ type, target, addedNodes }) => (type === 'childList' ? [...addedNodes] : target));
    for (const root of new Set(nodes)) {
      const walker = document.createTreeWalker(root, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT);
      for (let node: Node | null = root; node?.isConnected; node = walker.nextNode()) {
        const element = node instanceof Element ? node : null;
        const text = element ? attributes.map((name) => element.getAttribute(name)).join(' ') : node.nodeValue;
        const found = key.exec(text ?? '');
        if (found && !node.parentElement?.closest('script, style')) console.error(`Untranslated key: ${found[0]}`);
      }
    }
  }).observe(document, { subtree: true, childList: true, characterData: true, attributeFilter: attributes });
}

/** How the app writes down a failed request. */
const FAILED_REQUEST = /^[A-Z]+ \/api(\/\S*): (\d+)/;
/** How it writes down a failure that it has put into words itself, such as a lost answer. */
const TOLD_FAILURE = /^Told the customer:/;
const MISSING_FILE = /dynamically imported module|Error retrieving icon/;
/** Pictures that the bank need not have. */
const PICTURE = /logo|image|picture|avatar/i;

export class Guard {
  private readonly errors = new Set<string>();
  /** The addresses of the requests for which the line was cut. */
  private readonly lost: string[] = [];

  static async watch(context: BrowserContext): Promise<Guard> {
    const guard = new Guard();
    context.on('page', requestsUnderWay);
    context.on('weberror', (failure) => guard.errors.add(`Uncaught: ${failure.error().message}`));
    context.on('requestfailed', (request) => guard.lost.push(request.url()));
    context.on('console', (line) => {
      // The browser's own line about a request says less than the bank's log.
      if (line.type() === 'error' && !line.text().startsWith('Failed to load resource')) guard.errors.add(line.text());
    });
    await context.addInitScript(reportKeysOnScreen);
    return guard;
  }

  /** What went wrong without the test having ordered or declared it. */
  findings(log: readonly LoggedRequest[], troubled: readonly string[]): string[] {
    const isTroubled = (path: string) =>
      troubled.some((fault) => (fault.endsWith('*') ? path.startsWith(fault.slice(0, -1)) : path === fault));
    const answers = log.filter(({ path, status }) => status === 501 || !isTroubled(path));
    const unanswered = answers
      .filter(({ path, status }) => status >= 500 || (status === 404 && !PICTURE.test(path)))
      .map(({ method, path, status }) => `The stand-in answered ${method} ${path}: ${status}`);

    // A failure that is not the bank's own answer was staged by the test: a fault, a cut line, a route of the page.
    const isStaged = (error: string) => {
      const [, path, status] = FAILED_REQUEST.exec(error) ?? [];
      if (path) return !answers.some((answer) => answer.path === path && answer.status === Number(status));
      if (TOLD_FAILURE.test(error)) return troubled.length > 0 || this.lost.length > 0;
      return MISSING_FILE.test(error) && this.lost.some((url) => !url.includes('/api/'));
    };
    const patterns = allowed.get(test.info()) ?? [];
    return [...new Set(unanswered), ...[...this.errors].filter((error) => !isStaged(error))].filter(
      (finding) => !patterns.some((pattern) => pattern.test(finding)),
    );
  }
}
