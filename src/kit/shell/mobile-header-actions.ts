import { ChangeDetectionStrategy, Component, computed, Directive, input } from '@angular/core';

import { QuiPortalComponent } from './portal.component';

/** Shows its content in one slot of a page header. */
@Directive()
abstract class HeaderAction {
  protected abstract readonly slotId: string;
  /** The id of the header that is meant; without one it is the header that has no id. */
  readonly headerId = input<string>();

  protected readonly selector = computed(() => {
    const header = this.headerId() ? `[id="${this.headerId()}"]` : ':not([id])';
    return `qui-mobile-header${header} [id="${this.slotId}"]`;
  });
}

const template = `<qui-portal [selector]="selector()"><ng-content /></qui-portal>`;

@Component({
  selector: 'qui-mobile-header-left-action',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiPortalComponent],
  template,
})
export class QuiMobileHeaderLeftActionComponent extends HeaderAction {
  protected readonly slotId = 'left-action';
}

@Component({
  selector: 'qui-mobile-header-center-action',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiPortalComponent],
  template,
})
export class QuiMobileHeaderCenterActionComponent extends HeaderAction {
  protected readonly slotId = 'center-action';
}

@Component({
  selector: 'qui-mobile-header-right-action',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiPortalComponent],
  template,
})
export class QuiMobileHeaderRightActionComponent extends HeaderAction {
  protected readonly slotId = 'right-action';
}
