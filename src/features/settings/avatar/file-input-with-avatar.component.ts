/*
 * Shows the current picture and lets the customer try another in a sheet before anything is kept.
 * Opening copies the facade's avatar into three signals, picks and photos change those signals,
 * and the computed choice is what saving hands back to the facade. A photo in customImage outranks
 * the character and colour indexes.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { PictureSource } from '#native/camera/camera.service';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

import { AvatarChoiceFacade } from './avatar-choice.facade';
import { AvatarPictureComponent } from './avatar-picture.component';
import { type Avatar, characters, colors } from './avatars';

/** The profile picture, and the sheet in which another one is chosen. */
@Component({
  selector: 'app-file-input-with-avatar',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AvatarPictureComponent, GenericHubContainerComponent, QuiIconsModule, TranslatePipe],
  templateUrl: './file-input-with-avatar.component.html',
  styleUrl: './file-input-with-avatar.component.scss',
})
export class FileInputWithAvatarComponent {
  protected readonly facade = inject(AvatarChoiceFacade);
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  protected readonly characters = characters;
  protected readonly colors = colors;
  protected readonly sources = [
    { source: PictureSource.PHOTOLIBRARY, icon: 'gallery', text: 'file_input.gallery' },
    { source: PictureSource.CAMERA, icon: 'camera', text: 'file_input.camera' },
  ];

  protected readonly selectedCharacterIndex = signal(0);
  protected readonly selectedColorIndex = signal(0);
  protected readonly customImage = signal<Avatar | undefined>(undefined);
  protected readonly choice = computed(
    () =>
      this.customImage() ?? {
        character: characters[this.selectedCharacterIndex()],
        color: colors[this.selectedColorIndex()],
      },
  );

  constructor() {
    this.facade.getAvatar();
  }

  /** The sheet begins with the picture that the customer has. */
  protected open(): void {
    // The avatar must be an object by now, because the in operator throws on undefined.
    const { avatar } = this.facade;
    this.customImage.set('photo' in avatar ? avatar : undefined);
    if ('character' in avatar) {
      // indexOf gives -1 for a value outside the list, and Math.max turns that into the first
      // entry. The colour of firstAvatar, for example, is not in colors, so the sheet opens on
      // colour 0.
      this.selectedCharacterIndex.set(Math.max(0, characters.indexOf(avatar.character)));
      this.selectedColorIndex.set(Math.max(0, colors.indexOf(avatar.color)));
    }
    this.hub().openHub();
  }

  protected doSelectCharacter(index: number): void {
    // Without this the photo would go on hiding the picked character.
    this.customImage.set(undefined);
    this.selectedCharacterIndex.set(index);
  }

  protected async takePhoto(source: PictureSource): Promise<void> {
    const photo = await this.facade.takePhoto(source);
    // Without a photo the earlier choice stays.
    if (photo) this.customImage.set(photo);
  }

  protected doSave(): void {
    // Compared by reference: open() puts the facade's own photo object into customImage, so an
    // untouched photo is not sent again.
    if (this.choice() !== this.facade.avatar) this.facade.updateAvatar(this.choice());
    this.hub().closeHubWithAnimation();
  }
}
