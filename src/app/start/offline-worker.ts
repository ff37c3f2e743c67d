import { whenIdle } from '#core/flows/when-idle';
import { environment } from '#shared/environment/environment';
import { settings } from '#shared/settings';

/** The worker fetches the whole app, which must not get in the way of the first page and of what it fetches ahead. */
const HEAD_START_MS = 5000;

/** Lets later starts work without a connection. A new version is fetched during one run and used by the next. */
export async function registerOfflineWorker(): Promise<void> {
  if (!environment.production || !('serviceWorker' in navigator)) return;
  await new Promise((resolve) => setTimeout(resolve, HEAD_START_MS));
  await whenIdle();
  const address = `offline-worker.js?api=${encodeURIComponent(settings.baseUrl)}`;
  await navigator.serviceWorker.register(address).catch(() => undefined); // some web views allow none
}
