import { inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { Attribution } from '#shared/application/attribution';

import { PersonalFinanceFacade } from '../../personal-finance.facade';
import { attributionTokens } from '../../personal-finance.options';
import { injectApplication } from '../inject-application';

/** What every page of an application works with. */
export abstract class ApplicationPage {
  private readonly activeFlow = inject(ActiveFlow);
  protected readonly attribution = inject(Attribution);
  protected readonly finances = inject(PersonalFinanceFacade);
  protected readonly facade = injectApplication();
  protected readonly application = this.facade.application;
  protected readonly words = this.facade.words;
  protected readonly events = this.facade.events;
  protected readonly tokens = attributionTokens[this.facade.type];

  protected send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }
}
