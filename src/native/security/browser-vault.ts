/**
 * Keeps secrets in a browser, which has no safe of its own: encrypted by a key that no script can read out. It stands in
 * for the phone's key store, so it is only as good as the browser's profile.
 */
const STORE = 'entries';
/** Under this name lies the key itself. */
const KEY = '';
const CIPHER = 'AES-GCM';

interface Entry {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

let preparation: Promise<CryptoKey> | undefined;

export async function readSecret(name: string): Promise<string | null> {
  const entry = await inStore<Entry | undefined>((store) => store.get(name));
  if (!entry) return null;
  const data = await crypto.subtle.decrypt({ name: CIPHER, iv: entry.iv }, await getKey(), entry.data);
  return new TextDecoder().decode(data);
}

export async function writeSecret(name: string, text: string): Promise<void> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt({ name: CIPHER, iv }, await getKey(), new TextEncoder().encode(text));
  await inStore((store) => store.put({ iv, data } satisfies Entry, name));
}

export async function removeSecret(name: string): Promise<void> {
  await inStore((store) => store.delete(name));
}

const getKey = (): Promise<CryptoKey> => (preparation ??= findKey());

async function findKey(): Promise<CryptoKey> {
  const known = await inStore<CryptoKey | undefined>((store) => store.get(KEY));
  if (known) return known;
  const key = await crypto.subtle.generateKey({ name: CIPHER, length: 256 }, false, ['encrypt', 'decrypt']);
  await inStore((store) => store.put(key, KEY));
  return key;
}

async function inStore<T>(ask: (store: IDBObjectStore) => IDBRequest<T>): Promise<T> {
  const opening = indexedDB.open('orla-vault');
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await answerOf(opening);
  try {
    return await answerOf(ask(database.transaction(STORE, 'readwrite').objectStore(STORE)));
  } finally {
    database.close();
  }
}

const answerOf = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
