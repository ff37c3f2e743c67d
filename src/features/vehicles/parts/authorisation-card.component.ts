/*
 * Draws a card with an icon, a heading and whatever lines the parent puts inside. `isValid`
 * decides both the icon and the host's `valid` class, so the two can't disagree.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** An authorisation that is valid or still waited for, with its lines as content. */
@Component({
  selector: 'app-authorisation-card',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule],
  host: { '[class.valid]': 'isValid()' },
  template: `
    <qui-icon [icon]="isValid() ? 'check' : 'i-time'" />
    <strong
      ><bdi>{{ heading() }}</bdi></strong
    >
    <div class="lines"><ng-content /></div>
  `,
  styleUrls: ['./card.scss', './authorisation-card.component.scss'],
})
export class AuthorisationCardComponent {
  readonly heading = input.required<string>();
  /**
   * Valid unless the parent says otherwise.
   */
  readonly isValid = input(true);
}
