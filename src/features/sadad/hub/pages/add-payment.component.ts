import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { sadadPaymentsPageMenuOptions } from '../../sadad.options';

/** The ways to add a payment, each with a few words about it. */
@Component({
  selector: 'app-sadad-add-payment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, MenuListComponent, PageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-page
      heading="private.sadadDashboard.add_payment.intro.main_title"
      lead="private.sadadDashboard.add_payment.intro.main_p"
    >
      @for (option of options; track option.id) {
        <div>
          <app-menu-list [options]="[option]" (chosen)="navigate($event)" />
          <qui-button
            type="flat"
            [attr.data-test]="'learn-' + option.id"
            [text]="'private.sadadDashboard.common.learn_more' | translate"
            (execute)="explained.set(option); sheet.openHub()"
          />
        </div>
      }
    </app-page>
    <app-generic-hub-container #sheet isReadOnly top="44px" [heading]="explained().text">
      <p>{{ explained().explanation | translate }}</p>
    </app-generic-hub-container>
  `,
  styles: 'p { padding-block: var(--space-2) var(--space-4); }',
})
export class SadadAddPaymentComponent {
  protected readonly navigate = eventSender();

  protected readonly options = inject(MenuOptionsFacade)
    .getAvailableFeatures(sadadPaymentsPageMenuOptions)
    .map((option) => ({ ...option, description: option.altText }));
  protected readonly explained = signal(sadadPaymentsPageMenuOptions[0]);
}
