/** The kinds of documents, each named by what its MIME types contain. */
export enum FileType {
  IMAGE = 'IMAGE',
  OTHER = 'OTHER',
}

/** One document in memory, as upload forms carry it. */
export class FileModel {
  fileName = '';
  /** What the document was read from, when there is such a thing. */
  file?: File | Blob;

  /** The content is a data URL when `AppFileService` read it; uploads take what follows its comma. */
  constructor(
    readonly fileContent = '',
    private readonly givenSize = 0,
  ) {}

  /** In bytes. */
  get size(): number {
    return this.file?.size || this.givenSize;
  }

  get mimeType(): string {
    // Some device plug-ins put an object with the type where the type belongs.
    const type = this.file?.type as string | { type: string } | undefined;
    const attached = typeof type === 'object' ? type.type : type;
    return attached || this.fileContent.slice(0, Math.max(this.fileContent.lastIndexOf('base64,'), 0));
  }

  get type(): FileType {
    const mimeType = this.mimeType.toUpperCase();
    return Object.values(FileType).find((type) => mimeType.includes(type)) ?? FileType.OTHER;
  }
}
