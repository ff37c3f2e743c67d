/*
 * Lets the customer pick one card out of the given options and writes the choice into the field
 * model of the surrounding form. The mark in the sheet is kept apart from the model: opening
 * copies the model's value into it, and finishing copies it back.
 */
import { ChangeDetectionStrategy, Component, computed, input, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { CardSummaryComponent } from '#shared/cards/card-summary.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import type { FieldOption } from '../../incidents-and-complaints.facade';

/** The card that a complaint is about. In the sheet a tap marks a card, and Done takes it. */
@Component({
  selector: 'app-credit-card-list-hub, app-debit-card-list-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardSummaryComponent, GenericHubContainerComponent, MissingContentComponent, QuiIconsModule, TranslatePipe],
  templateUrl: './card-list-hub.component.html',
  styleUrl: './card-list-hub.component.scss',
})
export class CardListHubComponent {
  protected readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly model = input.required<QuiDropdownFieldModel<FieldOption, string>>();
  readonly data = input.required<readonly FieldOption[]>();
  readonly hubTitle = input.required<string>();

  /**
   * Undefined when no option has the model's value, or when the matching option carries no card.
   */
  protected readonly chosen = computed(() => this.data().find(({ value }) => value === this.model().value)?.card);
  protected readonly selectedCard = signal<string | undefined>(undefined);

  /**
   * The mark is set again at each opening, so one left over from a sheet closed without Done is
   * gone.
   */
  protected open(): void {
    this.selectedCard.set(this.model().value);
    this.hub().openHub();
  }

  /**
   * Writes into the model that was handed in, not into a copy. With no card marked the model's
   * value becomes undefined.
   */
  protected done(): void {
    this.model().value = this.selectedCard();
    this.hub().closeHub();
  }
}
