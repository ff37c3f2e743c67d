import { constants, createPublicKey, generateKeyPairSync, privateDecrypt, publicEncrypt } from 'node:crypto';

// One pair for each run: what the app encrypts is readable for this process only.
const pair = generateKeyPairSync('rsa', { modulusLength: 1024 });

export const publicKeyPem = pair.publicKey.export({ type: 'spki', format: 'pem' }).toString();

const ENCRYPTED = /^[A-Za-z0-9+/]{171}=$/;

/** Node refuses PKCS#1 v1.5 when it decrypts, so the padding is taken off by hand: 0, 2, random bytes, 0, text. */
function decrypt(text: string): string {
  try {
    const block = privateDecrypt(
      { key: pair.privateKey, padding: constants.RSA_NO_PADDING },
      Buffer.from(text, 'base64'),
    );
    const end = block.indexOf(0, 2);
    return block[0] === 0 && block[1] === 2 && end > 9 ? block.subarray(end + 1).toString('utf8') : text;
  } catch {
    return text;
  }
}

/** Answers the value with every encrypted text in it readable again. */
export function decryptFields(value: unknown): unknown {
  if (typeof value === 'string') return ENCRYPTED.test(value) ? decrypt(value) : value;
  if (Array.isArray(value)) return value.map(decryptFields);
  if (value && typeof value === 'object') {
    return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, decryptFields(member)]));
  }
  return value;
}

/** Encrypts a text for the app's own key, which comes as the body of a PEM block, its line breaks written out. */
export function encryptFor(clientKey: string | undefined, text: string): string {
  const der = Buffer.from(String(clientKey).replaceAll('\\n', ''), 'base64');
  const key = createPublicKey({ key: der, format: 'der', type: 'spki' });
  return publicEncrypt({ key, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(text)).toString('base64');
}
