import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { CardNameChoiceComponent } from '#shared/cards/order/card-name-choice.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { privateNewDebitCard } from '../../debit-cards.flow-names';
import { NewCardFacade } from '../new-card.facade';

@Component({
  selector: 'app-new-debit-card-select-name-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardNameChoiceComponent, PageComponent],
  template: `
    <app-page
      canCancel
      heading="private.newDebitCard.selectName.title"
      lead="private.newDebitCard.selectName.subtitle"
      failedText="private.newDebitCard.selectName.failed"
      nextText="common.buttons.next"
      [load]="names"
      [canGoOn]="!!draft.selectedNameFormat()"
      (next)="send(hasPinSteps ? 'next' : 'print')"
    >
      <app-card-name-choice
        [picture]="draft.pathImageCard"
        [options]="names.value() ?? []"
        [(name)]="draft.selectedNameFormat"
      />
    </app-page>
  `,
})
export class NewDebitCardSelectNameViewComponent {
  private readonly facade = inject(NewCardFacade);

  protected readonly send = eventSender(privateNewDebitCard);
  protected readonly draft = this.facade.draft;
  protected readonly hasPinSteps = this.facade.pinSetupBusinessGlobalParameterEnabled;
  protected readonly names = pageLoad(() => this.facade.loadUserNameOptions());
}
