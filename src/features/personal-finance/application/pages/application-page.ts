/*
 * Gathers the facade of the running application and its parts for the page classes that extend
 * this one. Subclass fields may use these members, since base fields are initialised first.
 */
import { inject } from '@angular/core';

import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { Attribution } from '#shared/application/attribution';
import { eventSender } from '#shared/page/event-sender';

import { PersonalFinanceFacade } from '../../personal-finance.facade';
import { attributionTokens } from '../../personal-finance.options';
import { applicationFlows } from '../application-events';
import { injectApplication } from '../inject-application';

/** What every page of an application works with. */
export abstract class ApplicationPage {
  protected readonly attribution = inject(Attribution);
  protected readonly finances = inject(PersonalFinanceFacade);
  /**
   * Includes the settings dashboard beside the application's own flows, because the outcome page
   * sends its event for customer care.
   */
  protected readonly send = eventSender(...applicationFlows, privateSettingsDashboard);
  /**
   * Must stay above the fields below, which read from it.
   */
  protected readonly facade = injectApplication();
  protected readonly application = this.facade.application;
  protected readonly words = this.facade.words;
  protected readonly events = this.facade.events;
  protected readonly tokens = attributionTokens[this.facade.type];
}
