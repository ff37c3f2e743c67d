import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  Directive,
  input,
  ViewEncapsulation,
} from '@angular/core';

import { QuiPressDirective } from '../press/press.directive';

/** The icon or picture at the start of a row. */
@Directive({
  selector: 'qui-list-item-left-icon',
  host: { class: 'qui-list-item__content qui-list-item__content-icon qui-list-item__content-icon--left' },
})
export class QuiListItemLeftIconDirective {}

/** What a row is about. */
@Directive({
  selector: 'qui-list-item-left-content',
  host: { class: 'qui-list-item__content qui-list-item__content-content qui-list-item__content-content--left' },
})
export class QuiListItemLeftContentDirective {}

/** The value at the end of a row. */
@Directive({
  selector: 'qui-list-item-right-content',
  host: { class: 'qui-list-item__content qui-list-item__content-content qui-list-item__content-content--right' },
})
export class QuiListItemRightContentDirective {}

/** The icon at the end of a row. */
@Directive({
  selector: 'qui-list-item-right-icon',
  host: { class: 'qui-list-item__content qui-list-item__content-icon qui-list-item__content-icon--right' },
})
export class QuiListItemRightIconDirective {}

/** One row of a menu, a list or a summary. */
@Component({
  selector: 'qui-list-item',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  host: { class: 'qui-component qui-list-item', '[class.is-disabled]': 'isDisabled()' },
  template: `
    <ng-content select="qui-list-item-left-icon" />
    <ng-content select="qui-list-item-left-content" />
    <ng-content select="qui-list-item-right-content" />
    <ng-content select="qui-list-item-right-icon" />
    <ng-content />
  `,
  styleUrl: './list-item.component.scss',
})
export class QuiListItemComponent {
  readonly isDisabled = input(false, { transform: booleanAttribute });
}

// The compiler finds the parts of the list only where the list itself stands.
export { QuiPressDirective };
export const QuiListItemModule = [
  QuiListItemComponent,
  QuiListItemLeftIconDirective,
  QuiListItemLeftContentDirective,
  QuiListItemRightContentDirective,
  QuiListItemRightIconDirective,
  QuiPressDirective,
] as const;
