/*
 * Asks the camera plugin for a picture and answers it as a file address, a native address or a
 * data URL. These requests meet in one private method, which sets the destination and shapes the
 * result; the public methods then adapt only the data where that is needed. Each subscription asks
 * the plugin anew, so subscribing twice to one stream requests two pictures.
 */
import { inject, Injectable } from '@angular/core';
import { map, Observable, of, switchMap } from 'rxjs';

import { FeatureResult } from '../base/feature-result';
import { log, logError } from '../base/log';
import { NativeFeature } from '../base/native-feature';
import { NativePlatform, NativeUtils } from '../base/native-utils';
import { WKWebviewService } from '../files/wkwebview.service';
import type { CameraPlugin } from '../native-host';

/**
 * The form in which the plugin is asked to answer. The number itself goes to the plugin, so
 * renumbering a member changes the request.
 */
export enum PictureDestination {
  DATA_URL = 0,
  FILE_URI = 1,
  NATIVE_URI = 2,
}

export enum PictureEncoding {
  JPEG = 0,
  PNG = 1,
}

export enum PictureMedia {
  PICTURE = 0,
}

export enum PictureSource {
  PHOTOLIBRARY = 0,
  CAMERA = 1,
}

export interface CameraOptions {
  allowEdit?: boolean;
  correctOrientation?: boolean;
  encodingType?: PictureEncoding;
  mediaType?: PictureMedia;
  quality?: number;
  saveToPhotoAlbum?: boolean;
  sourceType?: PictureSource;
  /** Set by the operation. */
  destinationType?: PictureDestination;
}

/** A picture as text. */
export type PictureResult = Omit<FeatureResult<string>, 'message'>;

const dataUrlHeader = 'data:image/jpeg;base64,';

/**
 * The `Record` type makes the compiler demand an entry for every destination that is added. The
 * data URL has its header already, so `getPictureBase64` passes it on unchanged.
 */
const mockPictures: Record<PictureDestination, string> = {
  [PictureDestination.DATA_URL]: `${dataUrlHeader}/9j/4AAQSkZJRgABAQAAAQABAAD/2wBDABsSFBcUERsXFhceHBsgKEIrKCUlKFE6PTBCYFVlZF9VXVtqeJmBanGQc1tdhbWGkJ6jq62rZ4C8ybqmx5moq6T/2wBDARweHigjKE4rK06kbl1upKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKSkpKT/wAARCAAQABADASIAAhEBAxEB/8QAFgABAQEAAAAAAAAAAAAAAAAAAAQF/8QAFhAAAwAAAAAAAAAAAAAAAAAAABNh/8QAFAEBAAAAAAAAAAAAAAAAAAAAA//EABURAQEAAAAAAAAAAAAAAAAAAAAR/9oADAMBAAIRAxEAPwCh9D6Zj6H0SAr/2Q==`,
  [PictureDestination.FILE_URI]: 'content://media/external/images/media/test.png',
  [PictureDestination.NATIVE_URI]: 'asset-library://test.png',
};

const cameraMock: CameraPlugin = {
  getPicture(done, failed, { destinationType }) {
    const picture = mockPictures[destinationType as PictureDestination];
    // Tests the picture and not the destination, because `DATA_URL` is 0 and would count as
    // missing.
    if (!picture) {
      logError('[CAMERA FEATURE MOCK] got photo error');
      return failed(undefined);
    }
    log('[CAMERA FEATURE MOCK] got photo successfully');
    done(picture);
  },
  cleanUp: (done) => done(undefined),
};

/** Takes pictures, or lets the customer pick one. */
@Injectable({ providedIn: 'root' })
export class CameraService extends NativeFeature<'nativePlugins.camera'> {
  readonly objectWindowMockPath = 'nativePlugins.camera';
  protected readonly mock = cameraMock;
  private readonly nativeUtils = inject(NativeUtils);
  private readonly webView = inject(WKWebviewService);

  /** The address of the picture's file. */
  getPicture(options: CameraOptions): Observable<PictureResult> {
    return this.takePicture(options, PictureDestination.FILE_URI, 'URI..');
  }

  /** An address of the picture's file that the web view may load. */
  getPictureURI(options: CameraOptions): Observable<PictureResult> {
    // Read when the method is called, not at the subscription. Without a bridge the platform
    // counts as Android, and the file address stays as it is.
    const isIOS = this.nativeUtils.getPlatformId() === NativePlatform.IOS;
    return this.getPicture(options).pipe(
      switchMap((result) =>
        isIOS ? this.webView.convertFileSrc(result.data).pipe(map((data) => ({ ...result, data }))) : of(result),
      ),
    );
  }

  /** The picture itself, as a data URL. */
  getPictureBase64(options: CameraOptions): Observable<PictureResult> {
    // Bare data such as `AAAA` becomes `data:image/jpeg;base64,AAAA`; text that starts with
    // `data:` is left alone.
    return this.takePicture(options, PictureDestination.DATA_URL, 'base 64').pipe(
      map((result) => ({ ...result, data: asDataUrl(result.data) })),
    );
  }

  getPictureNativeURI(options: CameraOptions): Observable<PictureResult> {
    return this.takePicture(options, PictureDestination.NATIVE_URI, 'native URI..');
  }

  /** Removes the temporary files of earlier pictures. */
  cleanUpCamera(): Observable<FeatureResult> {
    // The result holds the same empty object as `data` and as `message`, since no message of its
    // own is given.
    return this.perform<unknown>('cleanup', (plugin, done, failed) => plugin.cleanUp(() => done({}), failed), {
      requested: '[CAMERA FEATURE] Removing temporary files from camera shots..',
    });
  }

  private takePicture(
    options: CameraOptions,
    destinationType: PictureDestination,
    form: string,
  ): Observable<PictureResult> {
    // Uses `ask` because `perform` would repeat the whole picture in `message`, which
    // `PictureResult` leaves out. `destinationType` comes after the spread, so it wins over one in
    // the caller's options. The replacement only adds dots to the first log line: `base 64`
    // becomes `base 64..`, while `URI..` has them already.
    return this.ask<string>(
      'getPicture',
      (plugin, done, failed) => plugin.getPicture(done, failed, { ...options, destinationType }),
      {
        requested: `[CAMERA FEATURE] getting picture as ${form.replace('64', '64..')}`,
        succeeded: `[CAMERA FEATURE] picture got successfully as ${form}`,
      },
    ).pipe(map((data) => ({ code: '200', operation: 'getPicture', data })));
  }
}

/** A picture from the gallery may already be a data URL, of any type. */
const asDataUrl = (picture: string) => (picture?.startsWith('data:') ? picture : dataUrlHeader + picture);
