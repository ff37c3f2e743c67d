/*
 * Lists the payment options that the menu facade makes available and sends the chosen one to the
 * dashboard flow as an event, which decides what to open. Each option gets a menu list of its own,
 * so that a link to its explanation can stand below it. That link first puts the option into a
 * shared signal and then opens the one sheet, which reads its heading and text from there.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { privateSadadDashboard } from '../../sadad.flow-names';
import { sadadPaymentsPageMenuOptions } from '../../sadad.options';

/** The ways to add a payment, each with a few words about it. */
@Component({
  selector: 'app-sadad-add-payment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, MenuListComponent, PageComponent, QuiTextModule, TranslatePipe],
  template: `
    <app-page
      heading="private.sadadDashboard.add_payment.intro.main_title"
      lead="private.sadadDashboard.add_payment.intro.main_p"
    >
      @for (option of options; track option.id) {
        <section>
          <app-menu-list plain [options]="[option]" (chosen)="navigate($event)" />
          <p>
            <qui-text
              type="link"
              [attr.data-test]="'learn-' + option.id"
              (click)="explained.set(option); sheet.openHub()"
              >{{ 'private.sadadDashboard.common.learn_more' | translate }}</qui-text
            >
          </p>
        </section>
      }
    </app-page>
    <app-generic-hub-container #sheet isReadOnly top="44px" [heading]="explained().text">
      <p>{{ explained().explanation | translate }}</p>
    </app-generic-hub-container>
  `,
  styles: `
    section {
      padding: var(--space-1) var(--space-4) 0;
      border-radius: var(--radius-l);
      background: var(--sand-0);
      box-shadow: var(--shadow-1);
    }
    p {
      padding-block: var(--space-3);
    }
    section p {
      border-block-start: 1px solid var(--sand-100);
      font-size: var(--text-s);
    }
  `,
})
export class SadadAddPaymentComponent {
  protected readonly navigate = eventSender(privateSadadDashboard);

  /**
   * The options are copied with the short text as their description, which leaves the shared menu
   * constants unchanged. The list is worked out once, when the page is created.
   */
  protected readonly options = inject(MenuOptionsFacade)
    .getAvailableFeatures(sadadPaymentsPageMenuOptions)
    .map((option) => ({ ...option, description: option.altText }));
  /**
   * Starts with the first option of the full menu, not of the available ones, so the sheet has a
   * heading and a text to bind to even when no option is available.
   */
  protected readonly explained = signal(sadadPaymentsPageMenuOptions[0]);
}
