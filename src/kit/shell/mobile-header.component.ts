import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  untracked,
  ViewEncapsulation,
} from '@angular/core';

import { QuiIconComponent } from './icon/icon.component';
import { QuiMobileHeaderService, QuiMobileHeaderType } from './mobile-header.service';
import {
  QuiMobileHeaderCenterActionComponent,
  QuiMobileHeaderLeftActionComponent,
  QuiMobileHeaderRightActionComponent,
} from './mobile-header-actions';

/** The page header: a way back, a title and an action. The three action elements fill its slots. */
@Component({
  selector: 'qui-mobile-header',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIconComponent],
  host: { class: 'qui-component qui-mobile-header', '[class.qui-mobile-header--transparent]': 'isTransparent()' },
  templateUrl: './mobile-header.component.html',
  styleUrl: './mobile-header.component.scss',
})
export class QuiMobileHeaderComponent {
  private readonly headerService = inject(QuiMobileHeaderService);
  private readonly page = untracked(() => this.headerService.currentPage());

  readonly title = input<string>();
  /** The name of an icon, shown where there is no title. */
  readonly logo = input<string>();
  /** 1 is the largest look, 3 the usual one of a page. Bind it as a number: `[type]="3"`. */
  readonly type = input<number>();

  protected readonly shownTitle = computed(() => this.title() || this.headerService.titleOf(this.page));
  protected readonly shownLogo = computed(() => this.logo() || this.headerService.logo());
  protected readonly isTransparent = computed(() => this.headerService.type() === QuiMobileHeaderType.Transparent);
  protected readonly variant = computed(() =>
    [1, 2, 3].includes(this.type()!) ? `qui-header--type-${this.type()}` : '',
  );
}

// The compiler finds the parts of the list below only where the list itself stands.
export {
  QuiMobileHeaderCenterActionComponent,
  QuiMobileHeaderLeftActionComponent,
  QuiMobileHeaderRightActionComponent,
};

export const QuiMobileHeaderModule = [
  QuiMobileHeaderComponent,
  QuiMobileHeaderLeftActionComponent,
  QuiMobileHeaderCenterActionComponent,
  QuiMobileHeaderRightActionComponent,
] as const;
