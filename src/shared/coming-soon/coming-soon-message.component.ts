/*
 * Lays out a centred picture, heading and paragraph from its inputs, with a fixed image if the
 * path is missing or empty.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';

/** A picture above two lines of text. */
@Component({
  selector: 'app-coming-soon-message',
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <img alt="" [src]="imgPath() || 'assets/images/OrlaLogo.svg'" />
    <h2>{{ title() }}</h2>
    <p>{{ subtitle() }}</p>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
      justify-items: center;
      padding-block: 16vh var(--space-8);
      text-align: center;
    }

    img {
      inline-size: 5rem;
      margin-block-end: var(--space-4);
    }

    p {
      max-inline-size: 20rem;
      color: var(--ink-600);
    }
  `,
})
export class ComingSoonMessageComponent {
  /** Without one there is the bank's logo. */
  readonly imgPath = input<string>();
  /**
   * Shown as it comes, without translation. If it is missing, the heading stays in the page but is
   * empty.
   */
  readonly title = input<string>();
  readonly subtitle = input<string>();
}
