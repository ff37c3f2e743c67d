import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import type { JSEncrypt } from 'jsencrypt';

import { AFTER_FIRST_PAGE } from '#core/flows/after-first-page';
import { whenIdle } from '#core/flows/when-idle';
import { ToldFailure } from '#core/http/response';

/** PKCS#1 v1.5 needs this much of a block for itself. */
const PADDING_BYTES = 11;

/** A card number, PIN or password could not be encrypted, so nothing was sent. */
export class UnencryptedField extends ToldFailure {}

/** Encrypts single texts for the bank. */
@Injectable({ providedIn: 'root' })
export class EncryptionToServerUtil {
  private readonly afterFirstPage = inject(AFTER_FIRST_PAGE);
  private readonly translate = inject(TranslateService, { optional: true });
  private publicKey = '';
  private library?: Promise<void>;
  private cipher?: JSEncrypt;

  /** Whether the bank takes encrypted fields at all. */
  get hasPublicKey(): boolean {
    return this.publicKey !== '';
  }

  /** Takes the bank's key as PEM text, or as its bare Base64 body. */
  setPublicKey(key: string): void {
    this.publicKey = key;
    this.cipher?.setPublicKey(key);
    // Facades encrypt at once: the library must be there before anybody has typed a PIN.
    void this.afterFirstPage.then(whenIdle).then(() => this.prepare());
  }

  /** Resolves when `encrypt` can work. */
  prepare(): Promise<void> {
    this.library ??= import('jsencrypt').then(({ JSEncrypt }) => {
      this.cipher = new JSEncrypt();
      if (this.publicKey) this.cipher.setPublicKey(this.publicKey);
    });
    return this.library.catch(() => void (this.library = undefined)); // the next try loads it again
  }

  /** The text as the bank reads it, or false when it cannot be encrypted. Never send false: it counts as a wrong PIN. */
  encrypt(text: string | null | undefined): string | false {
    if (!this.cipher) void this.prepare(); // it could not be fetched yet; the customer's next try finds it
    // Without a key of the bank the library would make one of its own and use that.
    if (typeof text !== 'string' || !this.cipher || !this.publicKey) return false;
    if (bytesOf(text) > this.blockBytes - PADDING_BYTES) return false;
    return this.cipher.encrypt(text);
  }

  /** The same for a caller that sends the text: fails with an error to show instead of returning false. */
  encryptOrFail(text: string): string {
    const encrypted = this.encrypt(text);
    if (encrypted === false) {
      throw new UnencryptedField(this.translate?.instant('common.error_message.not_encrypted'));
    }
    return encrypted;
  }

  private get blockBytes(): number {
    const { n } = this.cipher?.getKey() as unknown as { n?: { bitLength(): number } };
    return n ? Math.ceil(n.bitLength() / 8) : 0;
  }
}

/** How many bytes the library makes of a text. It counts characters itself, and 117 Arabic letters then overflow. */
function bytesOf(text: string): number {
  return text.replace(/[\u0800-\uffff]/g, '***').replace(/[\u0080-\u07ff]/g, '**').length;
}
