/*
 * Opens a sheet after the first drawing, unless the phone's storage says that it was shown before.
 * The constructor reads the stored mark, and only when there is none does it write the mark and
 * open the sheet. The link inside opens a page in the system browser.
 */
import { afterNextRender, ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiStorageService } from '#kit/services/provider-slots';
import { SystemBrowserService } from '#native/browsers/system-browser.service';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { settings } from '#shared/settings';

/**
 * The storage key of the mark. Under another name the sheet would appear once more on phones that
 * have already shown it.
 */
const SHOWN = 'betaDisclaimerShown';

/** Tells once on each phone that the app is still being tried out. */
@Component({
  selector: 'app-beta-disclaimer',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, TranslatePipe],
  template: `
    <app-generic-hub-container [top]="5" isReadOnly heading="private.dashboard.betaDisclaimerHub.title">
      <div class="text">
        <p>{{ 'private.dashboard.betaDisclaimerHub.paragraph1' | translate }}</p>
        <p>{{ 'private.dashboard.betaDisclaimerHub.paragraph2' | translate }}</p>
        <button type="button" class="link" (click)="openBetaLink()">
          {{ 'private.dashboard.betaDisclaimerHub.linkText' | translate }}
        </button>
      </div>
    </app-generic-hub-container>
  `,
  styles: `
    .text {
      display: grid;
      gap: var(--space-4);
      justify-items: start;
    }

    p {
      color: var(--ink-600);
    }

    .link {
      min-block-size: var(--tap);
      color: var(--sea-700);
      font-weight: 500;
    }
  `,
})
export class BetaDisclaimerComponent {
  private readonly browser = inject(SystemBrowserService);
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  constructor() {
    // Fetched here because `inject` works only during construction, not in the later callbacks.
    const storage = inject(QuiStorageService);
    // The sheet can be opened once it has been drawn.
    afterNextRender(() =>
      storage.getItem(SHOWN).subscribe((wasShown) => {
        // A missing mark reads as falsy and lets the sheet open.
        if (wasShown) return;
        // Written when the sheet opens, not when it is closed, so leaving the app with the sheet
        // still open does not bring it back.
        storage.setItem(SHOWN, true);
        this.hub().openHub();
      }),
    );
  }

  protected openBetaLink(): void {
    this.browser.open(settings.pages.beta).subscribe();
  }
}
