import { ChangeDetectionStrategy, Component, input, ViewEncapsulation } from '@angular/core';

import { QuiTextComponent } from '../text/text.component';

/** The customer's picture, or the initials of the name while there is none. */
@Component({
  selector: 'qui-avatar',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiTextComponent],
  host: { class: 'qui-component qui-avatar', '[class.qui-avatar--secondary]': "type() === 'secondary'" },
  template: `
    @if (base64Image(); as image) {
      <img class="qui-avatar__image" alt="" [src]="'data:image/*;base64,' + image" />
    } @else if (initials()) {
      <qui-text class="qui-avatar__initials" type="line" fontType="primary-medium" align="center">
        {{ initials() }}
      </qui-text>
    }
  `,
  styleUrl: './avatar.component.scss',
})
export class QuiAvatarComponent {
  /** "secondary" draws the initials in the accent colour. */
  readonly type = input<string>('primary');
  /** The picture's data, without anything before it. */
  readonly base64Image = input<string | null>();
  readonly initials = input<string | null>();
}

export const QuiAvatarModule = [QuiAvatarComponent] as const;
