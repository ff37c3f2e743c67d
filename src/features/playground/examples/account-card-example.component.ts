/*
 * Shows the account card in the playground, with the values that its separate template can read.
 * Whether the card is turned and whether it is activated are held in signals, so a change redraws
 * the view even under OnPush.
 */
import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiAccountCardModule } from '#kit/display/account-card/account-card.component';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiPressDirective } from '#kit/display/press/press.directive';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';

import { CardFaceComponent, CardLayout } from '../parts/card-face.component';

@Component({
  selector: 'app-account-card-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CardFaceComponent,
    NgTemplateOutlet,
    QuiAccountCardModule,
    QuiButtonModule,
    QuiPressDirective,
    QuiSeparatorModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './account-card-example.component.html',
  styleUrl: './account-card-example.component.scss',
})
export class AccountCardExampleComponent {
  /**
   * Typed as CardLayout, so a letter that the card face does not know is a compile error.
   */
  protected readonly layouts: readonly CardLayout[] = ['A', 'B', 'C', 'D'];
  protected readonly green = 'assets/images/cards/bkg-claw-greenmate.png';
  protected readonly colors = ['green', 'brown', 'black'];
  protected readonly isFlipped = signal(false);
  /**
   * Starts as true, and nothing in this class changes it.
   */
  protected readonly cardActivated = signal(true);

  protected flipCard(): void {
    // Works from the current value, so two calls in a row bring the card back to the side it
    // started on.
    this.isFlipped.update((isFlipped) => !isFlipped);
  }
}
