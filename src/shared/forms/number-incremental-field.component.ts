/*
 * Puts a minus and a plus icon beside a number field, all working on the same model. Typing
 * reaches the model through the inner field, while both icons go through `move`, which keeps the
 * stepped value at 0 or above and stops the plus at `max`. The host element is kept to find the
 * input that may take the focus.
 */
import {
  afterNextRender,
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  ElementRef,
  inject,
  input,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { sumOf } from '#shared/money/money';

/** A number that is typed, or stepped down and up. */
@Component({
  selector: 'app-pf-number-incremental-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiNumberFieldModule, TranslatePipe],
  template: `
    <qui-number-field thousandSeparator [model]="model()" />
    <qui-icon
      icon="minus"
      data-test="less"
      [label]="'private.personalFinance.actions.less' | translate"
      (click)="move(-step())"
    />
    <qui-icon
      icon="plus"
      data-test="more"
      [label]="'private.personalFinance.actions.more' | translate"
      (click)="move(step())"
    />
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap; /* with large text the buttons stand below */
      align-items: start;
      gap: var(--space-2);
    }

    qui-number-field {
      flex: 1 1 8rem;
      min-inline-size: 0;
    }

    qui-icon {
      --icon-size: var(--space-10);
      margin-block-start: var(--space-2);
      padding: var(--space-2);
      border-radius: var(--radius-full);
      background: var(--sea-100);
      color: var(--sea-700);
    }
  `,
})
export class PfNumberIncrementalFieldComponent {
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;

  readonly model = input.required<QuiNumberFieldModel>();
  readonly step = input(1);
  /** Where the plus stops. */
  readonly max = input(Infinity);
  /**
   * Read once, after the first render; a later change moves no focus.
   */
  readonly takesFocus = input(false, { transform: booleanAttribute });

  constructor() {
    // The input belongs to the child field and does not exist yet while the constructor runs, so
    // the search waits for the render.
    afterNextRender(() => this.takesFocus() && this.host.querySelector('input')?.focus());
  }

  protected move(change: number): void {
    // A step down past zero lands on it: 3 with a step of 5 gives 0, not -2.
    const value = Math.max(0, sumOf([this.model().value, change]));
    // A plus that would pass `max` is dropped, not cut to it: with a maximum of 100 and a step of
    // 10, 95 stays 95. The minus skips this check, so that a typed 150 can still come down to 140.
    if (change < 0 || value <= this.max()) this.model().value = value;
  }
}
