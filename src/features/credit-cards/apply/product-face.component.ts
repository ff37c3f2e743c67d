import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { catchError, EMPTY, switchMap } from 'rxjs';

import { CardFaceComponent } from '#shared/cards/card-face.component';
import { productPictures } from '#shared/cards/product-picture';

/** A small picture of a card that can be applied for; empty space until it has come, and when the bank has none. */
@Component({
  selector: 'app-product-face',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent],
  template: `
    @if (picture(); as picture) {
      <app-card-face isSmall [picture]="picture" />
    }
  `,
  styles: ':host { min-block-size: 45px; }',
})
export class ProductFaceComponent {
  private readonly load = productPictures();

  readonly productId = input.required<string>();

  protected readonly picture = toSignal(
    toObservable(this.productId).pipe(switchMap((id) => this.load(id).pipe(catchError(() => EMPTY)))),
  );
}
