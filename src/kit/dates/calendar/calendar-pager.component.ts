import { ChangeDetectionStrategy, Component, output, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** The row above a page of a calendar: its titles between two arrows. */
@Component({
  selector: 'qui-calendar-pager',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIconsModule, TranslatePipe],
  host: { class: 'qui-calendar-pager' },
  template: `
    <qui-icon icon="chevronLeft" [label]="'qui-component.datepicker.previous' | translate" (click)="turned.emit(-1)" />
    <ng-content />
    <qui-icon icon="chevronRight" [label]="'qui-component.datepicker.next' | translate" (click)="turned.emit(1)" />
  `,
  styles: `
    .qui-calendar-pager {
      display: flex;
      align-items: center;
      gap: var(--space-2);

      &__title {
        flex: 1;
        min-block-size: 2.5rem;
        border: 0;
        border-radius: var(--radius-s);
        background: none;
        color: inherit;
        font: 500 var(--text-m) var(--font);
        cursor: pointer;

        @media (hover: hover) {
          &:hover {
            background: var(--sand-100);
          }
        }
      }
    }
  `,
})
export class QuiCalendarPagerComponent {
  /** One page on or one back. */
  readonly turned = output<1 | -1>();
}
