import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { FileModel } from '#core/ui/file-model';

/** Documents as the bank takes them with a request: the name as key, and the data URL. */
export const attachmentsOf = (files: readonly (FileModel | undefined)[]): KeyDescriptionResponse[] =>
  files.map((file) => new KeyDescriptionResponse({ key: file?.fileName, description: file?.fileContent }));
