import { toChooseFrom } from '#core/http/response';
import { QuiSelectFieldModel } from '#kit/forms/models/option-list-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiAutocompleteFieldModel, QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';
import { type KeyDescription } from '#shared/reference/reference-lists';

const entry = {
  textGetter: ({ description = '' }: KeyDescription) => description,
  valueGetter: ({ key = '' }: KeyDescription) => key,
};

/** A required choice from one of the bank's lists; its value is the code. `emptyText` shows until one is made. */
export const codeField = (label: string, emptyText?: string) =>
  new QuiDropdownFieldModel<KeyDescription, string>({
    ...entry,
    label: translated(label),
    emptyText: emptyText && translated(emptyText),
    validators: [QuiValidators.required],
  });

/** The same for a long list, shown by `app-selector-hub`. */
export const longCodeField = (label: string, { isRequired = true, emptyText = '', searchText = '' } = {}) =>
  new QuiAutocompleteFieldModel<KeyDescription, string>({
    ...entry,
    label: translated(label),
    emptyText: emptyText && translated(emptyText),
    placeholder: searchText && translated(searchText),
    searchBy: 'description',
    validators: isRequired ? [QuiValidators.required] : [],
  });

/** What a list calls a code. */
export const describeCode = (
  list: readonly KeyDescription[] | undefined,
  code: string | undefined,
): string | undefined => list?.find(({ key }) => key === code)?.description;

/**
 * Gives a field its list and the code on file. A code that the list lacks has to be chosen anew. Without a list nobody
 * could answer, so the load that brought it fails, unless the field isn't asked.
 */
export function offerCodes(
  field: QuiSelectFieldModel<KeyDescription, string>,
  list: readonly KeyDescription[],
  code = field.value,
): void {
  field.setData(field.disabled ? list : toChooseFrom(list));
  field.value = list.some(({ key }) => key === code) ? code : undefined;
}
