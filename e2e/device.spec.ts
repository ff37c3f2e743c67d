import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { tap } from './controls';
import { enterPassword, logIn } from './steps';

/**
 * Opens the app as on a phone that refuses it the camera, the photos, the contacts and the place, and on which no finger
 * is set up any more. With `isSilent` its checks never answer.
 */
async function usePhone(page: Page, { isSilent = false } = {}): Promise<void> {
  // Playwright runs this function inside the page, so it can't see variables of the test; isSilent
  // has to come in as an argument. It runs again on every load, so the kept map starts empty after
  // a reload.
  await page.addInitScript((silent) => {
    type Done = (answer?: unknown) => void;
    const kept = new Map<string, string>();
    // When silent is true the callback is never called. The arguments are still evaluated first,
    // so set and remove change the map even then. Biometrics, camera and contacts don't go through
    // here and still report their failure.
    const answer = (done: Done, value?: unknown) => void (silent || done(value));
    const nativePlugins = {
      device: { platform: 'Android', uuid: 'phone-1' },
      rootDetection: { isRooted: (done: Done) => answer(done, false) },
      secureStorage: {
        get: (key: string, done: Done) => answer(done, kept.get(key) ?? null),
        set: (key: string, value: string, done: Done) => answer(done, kept.set(key, value) && undefined),
        remove: (key: string, done: Done) => answer(done, kept.delete(key) && undefined),
      },
      localNotifications: { on: () => undefined },
      biometrics: { isAvailable: (_done: Done, failed: Done) => failed({ code: -106 }) },
      camera: {
        // A sourceType of 0 answers like a gallery that was closed without a choice; any other
        // number is refused as a camera without access.
        getPicture: (_done: Done, failed: Done, { sourceType }: { sourceType: number }) =>
          failed(sourceType ? 'has no access to camera' : 'no image selected'),
      },
      contacts: { getContacts: (_done: Done, failed: Done) => failed('Permission denied') },
    };
    Object.assign(window, { nativeBridge: { platformId: 'android' }, nativePlugins });
    // The timeout puts deviceready behind the other DOMContentLoaded listeners, so code that
    // subscribes in one of them still hears it.
    document.addEventListener('DOMContentLoaded', () =>
      setTimeout(() => document.dispatchEvent(new Event('deviceready'))),
    );
  }, isSilent);
}

test('says what helps where the phone has no finger any more', async ({ page }) => {
  allowErrors(/Fingerprint AIO NOT SUPPORTED/);
  await usePhone(page);
  await page.addInitScript(() => {
    // The inner quotes are part of the value: what is stored is a JSON string.
    localStorage.setItem('orla/username', '"amal_01"');
    localStorage.setItem('orla/fingerToken', '"finger-of-amal"');
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Log in with fingerprint or face' }).click();
  await expect(page.getByText("Set up fingerprint or face recognition in your phone's settings first.")).toBeVisible();
});

test('says what helps where the phone refuses camera, contacts or place', async ({ page }) => {
  await usePhone(page);
  await logIn(page);
  // The gallery comes before the camera so that the count of zero is taken while nothing has been
  // refused yet.
  await tap(page, 'dash-settings', 'avatar', 'avatar-gallery');
  // Whoever closes the gallery needs no help.
  await expect(page.locator('.qui-notification')).toHaveCount(0);
  await tap(page, 'avatar-camera');
  await expect(page.getByText("We couldn't use the camera. Allow it in your phone's settings")).toBeVisible();
  await page.keyboard.press('Escape');

  await tap(page, 'settings-branches');
  await page.getByRole('dialog').getByText('Map', { exact: true }).click();
  await expect(page.getByText("To see what's near you, allow this app to use your location")).toBeVisible();
});

test('a phone whose checks never answer still lets its customer log in', async ({ page }) => {
  allowErrors(/Feature is not supported/);
  await usePhone(page, { isSilent: true });
  await page.goto('/');
  await expect(page.locator('app-login')).toBeVisible();
  // A wrong password is enough: the message about the tries left shows that the form was sent and
  // answered, although the root check and the storage never called back.
  await enterPassword(page, 'amal_01', 'wrong99');
  await expect(page.getByText('You have 2 more tries.')).toBeVisible();
});
