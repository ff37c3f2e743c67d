/*
 * Asks the address book plugin whether it can be used and reads contacts from it, with a mock
 * holding three invented people. Both calls hand perform the plugin's success and failure
 * callbacks, together with log lines and a message for the result.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import { stepLines } from '../base/plugin-call';
import type { ContactsPlugin, DeviceContact } from '../native-host';

/**
 * Used when the caller names no fields.
 */
const defaultFields = ['phone', 'name', 'email'];

const mockContacts: DeviceContact[] = [
  { id: '1', name: 'Aisha', emails: ['aisha@example.com'], phones: ['500000001'] },
  { id: '2', name: 'Omar', emails: ['omar@example.com'], phones: ['500000002'] },
  { id: '3', name: 'Layla', emails: ['layla@example.com'], phones: ['500000003'] },
];

const contactsMock: ContactsPlugin = {
  isAvailable(done) {
    log('[CONTACTS FEATURE MOCK] available');
    done('Contacts permission granted.');
  },
  // The mock takes no notice of the wanted fields and hands out the same array each time.
  getContacts(done) {
    log('[CONTACTS FEATURE MOCK] getContacts');
    done(mockContacts);
  },
};

/** The phone's address book. */
@Injectable({ providedIn: 'root' })
export class ContactsService extends NativeFeature<'nativePlugins.contacts'> {
  readonly objectWindowMockPath = 'nativePlugins.contacts';
  protected readonly mock = contactsMock;

  available(): Observable<FeatureResult> {
    // The plugin's own answer, a sentence in the mock, is passed on as it is; the fixed text goes
    // in the message.
    return this.perform<unknown>('available', (plugin, done, failed) => plugin.isAvailable(done, failed), {
      ...stepLines('[CONTACTS FEATURE]: available'),
      message: 'Is available',
    });
  }

  getContacts(fields: readonly string[] = []): Observable<FeatureResult<DeviceContact[]>> {
    // An empty list counts as no list: both getContacts() and getContacts([]) ask for phone, name
    // and email. A list with entries replaces the defaults instead of adding to them, so ['name']
    // asks for the name alone.
    const wanted = fields.length ? fields : defaultFields;
    return this.perform<DeviceContact[]>(
      'getContacts',
      (plugin, done, failed) => plugin.getContacts(done, failed, wanted),
      { ...stepLines('[CONTACTS FEATURE]: getContacts'), message: 'Got Contacts' },
    );
  }
}
