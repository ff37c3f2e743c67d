import { ChangeDetectionStrategy, Component, computed, inject, input, type OnInit, output } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { LocalNotificationUtil } from '#native/notifications/local-notification.util';

import { BranchLocationsData } from '../../branches/branch-locations.data';
import { SelectBranchComponent } from '../../branches/select-branch.component';
import { GenericResultPageComponent } from '../../results/generic-result-page.component';
import type { DetailRow } from '../../rows/detail-rows.component';

/** The number that a kiosk prints the card for, and the keys of the notice that keeps it at hand. */
export interface KioskPickUp {
  readonly referenceNumber?: string;
  readonly noticeTitle?: string;
}

const defaultTexts = {
  kioskReference: 'private.newDebitCard.confirmation.kioskReferenceNumber',
  kioskLocations: 'private.newDebitCard.confirmation.viewKioskLocations',
  kioskNotice: 'private.newDebitCard.notification.kioskReferenceNumber',
  wallet: 'private.newDebitCard.confirmation.buttons.addToAppleWallet',
  done: 'common.buttons.done',
};
export type CardResultTexts = Partial<typeof defaultTexts>;

/** A whole page that presents a card which was just made: `app-card-face` goes inside. Texts are keys. */
@Component({
  selector: 'app-card-result',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, SelectBranchComponent, TranslatePipe],
  templateUrl: './card-result.component.html',
})
export class CardResultComponent implements OnInit {
  private readonly localNotifications = inject(LocalNotificationUtil);
  private readonly translate = inject(TranslateService);

  readonly heading = input.required<string>();
  /** With `kiosk`, it says what to do with the reference number, and is left out without one. */
  readonly lead = input<string>();
  readonly rows = input<readonly DetailRow[]>([]);
  readonly kiosk = input<KioskPickUp>();
  /** Only while the phone's wallet can take the card. */
  readonly offersWallet = input(false);
  /** For a journey that has keys of its own. */
  readonly texts = input(defaultTexts, { transform: (texts: CardResultTexts) => ({ ...defaultTexts, ...texts }) });
  /** The second button, as a rule for the receipt. */
  readonly actionText = input<string>();

  readonly action = output();
  readonly addToWallet = output();
  readonly done = output();

  protected readonly branches = BranchLocationsData;
  protected readonly shownLead = computed(() =>
    this.kiosk() && !this.kiosk()?.referenceNumber ? undefined : this.lead(),
  );
  protected readonly shownRows = computed((): DetailRow[] => [
    {
      id: 'kiosk',
      label: this.texts().kioskReference,
      value: this.kiosk()?.referenceNumber,
    },
    ...this.rows(),
  ]);

  ngOnInit(): void {
    const kiosk = this.kiosk();
    if (!kiosk?.noticeTitle || !kiosk.referenceNumber) return;
    const text = this.translate.instant(this.texts().kioskNotice, kiosk);
    this.localNotifications.schedule({
      id: 1,
      foreground: true,
      title: this.translate.instant(kiosk.noticeTitle),
      text,
    });
  }
}
