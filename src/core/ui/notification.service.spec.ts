/*
 * Checks what NotificationService hands to the real QuiNotificationService by reading back its
 * notifications$ stream. The failure carries isHTML and isAlwaysOpen on top of its texts, and
 * neither may get through.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import { QuiNotificationService } from '#kit/overlays/notification/notification.service';

import { NotificationService } from './notification.service';

it('shows failures for ten seconds and warnings for four, and passes on nothing but their texts', async () => {
  const service = TestBed.inject(NotificationService);
  const shown = () => firstValueFrom(TestBed.inject(QuiNotificationService).notifications$);
  const failure = { description: 'No connection', isHTML: true, isAlwaysOpen: true };
  service.danger(failure);
  service.warning({ title: 'Note', description: 'Branches are closed' });
  expect(await shown()).toMatchObject([
    { type: 'danger', title: undefined, description: 'No connection', fadeDuration: 10_000, isAlwaysOpen: false },
    { type: 'info', title: 'Note', description: 'Branches are closed', fadeDuration: 4000 },
  ]);
  // Checked separately, since toMatchObject above passes over properties that it doesn't list.
  expect((await shown())[0].isHTML).toBeUndefined();
  service.hideAllNotifications();
  expect(await shown()).toEqual([]);
});
