import { ChangeDetectionStrategy, Component } from '@angular/core';

import { CardPictures } from './card';
import { CardFaceComponent } from './card-face.component';

/** The small picture that tells a card from an account among the ways to pay. */
@Component({
  selector: 'app-card-preview',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent],
  template: '<app-card-face isSmall [picture]="picture" />',
  styles: ':host { flex: none; inline-size: 48px; }',
})
export class CardPreviewComponent {
  protected readonly picture = CardPictures.newDebit;
}
