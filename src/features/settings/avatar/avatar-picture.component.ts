/*
 * Turns either shape of an avatar into one image source and an optional background colour for a
 * square, rounded image.
 */
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';

import type { Avatar } from './avatars';

/** A profile picture, as wide as its place. */
@Component({
  selector: 'app-avatar-picture',
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: '<img alt="" [src]="look().source" [style.background-color]="look().color" />',
  styles: `
    :host,
    img {
      display: block;
    }

    img {
      inline-size: 100%;
      aspect-ratio: 1;
      border-radius: 28%;
      object-fit: cover;
    }
  `,
})
export class AvatarPictureComponent {
  readonly avatar = input.required<Avatar>();

  /**
   * A photo has no colour, so the style binding gets undefined and sets no background behind it.
   */
  protected readonly look = computed(() => {
    const avatar = this.avatar();
    return 'photo' in avatar ? { source: avatar.photo } : { source: avatar.character, color: avatar.color };
  });
}
