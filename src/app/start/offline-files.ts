import { whenIdle } from '#core/flows/when-idle';

import { environment } from '../environment/environment';

/** Lets the app open without a connection from now on, where the web view can keep files. */
export async function keepFilesForOffline(): Promise<void> {
  if (!environment.production || !('serviceWorker' in navigator)) return;
  await whenIdle();
  await navigator.serviceWorker.register('service-worker.js').catch(() => undefined);
}
