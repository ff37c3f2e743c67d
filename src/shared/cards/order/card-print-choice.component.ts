import { ChangeDetectionStrategy, Component, computed, input, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';

import { GenericHubContainerComponent } from '../../containers/generic-hub-container.component';
import type { CardPrintMethod } from './card-order';

/** Plastic or not: an unticked box orders a virtual card. */
@Component({
  selector: 'app-card-print-choice',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ChoicePanelComponent, GenericHubContainerComponent, LabelPipe, QuiButtonModule, TranslatePipe],
  template: `
    <app-choice-panel
      data-test="print-plastic"
      heading="private.newDebitCard.print.plasticMethod"
      [isChosen]="isPlastic()"
      [isDisabled]="isDisabled()"
      (chosen)="method.set(isPlastic() ? 'VIRTUAL' : 'PLASTIC')"
    >
      <p>{{ 'private.newDebitCard.print.plasticDescription' | translate }}</p>
      @if (note(); as text) {
        <p>{{ text | label }}</p>
      }
      <qui-button
        type="compact"
        [text]="'private.newDebitCard.common.learnMore' | translate"
        (execute)="about.openHub()"
      />
    </app-choice-panel>
    <app-generic-hub-container #about isReadOnly [heading]="aboutTitle()">
      @for (text of aboutTexts(); track text) {
        <p>{{ text | translate }}</p>
      }
    </app-generic-hub-container>
  `,
})
export class CardPrintChoiceComponent {
  readonly method = model<CardPrintMethod>();
  /** Only a virtual card can be ordered. The note says why. */
  readonly isDisabled = input(false);
  /** A further line, such as what it costs. */
  readonly note = input<string>();
  /** The keys of the sheet that explains a plastic card: its title and its paragraphs. */
  readonly aboutTitle = input('private.newDebitCard.print.plasticMethod');
  readonly aboutTexts = input<readonly string[]>(['private.newDebitCard.print.about']);

  protected readonly isPlastic = computed(() => this.method() === 'PLASTIC');
}
