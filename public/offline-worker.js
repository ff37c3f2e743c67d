// Keeps the app's own files for a start without a connection. Angular's worker does the work, but must not see the
// bank's requests: it would answer a lost connection with a 504, as if the bank had spoken.
const api = new URL(new URL(self.location.href).searchParams.get('api'), self.location.href);

self.addEventListener('fetch', (event) => {
  const { url } = event.request;
  const isOwnFile = url.startsWith(self.registration.scope) && !url.startsWith(api.href);
  if (!isOwnFile) event.stopImmediatePropagation();
});

self.importScripts('ngsw-worker.js');
