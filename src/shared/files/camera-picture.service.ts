import { HttpBackend, HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';

import { FileModel } from '#core/ui/file-model';
import { NotificationService } from '#core/ui/notification.service';
import type { FeatureError } from '#native/base/feature-result';
import {
  type CameraOptions,
  CameraService,
  PictureEncoding,
  PictureMedia,
  PictureSource,
} from '#native/camera/camera.service';

const PICTURE_OPTIONS: CameraOptions = {
  allowEdit: false,
  correctOrientation: true,
  encodingType: PictureEncoding.JPEG,
  quality: 50,
  saveToPhotoAlbum: false,
};

/** What the phone says when the customer closes the camera or the gallery without a picture. */
const CLOSED = /cancel|no image selected/i;

/** Pictures from the phone's camera or gallery, in the form that uploads take. */
@Injectable({ providedIn: 'root' })
export class CameraPictureService {
  private readonly camera = inject(CameraService);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  // Straight to the backend: a file of the phone is no call to the bank.
  private readonly http = new HttpClient(inject(HttpBackend));

  /** Nothing when the customer takes none. Where the phone lets the app use no camera or gallery, a notice says what helps. */
  async takePicture(source: PictureSource): Promise<FileModel | undefined> {
    try {
      return await this.getPictureBase64(source);
    } catch (failure) {
      const refusal = source === PictureSource.CAMERA ? 'common.device.no_camera' : 'common.device.no_gallery';
      if (!CLOSED.test(String((failure as FeatureError).data)))
        this.notifications.danger({ description: this.translate.instant(refusal) });
      return undefined;
    }
  }

  /** The picture with its content as a data URL; nothing when the camera gave none. Fails when the customer cancels. */
  async getPictureBase64(sourceType = PictureSource.CAMERA): Promise<FileModel | undefined> {
    const { data } = await firstValueFrom(this.camera.getPictureBase64({ ...PICTURE_OPTIONS, sourceType }));
    if (!data) return undefined;
    return Object.assign(new FileModel(data), { file: this.appConvertBase64ToBlob(data) });
  }

  /** The picture without a readable content, for when only the bytes matter. */
  async getCameraPicture(sourceType = PictureSource.CAMERA): Promise<FileModel> {
    const options = { ...PICTURE_OPTIONS, mediaType: PictureMedia.PICTURE, sourceType };
    const { data: address } = await firstValueFrom(this.camera.getPictureURI(options));
    try {
      const file = await firstValueFrom(this.http.get(address, { responseType: 'blob' }));
      return Object.assign(new FileModel('', file.size), { file });
    } catch (error) {
      console.error('The picture could not be read', error);
      throw error;
    }
  }

  /** The bytes of a data URL. */
  appConvertBase64ToBlob(dataUrl: string): Blob {
    const [header, payload = ''] = dataUrl.split(',');
    const text = header.includes('base64') ? atob(payload) : decodeURIComponent(payload);
    const type = /:([^;]*)/.exec(header)?.[1] ?? '';
    return new Blob([Uint8Array.from(text, (character) => character.charCodeAt(0))], { type });
  }

  activateMock(): void {
    this.camera.activateMock();
  }
}
