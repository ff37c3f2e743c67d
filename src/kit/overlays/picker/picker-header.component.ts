import { ChangeDetectionStrategy, Component, ViewEncapsulation, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiPickerRef } from './picker-ref';

/** The head of a picker's sheet: what is picked, actions of the picker's own, and the way out. */
@Component({
  selector: 'qui-picker-header',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIconComponent, TranslatePipe],
  host: { class: 'qui-picker-header' },
  template: `
    <h2 class="qui-picker-header__title">{{ title() }}</h2>
    <ng-content />
    <qui-icon icon="times" [label]="'qui-component.close' | translate" (click)="ref.close()" />
  `,
  styles: `
    .qui-picker-header {
      display: flex;
      align-items: center;
      gap: var(--sheet-edge);
      padding: var(--space-5) var(--sheet-edge) var(--space-3);

      &__title {
        flex: 1;
        margin: 0;
        font-size: var(--text-l);
        font-weight: 500;
      }
    }
  `,
})
export class QuiPickerHeaderComponent {
  protected readonly ref = inject(QuiPickerRef);

  readonly title = input.required<string>();
}
