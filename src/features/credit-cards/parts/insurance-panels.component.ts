/*
 * Offers the kinds of insurance as one group of panels and writes the picked one to `chosen`,
 * which the parent can bind both ways. Each kind except the one for no insurance also shows its
 * details, its cost where it has one, and a button that opens the explanation. Without any kinds,
 * a message stands in their place, and its button emits `retry` for the parent to handle.
 */
import { ChangeDetectionStrategy, Component, input, model, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { KeySheltraResponse } from '#api/records/credit-cards/card-details';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { ExplanationComponent } from '#shared/containers/explanation.component';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { NO_INSURANCE } from '../card-rules';

/** The kinds of card insurance, of which one is chosen. */
@Component({
  selector: 'app-insurance-panels',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ExplanationComponent, ChoicePanelComponent, MissingContentComponent, QuiButtonModule, TranslatePipe],
  template: `
    @for (type of types(); track type.key) {
      <app-choice-panel
        group="insurance"
        [attr.data-test]="'insurance-' + type.key"
        [heading]="type.description || type.key?.replace('_', ' ') || ''"
        [isChosen]="type.key === chosen()?.key"
        (chosen)="chosen.set(type)"
      >
        @if (type.key !== none) {
          <p>{{ type.details }}</p>
          @if (type.sheltraDisplayPercentage; as value) {
            <p>{{ 'private.cardInsurance.insurance_types.cost' | translate: { value } }}</p>
          }
          <qui-button
            type="compact"
            [text]="linkText() | translate"
            (execute)="about.open(type.description, type.details)"
          />
        }
      </app-choice-panel>
    } @empty {
      <app-missing-content
        icon="shield-check"
        heading="private.cardInsurance.insurance_types.none"
        actionText="common.retry"
        (action)="retry.emit()"
      />
    }
    <app-explanation #about />
  `,
  styleUrl: './panels.scss',
})
export class InsurancePanelsComponent {
  /**
   * Undefined is allowed and shows the same message as an empty list. A kind without a description
   * is headed by its key, so `PLAN_A` reads as `PLAN A`.
   */
  readonly types = input.required<readonly KeySheltraResponse[] | undefined>();
  readonly linkText = input.required<string>();
  /**
   * Panels are matched by key and not by object, so a choice stays marked when the kinds are
   * loaded again as new objects.
   */
  readonly chosen = model<KeySheltraResponse>();

  /** There is none to choose. */
  readonly retry = output();

  protected readonly none = NO_INSURANCE;
}
