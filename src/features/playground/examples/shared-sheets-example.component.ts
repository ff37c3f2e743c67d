/*
 * Opens three kinds of sheet and shows a skeleton container that reacts to a busy indicator. Each
 * button calls its sheet through a template reference, so the sheets keep their own open state and
 * this class holds none of it. The titled sheet closes on both header actions, the transparent one
 * through the button inside it, and the one from the top has no closing call in this template. The
 * load button is the one path through the class: it marks the indicator busy and frees it after a
 * delay.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { GenericSkeletonContainerComponent } from '#shared/containers/generic-skeleton-container.component';

/** Sheets, and the skeleton of a page that loads. */
@Component({
  selector: 'app-shared-sheets-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    GenericSkeletonContainerComponent,
    QuiButtonModule,
    QuiPanelModule,
    QuiSeparatorModule,
    QuiTextModule,
    TranslatePipe,
  ],
  providers: [BusyIndicatorService],
  template: `
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.shared.sheet-header' | translate }}</qui-text>
    <qui-button
      type="full"
      typeStyle="secondary"
      [text]="'playground.shared.open' | translate"
      (execute)="titled.openHub()"
    />
    <qui-separator type="empty" />
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.shared.sheet-top' | translate }}</qui-text>
    <qui-button
      type="full"
      typeStyle="secondary"
      [text]="'playground.shared.open' | translate"
      (execute)="fromTop.openHub()"
    />
    <qui-separator type="empty" />
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.shared.sheet-transparent' | translate }}</qui-text>
    <qui-button
      type="full"
      typeStyle="secondary"
      [text]="'playground.shared.open' | translate"
      (execute)="transparent.openHub()"
    />
    <qui-separator type="empty" />
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.shared.skeleton' | translate }}</qui-text>
    <qui-button type="full" typeStyle="secondary" [text]="'playground.shared.load' | translate" (execute)="load()" />
    <qui-separator type="empty" />
    <app-generic-skeleton-container [busyIndicator]="busyIndicator">
      <qui-panel [title]="'playground.shared.account' | translate">{{
        'playground.shared.amount' | translate
      }}</qui-panel>
    </app-generic-skeleton-container>

    <app-generic-hub-container-with-title
      #titled
      [headerContentLeft]="'common.buttons.cancel' | translate"
      [headerContentRight]="'common.buttons.done' | translate"
      [headerTitle]="'playground.shared.filter' | translate"
      [isValid]="true"
      [showHeader]="true"
      [top]="44"
      (back)="titled.closeHub()"
      (next)="titled.closeHub()"
    >
      <qui-text>{{ 'playground.shared.filter-text' | translate }}</qui-text>
    </app-generic-hub-container-with-title>
    <app-generic-hub-container #fromTop [isBgGreen]="true" [isTopToBottom]="true">
      <qui-text type="h3">{{ 'playground.shared.saved' | translate }}</qui-text>
      <qui-text>{{ 'playground.shared.saved-text' | translate }}</qui-text>
    </app-generic-hub-container>
    <app-generic-hub-container #transparent top="auto" [isTransparent]="true">
      <qui-button
        type="full"
        typeStyle="primary"
        [text]="'playground.shared.share' | translate"
        (execute)="transparent.closeHub()"
      />
    </app-generic-hub-container>
  `,
})
export class SharedSheetsExampleComponent {
  /**
   * Comes from this component's own providers, so marking it busy does not touch an indicator
   * provided elsewhere in the app. The skeleton container gets this same instance as an input,
   * which is how the load button reaches it.
   */
  protected readonly busyIndicator = inject(BusyIndicatorService);

  /**
   * Imitates a page that loads: no data is fetched, and the panel inside the container has the
   * same content before and after.
   */
  protected load(): void {
    // The key names this piece of work. Adding and removing must use the same string, otherwise
    // the entry made here would stay behind.
    this.busyIndicator.addBusyIndicator('example');
    // Frees the key after 3000 ms. Each press starts its own timer: presses at 0 and 1000 ms lead
    // to removals at 3000 and 4000 ms.
    setTimeout(() => this.busyIndicator.removeBusyIndicator('example'), 3000);
  }
}
