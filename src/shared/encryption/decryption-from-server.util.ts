import { Injectable } from '@angular/core';
import type { JSEncrypt } from 'jsencrypt';

const KEY_BITS = 1024;

/** Reads what the bank encrypted for this run of the app. Call `prepare` first: making the keys takes a moment. */
@Injectable({ providedIn: 'root' })
export class DecryptionFromServerUtil {
  private privateKey?: string;
  private preparation?: Promise<void>;
  private generated!: JSEncrypt;
  private cipher!: JSEncrypt;

  /** Makes the key pair of this run. It travels nowhere but, its public half, to the bank. */
  prepare(): Promise<void> {
    this.preparation ??= this.makeKeys().catch((error: unknown) => {
      this.preparation = undefined; // the next try loads the library again
      throw error;
    });
    return this.preparation;
  }

  /** The generated pair as PEM texts. */
  getKeys(): { public: string; private: string } {
    return { public: this.generated.getPublicKey(), private: this.generated.getPrivateKey() };
  }

  /** The key that the bank must encrypt with, as PEM text. */
  getPublicKey(): string {
    return this.cipher.getPublicKey();
  }

  /** Takes a private key (PEM) in place of the generated pair. */
  setPrivateKey(key: string): void {
    if (this.privateKey) {
      console.warn('A private key has already been set, and will be replaced by the new one.');
    }
    this.privateKey = key;
    this.cipher.setPrivateKey(key);
  }

  /** The plain text, or false or null when the text was not encrypted for this app. */
  decrypt(encrypted: string): string | false | null {
    return this.cipher.decrypt(encrypted);
  }

  private async makeKeys(): Promise<void> {
    const { JSEncrypt } = await import('jsencrypt');
    this.generated = new JSEncrypt({ default_key_size: String(KEY_BITS) });
    const key = await makePrivateKey();
    if (key) this.generated.setPrivateKey(key);
    else await new Promise<void>((resolve) => this.generated.getKey(resolve));
    this.cipher = new JSEncrypt();
    this.cipher.setPrivateKey(this.generated.getPrivateKey());
  }
}

/** The phone makes a key in no time, the library needs a second or two. Pages without a secure origin have only that. */
async function makePrivateKey(): Promise<string | undefined> {
  const kind = {
    name: 'RSA-OAEP',
    hash: 'SHA-256',
    modulusLength: KEY_BITS,
    publicExponent: new Uint8Array([1, 0, 1]),
  };
  try {
    const { privateKey } = await crypto.subtle.generateKey(kind, true, ['encrypt', 'decrypt']);
    const bytes = new Uint8Array(await crypto.subtle.exportKey('pkcs8', privateKey));
    return btoa(String.fromCharCode(...bytes));
  } catch {
    return undefined;
  }
}
