import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { NativeFeature } from '../base/native-feature';
import { stepLines } from '../base/plugin-call';
import type { VoiceShortcut, VoiceShortcutsPlugin } from '../native-host';

const shortcuts = new Map<string, VoiceShortcut>();

const voiceShortcutsMock: VoiceShortcutsPlugin = {
  add(shortcut, done) {
    shortcuts.set(shortcut.persistentIdentifier, shortcut);
    done();
  },
  getAll: (done) => done([...shortcuts.values()]),
  setActivationListener: () => undefined,
};

/** Tasks that the customer starts by voice. */
@Injectable({ providedIn: 'root' })
export class SiriShortcutsService extends NativeFeature<'nativePlugins.voiceShortcuts'> {
  readonly objectWindowMockPath = 'nativePlugins.voiceShortcuts';
  protected readonly mock = voiceShortcutsMock;

  /** Lets the customer add the shortcut; one with the same identifier is replaced. */
  add(shortcut: VoiceShortcut): Observable<FeatureResult<void>> {
    return this.perform<void>(
      'add',
      (plugin, done, failed) => plugin.add(shortcut, done, failed),
      stepLines('[SIRI SHORTCUTS FEATURE]: add'),
    );
  }

  /** The shortcuts that the phone holds. */
  getAll(): Observable<FeatureResult<VoiceShortcut[]>> {
    return this.perform<VoiceShortcut[]>(
      'getAll',
      (plugin, done, failed) => plugin.getAll(done, failed),
      stepLines('[SIRI SHORTCUTS FEATURE]: getAll'),
    );
  }

  /** Every shortcut that the customer says, also the one that started the app. */
  onActivated(): Observable<{ shortcutInfo: VoiceShortcut }> {
    return this.listen<{ shortcutInfo: VoiceShortcut }>('onActivated', (plugin, subscriber) => {
      plugin.setActivationListener((activation) => subscriber.next(activation));
      return () => plugin.setActivationListener();
    });
  }
}
