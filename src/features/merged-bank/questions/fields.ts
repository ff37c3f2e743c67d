import { TitleCasePipe } from '@angular/common';
import { computed, effect, inject, untracked } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { EMPTY, forkJoin, map, Observable, tap } from 'rxjs';

import { QuiSelectFieldModel } from '#kit/forms/models/option-list-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiRadioFieldModel, type QuiRadioOption } from '#kit/forms/models/radio-field.model';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { type QuiValidator } from '#kit/forms/models/validation';
import { nationalIdRules } from '#shared/forms/credential-rules';
import { type PageLoad, pageLoad } from '#shared/page/page-load';
import { codeField, offerCodes } from '#shared/reference/code-field';
import { type KeyDescription } from '#shared/reference/reference-lists';

import { NO, YES } from './answers';
import { QUESTION_TEXTS } from './question-texts';

const { maxLength, minLength, onlyNumbers, required } = QuiValidators;

export const textField = (label: string, ...validators: QuiValidator[]) =>
  new QuiTextFieldModel({ label: translated(label), validators: [required, ...validators] });

export const digitsField = (label: string, least: number, most = least) =>
  textField(label, onlyNumbers, minLength(least), maxLength(most));

export const idField = (label: string) =>
  new QuiTextFieldModel({ label: translated(label), validators: nationalIdRules });

/** Gives a field the words that it shows while it is empty. */
export function hinted<Field extends { placeholder: string }>(field: Field, text: string): Field {
  field.placeholder = inject(TranslateService).instant(text);
  return field;
}

export const EMPTY_TEXT = 'private.activateAccount.inputs.common.emptyText';

export const choiceField = (label: string) => codeField(label, EMPTY_TEXT);

/** The same on the pages that only a customer of the merged bank sees. */
export const mergedBankChoice = (label: string) => codeField(label, 'private.tundraActivateAccount.details.select_one');

/** Occupations show with a capital at each word, however the bank writes them. */
export const inTitleCase = map((list: KeyDescription[]) =>
  list.map(({ key, description }) => ({ key, description: new TitleCasePipe().transform(description ?? '') })),
);

/** Yes or no, and further answers by their codes and text keys. */
export function yesNoField(label: string, more: Record<string, string> = {}) {
  const translate = inject(TranslateService);
  const texts = inject(QUESTION_TEXTS);
  const options = {
    [YES]: texts.yes,
    [NO]: texts.no,
    ...more,
  };
  return new QuiRadioFieldModel<QuiRadioOption<string>, string>({
    label: translated(label),
    data: Object.entries(options).map(([value, key]) => ({ value, text: translate.instant(key) as string })),
    validators: [required],
  });
}

type CodeField = QuiSelectFieldModel<KeyDescription, string>;

/** The list of `child` for whatever `parent` holds. Another choice there empties the child; the first one keeps it. */
export function dependentList(
  parent: CodeField,
  child: CodeField,
  list: (code: string) => Observable<KeyDescription[]>,
): PageLoad<KeyDescription[]> {
  const load = pageLoad(
    () => (parent.value ? list(parent.value).pipe(tap((codes) => offerCodes(child, codes))) : EMPTY),
    { isLazy: true },
  );
  const chosen = computed(() => parent.value);
  let before: string | undefined;
  effect(() => {
    const code = chosen();
    untracked(() => {
      if (before) child.value = undefined;
      before = code;
      child.setData([]);
      load.retry();
    });
  });
  return load;
}

/** Gives each field its list, once all have come. */
export const loadLists = (...pairs: [CodeField, Observable<KeyDescription[]>][]): Observable<KeyDescription[][]> =>
  forkJoin(pairs.map(([, list$]) => list$)).pipe(
    tap((lists) => lists.forEach((list, index) => offerCodes(pairs[index][0], list))),
  );
