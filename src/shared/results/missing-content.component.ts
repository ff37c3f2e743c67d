import { ChangeDetectionStrategy, Component, input } from '@angular/core';

/** Stands in the place of what is not there: why that is and, placed inside, what can be done about it. */
@Component({
  selector: 'app-missing-content',
  changeDetection: ChangeDetectionStrategy.OnPush,
  host: { role: 'status' },
  template: `
    <h2>{{ heading() }}</h2>
    @if (text(); as text) {
      <p>{{ text }}</p>
    }
    <ng-content />
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
      justify-items: center;
      padding-block: 12cqb var(--space-8);
      text-align: center;
    }

    h2 {
      font-size: var(--text-m);
    }

    p {
      max-inline-size: 18rem;
      color: var(--ink-600);
      font-size: var(--text-s);
    }
  `,
})
export class MissingContentComponent {
  readonly heading = input.required<string>();
  readonly text = input<string>();
}
