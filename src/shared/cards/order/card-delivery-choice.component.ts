/*
 * Lets the customer choose how a card is delivered and exposes the address that goes with the
 * choice. The offers decide which addresses are loaded when the component starts. The chosen way
 * then picks one of those loads, and `address` and `canGoOn` follow from it. Editing leaves
 * through an event to the active flow.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, model, type OnInit } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';

import { deliveryAddressEdit } from '../../address/delivery-address-edit.flow-names';
import { DeliveryBranchesData } from '../../branches/branch-locations.data';
import { SelectBranchComponent } from '../../branches/select-branch.component';
import { pageLoad } from '../../page/page-load';
import { CardAddressesFacade } from './card-addresses.facade';
import { addressLines, CardDelivery } from './card-order';

/**
 * Post, courier or kiosk. It loads the addresses itself; `canGoOn` says whether the chosen way has the one that it
 * needs, and `address` is that one. Its flow handles the event `deliveryAddressEdit`.
 */
@Component({
  selector: 'app-card-delivery-choice',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ChoicePanelComponent, QuiButtonModule, SelectBranchComponent, TranslatePipe],
  templateUrl: './card-delivery-choice.component.html',
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }
    .line {
      display: block;
      inline-size: fit-content;
      color: var(--ink-900);
    }
  `,
})
export class CardDeliveryChoiceComponent implements OnInit {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(CardAddressesFacade);

  readonly editText = input('private.newDebitCard.common.buttons.edit');
  readonly locationsText = input('private.newDebitCard.delivery.viewLocations');
  /**
   * The post is not among the default offers, so a page that wants it must pass its own list.
   */
  readonly offers = input<readonly CardDelivery[]>([CardDelivery.Courier, CardDelivery.Kiosk]);
  readonly courierText = input('private.newDebitCard.delivery.fastCourierMethodFree');
  readonly kioskText = input('private.newDebitCard.delivery.kioskMethod');
  readonly addressText = input('private.newDebitCard.delivery.delivery_address');
  readonly kioskNote = input('private.newDebitCard.delivery.kioskDescription');
  /**
   * A function, so that a page can use test ids of its own. The default gives `delivery-F` for the
   * courier.
   */
  readonly testIdOf = input((way: CardDelivery) => `delivery-${way}`);
  /**
   * Undefined until a way is chosen, and `canGoOn` is false until then.
   */
  readonly delivery = model<CardDelivery>();

  protected readonly ways = CardDelivery;
  protected readonly branches = DeliveryBranchesData;
  protected readonly linesOf = addressLines;
  /**
   * Lazy, because whether it is needed depends on `offers`, which is not yet set when the fields
   * are built.
   */
  private readonly national = pageLoad(() => this.facade.getNationalAddress(), { isLazy: true });
  private readonly own = pageLoad(() => this.facade.getDeliveryAddress(), { isLazy: true });
  /**
   * The ways that need an address, so the kiosk is not among them. The post stays ahead of the
   * courier whatever the order of `offers`.
   */
  protected readonly addressed = computed(() =>
    [
      {
        id: CardDelivery.Post,
        heading: 'private.cardDelivery.delivery.saudiPostMethod',
        label: 'private.cardDelivery.delivery.national_address',
        load: this.national,
      },
      {
        id: CardDelivery.Courier,
        heading: this.courierText(),
        label: this.addressText(),
        load: this.own,
      },
    ].filter(({ id }) => this.offers().includes(id)),
  );

  /**
   * Undefined while no way is chosen, for the kiosk, and as long as the chosen load has no value.
   */
  readonly address = computed(() =>
    this.addressed()
      .find(({ id }) => id === this.delivery())
      ?.load.value(),
  );
  /**
   * A loaded address is not enough: it must yield at least one line to show. The kiosk needs none.
   */
  readonly canGoOn = computed(() => this.delivery() === CardDelivery.Kiosk || addressLines(this.address()).length > 0);

  ngOnInit(): void {
    // Starts the lazy loads, and only those on offer: with the default offers, the national
    // address is not requested.
    for (const { load } of this.addressed()) load.retry();
  }

  protected editAddress(): void {
    // The address being edited is the courier's, so that way becomes the chosen one even if
    // another was marked.
    this.delivery.set(CardDelivery.Courier);
    this.activeFlow.sendEvent({ name: deliveryAddressEdit.flowName, data: { isPermanentAddress: false } });
  }
}
