/*
 * Opens a transfer summary as a hub that comes down from the top. A click on the subtitle text
 * calls openHub, which passes the inline template to the hub service, and the clear icon inside
 * that template calls closeHub on the kept reference. The styles are not encapsulated, so they
 * also reach hub content drawn outside this component's element; they match the same class names
 * anywhere in the app, so those names must stay specific.
 */
import { ChangeDetectionStrategy, Component, inject, TemplateRef, viewChild, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiPressDirective } from '#kit/display/press/press.directive';
import { QuiHubService } from '#kit/overlays/hub/hub.service';
import { QuiHubDirection, QuiHubRef } from '#kit/overlays/hub/hub.types';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { ViewerRowsComponent } from '../parts/viewer-rows.component';

/** A hub that comes from the top of the screen. */
@Component({
  selector: 'app-hub-transfer-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiPanelModule, QuiPressDirective, TranslatePipe, ViewerRowsComponent],
  template: `
    <p class="c-playground-subtitle">
      <strong quiPress tabindex="0" (click)="openHub()">{{ 'playground.hub.open-transfer' | translate }}</strong>
    </p>
    <ng-template #transferHub>
      <div class="qui-hub--transfer__header">
        <div class="qui-hub--transfer__close">
          <qui-icon icon="clear" [label]="'playground.hub.close' | translate" (click)="closeHub()" />
        </div>
      </div>
      <div class="qui-hub--transfer__body-content">
        <div class="qui-hub--transfer__body-content-top">
          <qui-panel [header]="false"><app-viewer-rows [rows]="rows" /></qui-panel>
        </div>
        <div class="qui-hub--transfer__body-content-bottom">
          <div class="qui-hub--transfer__transfer-abstract transfer-abstract">
            <qui-icon class="transfer-abstract__icon" icon="tray-arrow-up" />
            <div class="transfer-abstract__title">
              {{ 'playground.hub.send' | translate }}<br />{{ 'playground.hub.to-person' | translate }}
            </div>
            <div class="transfer-abstract__description">{{ 'playground.hub.fee' | translate }}</div>
          </div>
        </div>
      </div>
      <button
        type="button"
        class="qui-hub--transfer__swipe-trigger"
        [attr.aria-label]="'playground.hub.swipe-up' | translate"
      >
        <qui-icon icon="chevronUp" />
      </button>
      <div class="qui-hub--transfer__bottom-outer-content">
        <div class="qui-hub--transfer__animated-text">{{ 'playground.hub.swipe-up' | translate }}</div>
      </div>
    </ng-template>
  `,
  styleUrl: './hub-transfer-example.component.scss',
  encapsulation: ViewEncapsulation.None,
})
export class HubTransferExampleComponent {
  private readonly hubs = inject(QuiHubService);
  /**
   * An ng-template draws nothing in its own place; its content appears once the hub service
   * renders it. As a required query it can be read only after the view exists, which holds when
   * openHub runs from a click.
   */
  private readonly template = viewChild.required<TemplateRef<unknown>>('transferHub');
  /**
   * Set by openHub and not cleared by closeHub, so after closing it still points to the last hub
   * until the next opening replaces it.
   */
  private transferHub?: QuiHubRef;
  /**
   * The labels and the second value are translation keys, while the first value is literal text.
   * The array is made once, so app-viewer-rows gets the same reference at each check.
   */
  protected readonly rows = [
    { label: 'playground.hub.to', value: '0000 0000 0000 0000' },
    { label: 'playground.hub.from', value: 'playground.hub.primary-account' },
  ];

  protected openHub(): void {
    // The class name qui-hub--transfer is also the stem of the class names in the template, so a
    // rename has to cover both.
    this.transferHub = this.hubs.open(this.template(), {
      customHubClass: 'qui-hub--transfer',
      direction: QuiHubDirection.topToBottom,
      height: 80,
    });
  }

  protected closeHub(): void {
    // The clear icon sits inside the hub content, so a click on it follows an opening; the
    // optional call covers a call made before the first one.
    this.transferHub?.closeHubWithAnimation();
  }
}
