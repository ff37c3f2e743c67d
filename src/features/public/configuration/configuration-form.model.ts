import type { TranslateService } from '@ngx-translate/core';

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

  constructor(translate: TranslateService, facade: ApiConfigurationFacade) {
    super();
    const current = facade.currentConfiguration.value;
    this.configuration = new QuiDropdownFieldModel<ApiConfiguration, string>({
      label: translate.stream('common.configuration.configuration'),
      data: [...(facade.configurations.value ?? [])],
      valueGetter: ({ id }) => id,
      textGetter: ({ description }) => description,
      defaultValue: current?.id,
    });
    this.api = new QuiTextFieldModel({
      label: translate.stream('common.configuration.api'),
      validators: [QuiValidators.required],
      disabled: true,
    });
    this.log = new QuiTextareaFieldModel({ label: translate.stream('common.configuration.log') });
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
