import type { FileModel } from '#core/ui/file-model';

/** What an input takes. Absent means anything. */
export interface FileRules {
  /** Without dots, such as "pdf". */
  readonly allowedExtensions?: readonly string[];
  /** For the phone's own chooser: types and endings, such as "image/png, .pdf". */
  readonly accept?: string;
  /** In bytes. */
  readonly maxFileSize?: number;
}

/** Whether a photo, which is always a JPEG, could be taken. */
export function takesPhotos({ allowedExtensions, accept }: FileRules): boolean {
  const kinds = allowedExtensions?.join() || accept;
  return !kinds || /jpe?g|image\/\*/i.test(kinds);
}

export function isTooLarge({ size }: FileModel, { maxFileSize }: FileRules): boolean {
  return !!maxFileSize && size > maxFileSize;
}

export function hasWrongKind({ fileName }: FileModel, { allowedExtensions }: FileRules): boolean {
  const extension = fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase();
  return !!allowedExtensions?.length && !allowedExtensions.some((allowed) => allowed.toLowerCase() === extension);
}
