/*
 * Shows two subfooter bars built from plain markup and kit classes: a primary one with an amount
 * and two compact buttons, and a secondary one with two text actions. The component class is
 * empty, so the template holds everything: the amount is fixed text and the other words come from
 * the translate pipe. No events are bound, so pressing an action runs nothing in this component.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiActionLayoutModule } from '#kit/layout/action-layout.component';

/**
 * An ng-template draws nothing by itself, so the left and right actions appear only where
 * qui-action-layout places them; keep their reference names when editing. The bdi element with
 * dir="ltr" keeps the number ahead of the currency code when the page runs right to left.
 */
@Component({
  selector: 'app-subfooter-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiActionLayoutModule, QuiButtonModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-text class="margin-bottom-xxs">{{ 'playground.subfooter.primary' | translate }}</qui-text>
    <qui-text color="secondary" fontSize="xxs">
      {{ 'playground.subfooter.hint' | translate }}<br />{{ 'playground.subfooter.path' | translate }}
    </qui-text>
    <div class="qui-subfooter--primary">
      <div class="qui-subfooter__info">
        <div class="qui-subfooter__info1"><bdi dir="ltr">250,00 SAR</bdi></div>
        <div class="qui-subfooter__info2">{{ 'playground.subfooter.selected' | translate }}</div>
      </div>
      <div class="qui-sufooter__action">
        <qui-action-layout layoutStyle="noPadding">
          <ng-template #leftActionTemplate>
            <qui-button type="compact" typeStyle="primary" [text]="'playground.subfooter.pay' | translate" />
          </ng-template>
          <ng-template #rightActionTemplate>
            <qui-button class="qui-button--error" type="compact" [text]="'playground.subfooter.delete' | translate" />
          </ng-template>
        </qui-action-layout>
      </div>
    </div>
    <p class="c-playground-subtitle">{{ 'playground.subfooter.secondary' | translate }}</p>
    <div class="qui-subfooter--secondary">
      <div class="qui-sufooter__action">
        <qui-action-layout layoutStyle="noPadding">
          <ng-template #leftActionTemplate>
            <qui-text type="link">{{ 'playground.subfooter.cancel' | translate }}</qui-text>
          </ng-template>
          <ng-template #rightActionTemplate>
            <qui-text class="alert">{{ 'playground.subfooter.delete' | translate }}</qui-text>
          </ng-template>
        </qui-action-layout>
      </div>
    </div>
  `,
})
export class SubfooterExampleComponent {}
