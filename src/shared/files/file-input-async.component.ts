import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  input,
  linkedSignal,
  output,
  untracked,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { concatMap, firstValueFrom, type Observable, of } from 'rxjs';

import { AppFileService } from '#core/ui/app-file.service';
import { FileModel, FileType } from '#core/ui/file-model';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFileUploadFieldModule } from '#kit/forms/file-upload-field/file-upload-field.component';
import { QuiFileFieldModel } from '#kit/forms/models/file-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import type { QuiValidator } from '#kit/forms/models/validation';
import { QuiLoaderService } from '#kit/overlays/loader/loader.service';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { PictureSource } from '#native/camera/camera.service';

import { type MenuRow } from '../menu/menu-list.component';
import { OptionsSheetComponent } from '../menu/options-sheet.component';
import { Wording } from '../wording/wording';
import { CameraPictureService } from './camera-picture.service';
import { type FileRules, hasWrongKind, isTooLarge, takesPhotos } from './file-rules';
import { resizePicture } from './resize-picture';

/** Large enough to read a document, small enough for the bank. */
const PHOTO_LIMITS = { maxWidth: 2000, maxHeight: 2000 };

type Way = 'camera' | 'gallery' | 'files' | 'remove';

const PHOTO_WAYS: MenuRow<Way>[] = [
  { id: 'camera', icon: 'camera', text: 'file_input.camera' },
  { id: 'gallery', icon: 'gallery', text: 'file_input.gallery' },
];
const REMOVAL: MenuRow<Way> = { id: 'remove', icon: 'trash', text: 'file_input.remove', isDestructive: true };

export class FileInputAsyncFormModel extends QuiFormModel {
  readonly fileField = new QuiFileFieldModel();

  constructor() {
    super();
    this.init();
  }
}

/** Takes one document: a new photo, a picture from the gallery or a file. */
@Component({
  selector: 'app-lattice-file-input-async',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [OptionsSheetComponent, QuiFileUploadFieldModule, QuiIconsModule, QuiTextModule],
  host: { '[id]': 'internalId()' },
  templateUrl: './file-input-async.component.html',
})
export class FileInputAsyncComponent {
  private readonly cameraPictures = inject(CameraPictureService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly files = inject(AppFileService);
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;
  private readonly loader = inject(QuiLoaderService);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  private readonly hub = viewChild.required(OptionsSheetComponent);

  /** What the screen calls this input, where it has several. */
  readonly internalId = input<string>();
  readonly label = input('');
  readonly placeholder = input('');
  readonly canUpload = input(true);
  readonly validators = input<readonly QuiValidator[]>([]);
  readonly accept = input('');
  readonly allowedExtensions = input<readonly string[]>();
  readonly maxFileSize = input<number>();
  /** The key of the text that refuses a larger file. */
  readonly tooLargeText = input('common.error_max_file_size');
  /** What `change` reported before and a facade has kept, so that it is still there after Back. */
  readonly kept = input<FileModel | null>();

  /** The document that was taken; without a `file` once it was removed. */
  // eslint-disable-next-line @angular-eslint/no-output-native -- callers know it by this name
  readonly change = output<FileModel>();

  protected readonly form = new FileInputAsyncFormModel();
  private readonly document = linkedSignal(() => {
    const kept = this.kept();
    return kept?.file || kept?.fileContent ? kept : undefined;
  });
  private readonly rules = computed<FileRules>(() => ({
    accept: this.accept(),
    allowedExtensions: this.allowedExtensions(),
    maxFileSize: this.maxFileSize(),
  }));
  private readonly canTakePhotos = computed(() => takesPhotos(this.rules()));
  protected readonly ways = computed((): MenuRow<Way>[] => [
    ...(this.canTakePhotos() ? PHOTO_WAYS : []),
    { id: 'files', icon: 'folder', text: 'file_input.files' },
    ...(this.fileUploaded ? [REMOVAL] : []),
  ]);
  /** Lets the next click through to the phone's own chooser. */
  private isChoosing = false;

  constructor() {
    const { fileField } = this.form;
    effect(() => {
      fileField.label = this.label();
      fileField.placeholder = this.placeholder();
      fileField.accept = this.accept() || (this.allowedExtensions() ?? []).map((extension) => `.${extension}`).join();
      fileField.disabled = !this.canUpload();
      // Opening the sheet blurs the field, but the customer has not finished with it.
      fileField.validators = this.hub().isOpen() ? [] : this.validators();
    });
    effect(() => {
      this.kept();
      untracked(() => this.keep(this.document()));
    });
    fileField.valueChange$.pipe(takeUntilDestroyed()).subscribe((file) => {
      if (file) this.takeCovered(this.files.readFile(file));
    });
  }

  /** Whether a document was taken. */
  get fileUploaded(): boolean {
    return !!this.document();
  }
  get fileDocument(): FileModel | undefined {
    return this.document();
  }

  openCameraSelector(): void {
    void this.takePicture(PictureSource.CAMERA);
  }
  openGallerySelector(): void {
    void this.takePicture(PictureSource.PHOTOLIBRARY);
  }
  openFileSelector(): void {
    this.isChoosing = true;
    this.host.querySelector<HTMLInputElement>('input[type=file]')?.click();
    this.isChoosing = false;
  }

  protected choose(way: Way): void {
    if (way === 'camera') this.openCameraSelector();
    else if (way === 'gallery') this.openGallerySelector();
    else if (way === 'files') this.openFileSelector();
    else this.remove();
  }

  private remove(): void {
    this.keep(undefined);
    this.change.emit(new FileModel());
  }

  /** A tap would open the phone's chooser: where there is more to choose from, the sheet comes first. */
  protected press(event: Event): void {
    if (this.isChoosing || !(event.target instanceof HTMLInputElement)) return;
    if (!this.canTakePhotos() && !this.fileUploaded) return;
    event.preventDefault();
    this.hub().open();
  }

  private async takePicture(source: PictureSource): Promise<void> {
    const picture = await this.cameraPictures.takePicture(source);
    if (!picture?.file) return;
    const file = new File([picture.file], 'photo.jpg', { type: picture.mimeType });
    this.takeCovered(of(Object.assign(picture, { file, fileName: file.name })));
  }

  /** A page that went on meanwhile would send the document from before. */
  private takeCovered(chosen$: Observable<FileModel>): void {
    const work = chosen$
      .pipe(concatMap((chosen) => this.take(chosen)))
      // Such as a file that its app has yet to download.
      .subscribe({ error: () => this.refuse(this.translate.instant('file_input.unreadable')) });
    this.loader.waitFor(work);
  }

  private async take(chosen: FileModel): Promise<void> {
    const document = await this.shrink(chosen);
    if (this.destroyRef.destroyed) return;
    const refusal = this.refusalOf(document);
    if (refusal) return this.refuse(refusal);
    this.keep(document);
    this.change.emit(document);
  }

  /** The document that was there before stays. */
  private refuse(reason: string): void {
    this.keep(this.document());
    this.form.fileField.customErrors = reason;
  }

  private keep(document: FileModel | undefined): void {
    this.document.set(document);
    this.form.fileField.customErrors = '';
    this.form.fileField.setValueNoEmit(document ? asFile(document) : null);
  }

  /** Nobody can make a photo smaller by hand. */
  private async shrink(document: FileModel): Promise<FileModel> {
    const { file, fileName, type } = document;
    if (!file || type !== FileType.IMAGE || !isTooLarge(document, this.rules()) || !this.canTakePhotos())
      return document;
    const smaller = await resizePicture(file, PHOTO_LIMITS).catch(() => file);
    const name = fileName.replace(/\.\w+$/, '.jpg');
    return firstValueFrom(this.files.readFile(new File([smaller], name, { type: smaller.type })));
  }

  private refusalOf(document: FileModel): string | undefined {
    const { allowedExtensions = [], maxFileSize = 0 } = this.rules();
    if (hasWrongKind(document, this.rules())) {
      const kinds = allowedExtensions.map((extension) => extension.toUpperCase()).join(', ');
      return this.translate.instant('file_input.wrong_kind', { kinds });
    }
    if (!isTooLarge(document, this.rules())) return undefined;
    const sizes = { fileSize: this.wording.fileSize(document.size), maxFileSize: this.wording.fileSize(maxFileSize) };
    return this.translate.instant(this.tooLargeText(), sizes);
  }
}

/** The field shows a file by its name; a kept document may have come as a blob or as a data URL. */
function asFile({ file, fileName }: FileModel): File {
  return file instanceof File ? file : new File(file ? [file] : [], fileName);
}
