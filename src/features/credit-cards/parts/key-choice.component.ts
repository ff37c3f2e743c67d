/*
 * Lets the customer pick any number of options by tapping chips. The choice lives in `keys`, which
 * the parent binds both ways: `has` reads it to mark the chips, and `toggle` writes it back. The
 * first chip empties it and counts as pressed whenever nothing is chosen.
 */
import { ChangeDetectionStrategy, Component, input, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LabelPipe } from '#core/ui/label.pipe';
import type { KeyDescription } from '#shared/reference/reference-lists';

/** Any number of a few options, each on a chip that a tap switches on or off. */
@Component({
  selector: 'app-key-choice',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LabelPipe, TranslatePipe],
  template: `
    <fieldset>
      <legend>{{ label() | translate }}</legend>
      <button type="button" [attr.aria-pressed]="!keys().length" (click)="keys.set([])">
        {{ allText() | translate }}
      </button>
      @for (option of options(); track option.key) {
        <button
          type="button"
          [attr.aria-pressed]="has(option)"
          [attr.data-test]="'filter-' + option.key"
          (click)="toggle(option)"
        >
          {{ option.description | label }}
        </button>
      }
    </fieldset>
  `,
  styles: `
    fieldset {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
      margin: 0;
      padding: 0;
      border: 0;
    }
    legend {
      margin-block-end: var(--space-2);
      padding: 0;
      color: var(--ink-600);
      font-size: var(--text-s);
    }
    button {
      min-block-size: 2.5rem;
      padding-inline: var(--space-4);
      border: 1px solid var(--sand-200);
      border-radius: var(--radius-full);
      font-size: var(--text-s);
    }
    [aria-pressed='true'] {
      border-color: var(--sea-900);
      background: var(--sea-900);
      color: var(--sand-0);
    }
  `,
})
export class KeyChoiceComponent {
  readonly label = input.required<string>();
  /** The key of the first chip, which stands for no choice. */
  readonly allText = input.required<string>();
  /**
   * Each toggle starts from these options, so a key in `keys` that matches none of them is dropped
   * by the next one.
   */
  readonly options = input.required<readonly KeyDescription[]>();
  /** In the order of the options. */
  readonly keys = model.required<readonly string[]>();

  protected has({ key = '' }: KeyDescription): boolean {
    return this.keys().includes(key);
  }

  /**
   * Keeps an option when exactly one of two things holds: it was on, or it is the tapped one. With
   * options A, B, C and only C on, tapping A gives A and C; tapping A again leaves C.
   */
  protected toggle(tapped: KeyDescription): void {
    // Going through the options keeps their order, whatever the order of the taps. The model gets
    // a new array, because changing the old one in place would not notify anyone.
    this.keys.set(
      this.options()
        .filter((option) => this.has(option) !== (option === tapped))
        .map(({ key = '' }) => key),
    );
  }
}
