import { Clipboard } from '@angular/cdk/clipboard';
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';

import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { ClipboardService } from '#native/data/clipboard.service';
import { AppDeviceService } from '#native/device/app-device.service';

/** The only way to copy, for a field of a page or a sheet. It says `told`, a text key, or else that it didn't work. */
export function copier(told = 'public.somethingWentWrong.view.numberCopied'): (text: string) => Promise<void> {
  const browser = inject(Clipboard);
  const device = inject(AppDeviceService);
  const notices = inject(QuiNotificationService);
  const phone = inject(ClipboardService);
  const translate = inject(TranslateService);

  /** On a phone without its plugin the web view can copy, too; some web views know only the older of its two ways. */
  async function put(text: string): Promise<boolean> {
    if (device.isNative && phone.isSupported() && (await works(firstValueFrom(phone.copy(text))))) return true;
    return (await works(navigator.clipboard?.writeText(text))) || browser.copy(text);
  }

  return async (text) => {
    if (await put(text)) notices.info({ title: translate.instant(told) });
    else notices.danger({ title: translate.instant('components.copy_failed') });
  };
}

const works = (work?: Promise<unknown>): Promise<boolean> =>
  work?.then(
    () => true,
    () => false,
  ) ?? Promise.resolve(false);
