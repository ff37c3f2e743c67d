import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { GenericSkeletonContainerComponent } from '#shared/containers/generic-skeleton-container.component';

import { StickyHeaderDirective } from '../parts/sticky-header.directive';

/** A menu under a large header. */
@Component({
  selector: 'app-page-02f-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericSkeletonContainerComponent,
    QuiIconsModule,
    QuiListItemModule,
    QuiMobileHeaderModule,
    QuiShellModule,
    QuiTextModule,
    StickyHeaderDirective,
    TranslatePipe,
  ],
  template: `
    <qui-shell-container class="qui-shell-container--public">
      <ng-template #quiShellHeaderTemplate>
        <qui-mobile-header id="page02f" class="qui-header--sticky qui-header--sticky-xl" [type]="3" />
        <qui-mobile-header-left-action headerId="page02f">
          <qui-icon icon="chevronLeft" [label]="'playground.page.back' | translate" />
        </qui-mobile-header-left-action>
        <qui-mobile-header-center-action headerId="page02f">
          <qui-text fontType="primary-medium">
            {{ 'playground.page.car-brand' | translate }}
            <qui-text type="label" fontSize="s" color="quaternary" weight="normal" fontType="primary-regular">
              {{ 'playground.page.car-model' | translate }}
            </qui-text>
          </qui-text>
        </qui-mobile-header-center-action>
        <qui-mobile-header-right-action headerId="page02f">
          <qui-text color="quinary">{{ 'common.buttons.cancel' | translate }}</qui-text>
        </qui-mobile-header-right-action>
      </ng-template>
      <app-generic-skeleton-container>
        <div appStickyHeader="page02f">
          @for (item of items; track $index) {
            <qui-list-item class="qui-list-item--quaternary">
              <qui-list-item-left-content>
                <h2>{{ 'playground.page.' + item | translate }}</h2>
              </qui-list-item-left-content>
              <qui-list-item-right-icon><qui-icon icon="chevronRight" /></qui-list-item-right-icon>
            </qui-list-item>
          }
        </div>
      </app-generic-skeleton-container>
    </qui-shell-container>
  `,
})
export class Page02fExampleComponent {
  protected readonly items = [
    'insurance',
    'car-registration',
    'early-settlement',
    'see-drivers',
    'e-statements',
    'secondary-lease',
    'ownership',
    ...Array.from({ length: 4 }, () => 'transactions'),
  ];
}
