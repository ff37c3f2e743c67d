import { ChangeDetectionStrategy, Component, DestroyRef, inject, output, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { catchError, NEVER, take } from 'rxjs';

import { Transition } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';
import { Journeys } from '#core/flows/provide-flows';
import { playground } from '#features/playground/playground.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiDropdownFieldComponent } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldComponent } from '#kit/forms/text-field/text-field.component';
import { QuiTextareaFieldComponent } from '#kit/forms/textarea-field/textarea-field.component';
import { exportDefaultLocales } from '#kit/services/export-texts';
import { QuiTranslationService } from '#kit/services/translation.service';
import { AppService } from '#shared/application/app.service';
import { AppConfigFileService } from '#shared/application/app-config-file';
import { ApplicationFacade } from '#shared/application/application.facade';
import { environment } from '#shared/environment/environment';
import { AppErrorMonitoringService } from '#shared/errors/app-error-monitoring.service';

import { ApiConfigurationFacade } from './api-configuration.facade';
import { ConfigurationFormModel } from './configuration-form.model';

const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

/** For testers and developers: the API, the showcase, the texts and the errors of this run. */
@Component({
  selector: 'app-configuration',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    QuiButtonModule,
    QuiDropdownFieldComponent,
    QuiTextareaFieldComponent,
    QuiTextFieldComponent,
    TranslatePipe,
  ],
  templateUrl: './configuration.component.html',
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
    }

    .versions {
      display: grid;
      grid-template-columns: 1fr auto;
      gap: var(--space-2);
      color: var(--ink-600);
      font-size: var(--text-s);
      text-align: start;
    }
  `,
})
export class ConfigurationComponent {
  private readonly apiConfiguration = inject(ApiConfigurationFacade);
  private readonly appService = inject(AppService);
  private readonly application = inject(ApplicationFacade);
  private readonly errorLog = inject(AppErrorMonitoringService);
  private readonly flowManager = inject(FlowManager);
  private readonly journeys = inject(Journeys);

  // eslint-disable-next-line @angular-eslint/no-output-native -- its hosts know it by this name
  readonly close = output();

  protected readonly environment = environment;
  protected readonly form = new ConfigurationFormModel(
    inject(TranslateService),
    this.apiConfiguration,
    inject(QuiTranslationService)
      .addTexts(texts)
      .catch(() => undefined),
  );
  protected readonly isConfigured = toSignal(this.apiConfiguration.configured.current$);
  protected readonly isLogShown = signal(false);
  /** A file that cannot be read leaves the row as it is: nobody knows the version. */
  protected readonly versions = toSignal(
    inject(AppConfigFileService)
      .read()
      .pipe(catchError(() => NEVER)),
  );

  constructor() {
    this.form.configuration.valueChange$.subscribe(() => this.form.showApi(this.chosen));
    inject(DestroyRef).onDestroy(() => this.form.dispose());
  }

  protected async applyChanges(): Promise<void> {
    this.form.showErrorsInView();
    if (!this.form.getValid() || !this.chosen) return;
    await this.apiConfiguration.useConfiguration({ set: { ...this.chosen, api: this.form.api.value } });
    this.appService.applicationRefreshed();
    await this.application.refreshApplication().catch(() => undefined); // the error handler tells of it
    this.appService.applicationRefreshed();
    this.close.emit();
  }

  protected goToPlayground(): void {
    this.close.emit();
    void this.flowManager.startFlow(playground.flowName, {}, { extras: { transition: Transition.TopToBottom } });
  }

  protected exportLabels(): void {
    void this.journeys.textTables().then(exportDefaultLocales);
  }

  protected toggleLog(): void {
    this.isLogShown.update((isShown) => !isShown);
    this.form.log.value = '';
    if (!this.isLogShown()) return;
    this.errorLog.errors$.pipe(take(1)).subscribe((errors) => (this.form.log.value = JSON.stringify(errors)));
  }

  private get chosen() {
    return this.apiConfiguration.configurations.value?.find(({ id }) => id === this.form.configuration.value);
  }
}
