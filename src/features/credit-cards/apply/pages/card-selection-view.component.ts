/*
 * Lists the card products for the chosen account and stores the picked one in the draft. Loading
 * them also fills the draft with the customer's stored details, which later steps use. Next stays
 * disabled until a card is selected.
 */
import { TitleCasePipe } from '@angular/common';
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { ExplanationComponent } from '#shared/containers/explanation.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { ApplyCreditCardFacade } from '../apply-credit-card.facade';
import { ProductFaceComponent } from '../product-face.component';

/**
 * In the template, the pipe applies to the whole `name` expression: the Arabic name in Arabic,
 * else the English one, else an empty string, for which the heading falls back to a general text.
 * The chosen card is found by `logoId` and not by object identity, so it stays marked when a new
 * load brings new objects. The cancel button sends 'back', which ends the flow from this step.
 */
@Component({
  selector: 'app-apply-credit-card-card-selection-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ExplanationComponent,
    ChoicePanelComponent,
    MissingContentComponent,
    PageComponent,
    ProductFaceComponent,
    QuiButtonModule,
    TitleCasePipe,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      canGoBack="false"
      cancelEvent="back"
      cancelText="common.buttons.close"
      heading="private.applyCreditCard.cardSelection.title"
      lead="private.applyCreditCard.cardSelection.cardType.description"
      nextText="private.applyCreditCard.buttons.next"
      [load]="products"
      [canGoOn]="!!draft.selectedCard()"
      (next)="send('next')"
    >
      @for (product of products.value(); track product.logoId) {
        @let name = (isArabic && product.productNameArabic) || product.productNameEnglish || '' | titlecase;
        <app-choice-panel
          group="product"
          [attr.data-test]="'apply-card-' + product.logoId"
          [heading]="name || 'components.cards.credit'"
          [isChosen]="product.logoId === draft.selectedCard()?.logoId"
          (chosen)="draft.selectedCard.set(product)"
        >
          <app-product-face [productId]="'' + product.logoId" />
        </app-choice-panel>
      } @empty {
        <app-missing-content icon="card" heading="private.applyCreditCard.cardSelection.none" />
      }
      <qui-button
        type="compact"
        leftIcon="info-circle"
        [text]="aboutTitle | translate"
        (execute)="about.open(aboutTitle, 'private.applyCreditCard.cardSelection.about')"
      />
    </app-page>
    <app-explanation #about />
  `,
})
export class ApplyCreditCardCardSelectionViewComponent {
  private readonly facade = inject(ApplyCreditCardFacade);

  protected readonly aboutTitle = 'private.applyCreditCard.cardSelection.aboutTitle';
  /**
   * Read once, when the page is created; a later change of language doesn't switch the product
   * names on a page that is already open.
   */
  protected readonly isArabic = inject(TranslateService).getCurrentLang() === 'ar';
  protected readonly send = eventSender();
  protected readonly draft = this.facade.draft;
  /**
   * Needs the account from the step before, since the request carries its id.
   */
  protected readonly products = pageLoad(() => this.facade.loadProducts());
}
