// Keeps the app's own files, so that it opens without a connection. What the bank says is never kept.
const CACHE = 'orla-files';
const PAGE = '/';
/** Files with a fingerprint in their name never change; the others are kept for the time without a connection. */
const FINGERPRINTED = /-[A-Z0-9]{8}\.\w+$/;
const OTHER_FILES = /^\/(assets\/|favicon|styles-)/;

self.addEventListener('install', () => self.skipWaiting());

self.addEventListener('fetch', (event) => {
  const { request } = event;
  const { origin, pathname } = new URL(request.url);
  if (request.method !== 'GET' || origin !== location.origin) return;
  if (request.mode === 'navigate') event.respondWith(openPage(request));
  else if (FINGERPRINTED.test(pathname)) event.respondWith(fromCache(request));
  else if (OTHER_FILES.test(pathname)) event.respondWith(fromNetwork(request, request));
});

async function fromCache(request) {
  return (await caches.match(request)) ?? fromNetwork(request, request);
}

async function fromNetwork(request, name) {
  try {
    const answer = await fetch(request);
    if (answer.ok) await (await caches.open(CACHE)).put(name, answer.clone());
    return answer;
  } catch (error) {
    const kept = await caches.match(name);
    if (kept) return kept;
    throw error;
  }
}

/** A page that differs from the one before belongs to a new version: the files of the old one can go. */
async function openPage(request) {
  const before = await (await caches.match(PAGE))?.text();
  const page = await fromNetwork(request, PAGE);
  if (before && before !== (await page.clone().text())) {
    await caches.delete(CACHE);
    await (await caches.open(CACHE)).put(PAGE, page.clone());
  }
  return page;
}
