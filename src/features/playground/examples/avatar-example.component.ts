/*
 * Shows the avatar in two sizes, with and without a border. For each entry in groups the template
 * draws it twice, first from an image file and then from base64 data, so both ways can be compared
 * under the same classes. A last avatar shows initials instead of a picture.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiAvatarModule } from '#kit/display/avatar/avatar.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';

import { samplePicture } from '../parts/sample-picture';

@Component({
  selector: 'app-avatar-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiAvatarModule, QuiSeparatorModule, QuiTextModule, TranslatePipe],
  template: `
    @for (group of groups; track group.title) {
      <qui-text class="margin-bottom-xs" fontType="primary-medium">{{ group.title | translate }}</qui-text>
      <qui-text color="secondary" fontSize="xxs">{{ 'playground.avatar.using-img' | translate }}</qui-text>
      <div class="qui-avatar__outer {{ group.classes }}">
        <div class="qui-avatar__mask"><img src="assets/images/lumen/avatar.png" alt="" /></div>
        @if (group.hasAction) {
          <div class="qui-avatar__cta">{{ 'playground.avatar.edit' | translate }}</div>
        }
      </div>
      <qui-separator type="empty" />
      <qui-text color="secondary" fontSize="xxs">{{ 'playground.avatar.using-blob' | translate }}</qui-text>
      <div class="qui-avatar__outer {{ group.classes }}">
        <div class="qui-avatar__mask"><qui-avatar [base64Image]="avatarBase64" /></div>
      </div>
      <qui-separator />
    }
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.avatar.initials' | translate }}</qui-text>
    <qui-avatar initials="NM" />
  `,
})
export class AvatarExampleComponent {
  /**
   * One picture serves all groups, so the base64 avatars differ only by their classes.
   */
  protected readonly avatarBase64 = samplePicture;
  /**
   * The classes go on the outer element of both avatars in a group. Titles are translation keys
   * and also what the loop tracks, so each must be unique. Only the entry with hasAction gets the
   * edit label, and only on its image-file avatar; in the others the property is undefined and the
   * block is skipped.
   */
  protected readonly groups = [
    { title: 'playground.avatar.size-m', classes: 'qui-avatar--size-m' },
    { title: 'playground.avatar.size-s', classes: 'qui-avatar--size-s' },
    { title: 'playground.avatar.bordered-m', classes: 'qui-avatar--size-m qui-avatar--bordered', hasAction: true },
    { title: 'playground.avatar.bordered-s', classes: 'qui-avatar--size-s qui-avatar--bordered' },
  ];
}
