import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiAccountCardModule } from '#kit/display/account-card/account-card.component';

/** A card as small as an icon. */
@Component({
  selector: 'app-small-card',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiAccountCardModule, TranslatePipe],
  template: `
    <qui-account-card
      class="qui-account-card--new qui-account-card--landscape qui-account-card--front qui-account-card--size-s qui-account-card--withBackground"
      backgroundImage="assets/images/cards/bkg-claw-greenmate.png"
    >
      <ng-template #frontAccountCardTemplate>
        <img src="assets/images/orla-logo-white-outline.svg" [alt]="'playground.card.logo' | translate" />
        <img
          class="network"
          src="assets/images/card-logos/mastercard.svg"
          [alt]="'playground.card.network' | translate"
        />
      </ng-template>
    </qui-account-card>
  `,
  styles: `
    img {
      block-size: 0.75rem;
      align-self: flex-start;
    }

    .network {
      align-self: flex-end;
    }
  `,
})
export class SmallCardComponent {}
