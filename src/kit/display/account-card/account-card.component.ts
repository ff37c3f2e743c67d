/*
 * Draws a card only when the screen projects a template marked `#frontAccountCardTemplate`. The
 * picture, if there is one, comes first in the markup and the template's content follows it in the
 * same box.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  contentChild,
  input,
  TemplateRef,
  ViewEncapsulation,
} from '@angular/core';

/** The face of a payment card: the card's picture with what the screen writes on it (`#frontAccountCardTemplate`). */
@Component({
  selector: 'qui-account-card',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet],
  host: { class: 'qui-component qui-account-card', '[class.qui-account-card--disabled]': 'disabled()' },
  template: `
    @if (front(); as template) {
      <div class="qui-account-card__front-content">
        @if (backgroundImage(); as image) {
          <div class="qui-account-card__front-image-box">
            <img class="qui-account-card__front-image" alt="" [src]="image" />
          </div>
        }
        <ng-container [ngTemplateOutlet]="template" />
      </div>
    }
  `,
  styleUrl: './account-card.component.scss',
})
export class QuiAccountCardComponent {
  /**
   * The transform lets a bare `disabled` attribute count as true and the string "false" as false.
   * It only switches a class on the host.
   */
  readonly disabled = input(false, { transform: booleanAttribute });
  /** The address of the card's picture. */
  readonly backgroundImage = input<string | null>();
  /**
   * Undefined without a matching template, and then the picture is left out too.
   */
  protected readonly front = contentChild('frontAccountCardTemplate', { read: TemplateRef });
}

export const QuiAccountCardModule = [QuiAccountCardComponent] as const;
