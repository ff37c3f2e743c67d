import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSliderFieldModel } from '#kit/forms/models/slider-field.model';
import { QuiSliderModule } from '#kit/forms/slider/slider.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { ChequeBookFacade, PAGES_OF_A_BOOK } from '../../cheque-book.facade';
import { privateChequeBook } from '../../cheque-book.flow-names';

/** How many cheque books. */
@Component({
  selector: 'app-cheque-book-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiIconsModule, QuiMobileHeaderModule, QuiShellModule, QuiSliderModule, TranslatePipe],
  templateUrl: './cheque-book-details.component.html',
  styles: `
    h1 {
      margin-block: var(--space-4) var(--space-1);
    }

    .purpose {
      color: var(--ink-600);
    }

    .label {
      margin-block: var(--space-10) var(--space-1);
      color: var(--ink-600);
      font-size: var(--text-s);
    }

    .count {
      margin-block-end: var(--space-6);
      font-size: var(--text-3xl);
      font-weight: 500;
      letter-spacing: -0.02em;
    }
  `,
})
export class ChequeBookDetailsComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(ChequeBookFacade);

  protected readonly books = new QuiSliderFieldModel({
    min: 1,
    max: 3,
    defaultValue: this.facade.newCheckBookRequestCount,
  });
  protected readonly pages = computed(() => this.books.value * PAGES_OF_A_BOOK);

  protected next(): void {
    this.facade.newCheckBookRequestCount = this.books.value;
    this.activeFlow.sendEvent({ name: privateChequeBook.steps.summary });
  }

  protected cancel(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
