import type { TranslateService } from '@ngx-translate/core';
import { from, type Observable, switchMap } from 'rxjs';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextareaFieldModel, QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import type { ApiConfiguration } from '#shared/environment/environment.types';

import type { ApiConfigurationFacade } from './api-configuration.facade';

/** Which API the app talks to, and what went wrong in this run. */
export class ConfigurationFormModel extends QuiFormModel {
  readonly configuration: QuiDropdownFieldModel<ApiConfiguration, string>;
  readonly api: QuiTextFieldModel;
  readonly log: QuiTextareaFieldModel;

  /** A label that is read before the panel's texts are there would stay a key. */
  constructor(translate: TranslateService, facade: ApiConfigurationFacade, textsReady: Promise<void>) {
    super();
    const text = (key: string): Observable<string> => from(textsReady).pipe(switchMap(() => translate.stream(key)));
    const current = facade.currentConfiguration.value;
    this.configuration = new QuiDropdownFieldModel<ApiConfiguration, string>({
      label: text('common.configuration.configuration'),
      data: [...(facade.configurations.value ?? [])],
      valueGetter: ({ id }) => id,
      textGetter: ({ description }) => description,
      defaultValue: current?.id,
    });
    this.api = new QuiTextFieldModel({
      label: text('common.configuration.api'),
      validators: [QuiValidators.required],
      disabled: true,
    });
    this.log = new QuiTextareaFieldModel({ label: text('common.configuration.log') });
    this.init();
    this.showApi(current);
  }

  /** An address that comes with the configuration cannot be typed over. */
  showApi(configuration: ApiConfiguration | undefined): void {
    const api = configuration?.api ?? '';
    this.api.value = api;
    this.api.disabled = api !== '';
  }
}
