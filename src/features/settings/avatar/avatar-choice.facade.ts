/*
 * Loads, shows and stores the profile picture, which is either a photo or a character with a
 * colour. `getAvatar` fetches both kinds and prefers the photo, `updateAvatar` shows a new choice
 * and then posts it, and `takePhoto` only prepares a photo for the caller. Loading and updating
 * share the `loading` subscription, which lets either of them stop an older load.
 */
import { ErrorHandler, inject, Injectable, signal } from '@angular/core';
import { concatMap, firstValueFrom, forkJoin, map, type Observable, of, Subscription } from 'rxjs';

import { type AvatarImageDto, AvatarImageRequest } from '#api/records/common/images';
import { AppFileService } from '#core/ui/app-file.service';
import { PictureSource } from '#native/camera/camera.service';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';
import { CameraPictureService } from '#shared/files/camera-picture.service';
import { resizePicture } from '#shared/files/resize-picture';
import { CustomerFacade } from '#shared/session/customer-facade';

import { type Avatar, firstAvatar } from './avatars';

const optimizeImages = { maxWidth: 1240, maxHeight: 1754 };
const MAX_SIZE_BYTES = 524_288;

class AvatarChoiceState {
  readonly avatar = signal<Avatar>(firstAvatar);
  /**
   * `Subscription.EMPTY` is already closed, so the first `unsubscribe` does nothing and no null
   * check is needed.
   */
  loading = Subscription.EMPTY;
}

/** The customer's profile picture. A failure to load or save it gives a notice and leaves the picture as it is. */
@Injectable({ providedIn: 'root' })
export class AvatarChoiceFacade extends CustomerFacade<AvatarChoiceState> {
  private readonly camera = inject(CameraPictureService);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly files = inject(AppFileService);
  private readonly usersApi = inject(UsersPrivateApi);

  constructor() {
    super(() => new AvatarChoiceState());
  }

  get avatar(): Avatar {
    return this.state.avatar();
  }

  getAvatar(): void {
    // Held in a constant, so a late answer goes to the state that asked for it, even if
    // `this.state` is another object by then.
    const { state } = this;
    state.loading.unsubscribe();
    // Emits once both requests are complete; if one fails, the answer of the other is dropped.
    state.loading = forkJoin([this.getAvatarResource(), this.getAvatarCharacter()])
      .pipe(
        concatMap(([photo, { path, color }]): Observable<Avatar> => {
          // A body that is not an image does not count as a photo, and the character is used
          // instead.
          if (photo?.type.startsWith('image/')) return this.read(photo);
          // A character without a colour borrows that of `firstAvatar`. Without a path,
          // `firstAvatar` is taken whole, even if a colour came.
          return of(path ? { character: path, color: color ?? firstAvatar.color } : firstAvatar);
        }),
      )
      .subscribe({
        next: (avatar) => state.avatar.set(avatar),
        error: (failure) => this.errorHandler.handleError(failure),
      });
  }

  /** Shows the choice at once. A stored picture that is still on its way would cover it. */
  updateAvatar(avatar: Avatar): void {
    this.state.loading.unsubscribe();
    this.state.avatar.set(avatar);
    const body = new AvatarImageRequest(
      'photo' in avatar
        ? { base64File: avatar.photo.split(',')[1], contentType: 'image/jpeg' }
        : { path: avatar.character, color: avatar.color },
    );
    this.postAvatarResource(body).subscribe({ error: (failure) => this.errorHandler.handleError(failure) });
  }

  /** The customer's photo, if there is one. */
  getAvatarResource(): Observable<Blob | undefined> {
    return this.usersApi.getAvatar();
  }

  getAvatarCharacter(): Observable<AvatarImageDto> {
    return this.usersApi.getAvatarDetails();
  }

  postAvatarResource(body: AvatarImageRequest): Observable<unknown> {
    return this.usersApi.postAvatar({ body });
  }

  /** A JPEG that the bank takes, or nothing when there is no picture. */
  async takePhoto(source: PictureSource): Promise<Avatar | undefined> {
    const picture = await this.camera.takePicture(source);
    if (!picture?.file) return undefined;
    let photo = await resizePicture(picture.file, optimizeImages);
    // Runs only if the first result is above 524,288 bytes. It tries quality 0.7, then 0.6, down
    // to 0.1 at the lowest, and stops at the first photo that fits.
    for (let tenths = 7; tenths > 0 && photo.size > MAX_SIZE_BYTES; tenths--) {
      // Starts from the original file each time, so the losses of earlier rounds don't add up.
      photo = await resizePicture(picture.file, { ...optimizeImages, quality: tenths / 10 });
    }
    return firstValueFrom(this.read(photo));
  }

  private read(photo: Blob): Observable<Avatar> {
    return this.files.readFile(photo).pipe(map(({ fileContent }) => ({ photo: fileContent })));
  }
}
