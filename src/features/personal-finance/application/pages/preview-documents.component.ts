/*
 * Shows the contract's documents above the boxes the customer must tick, and starts the signing.
 * The documents load through pageLoad, and the way on needs both a list with at least one entry
 * and areAccepted() from the boxes. Pressing the button runs signature, which tracks the answer
 * and turns it into the signatureConfirmed event. application.isResumed picks the pre-approved
 * wording and tracking tokens, while facade.isTopUp picks test ids and the archive name and makes
 * the commodity box certain to appear.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { ExplanationComponent } from '#shared/containers/explanation.component';
import { type Declaration, DeclarationsComponent } from '#shared/forms/declarations.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { TermsFacade } from '#shared/reference/terms.facade';
import { TermsPurpose } from '#shared/reference/terms-purpose';

import { PfListDocumentsComponent } from '../../parts/document-list.component';
import { applicationFlows } from '../application-events';
import { pageCounter } from '../inject-application';
import { ApplicationPage } from './application-page';
import { ModalCancelPfComponent } from './modal-cancel.component';

/** The contract's documents, what the customer agrees to, and the signature. */
@Component({
  selector: 'app-pf-preview-documents',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DeclarationsComponent,
    ExplanationComponent,
    ModalCancelPfComponent,
    PageComponent,
    PfListDocumentsComponent,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      nextId="pf-sign"
      [heading]="application.isResumed ? words.preApprovedTitle : words.documentsTitle"
      [barTitle]="counter"
      [nextText]="words.sign"
      [load]="documents"
      [canGoOn]="!!documents.value()?.length && boxes.areAccepted()"
      (next)="signature.run()"
    >
      <app-modal-cancel-pf headerAction />
      <p lead>
        {{ (application.isResumed ? words.preApprovedLead : words.documentsLead) | translate }}
        <qui-text
          type="link"
          (click)="
            explanation.open(
              'private.personalFinance.preview_documents.learn_more_title',
              'private.personalFinance.preview_documents.learn_more_text'
            )
          "
          >{{ words.documentsLearnMore | translate }}</qui-text
        >
      </p>
      @if (documents.value(); as list) {
        <app-pf-list-documents-component
          [documents]="list"
          [archiveName]="facade.isTopUp ? 'SIGNED_DOCUMENTS' : 'NEW_PF_SIGNED_DOCUMENTS'"
        />
      }
      <app-declarations
        #boxes
        [declarations]="declarations"
        [linkText]="words.documentsLearnMore"
        [ticksOnLearnMore]="facade.isTopUp"
      />
    </app-page>
    <app-explanation #explanation />
  `,
})
export class PfPreviewDocumentsComponent extends ApplicationPage {
  private readonly terms = inject(TermsFacade);
  /**
   * A top-up asks for consent to the commodity sale in any case; otherwise the menu option
   * decides. This field has to stay above declarations, because field initialisers run from top to
   * bottom and the slice there reads it.
   */
  private readonly sellsCommodities =
    this.facade.isTopUp ||
    this.finances.offers(MenuOptionIds.Finance.Dashboard.PersonalFinance.PreviewDocuments.SellCommodities);

  protected readonly counter = pageCounter('documents');
  protected readonly documents = pageLoad(() => this.facade.loadDocuments());

  /**
   * The slice drops the first entry when there is no commodity sale: three declarations with it,
   * the last two without it. The commodity entry must therefore stay first, or another consent
   * would vanish in its place.
   */
  protected readonly declarations: Declaration[] = [
    {
      testId: 'sign-sellCommodities',
      text: this.words.sellCommodities,
      title: 'private.personalFinance.preview_documents.commodities_learn_more_title',
      explanation: 'private.personalFinance.preview_documents.commodities_learn_more_text',
    },
    {
      testId: this.facade.isTopUp ? 'sign-agreeTermsAndConditions' : 'sign-termsConditions',
      text: this.words.agreeTerms,
      // In place of a title and explanation, the link of this declaration opens the terms that the
      // constructor asks for.
      learnMore: () => this.terms.openTerms(),
    },
    {
      testId: this.facade.isTopUp ? 'sign-agreeSignDocuments' : 'sign-signEDocuments',
      text: this.words.agreeSign,
      title: 'private.personalFinance.preview_documents.sign_documents_learn_more_title',
      explanation: 'private.personalFinance.preview_documents.sign_documents_learn_more_text',
    },
  ].slice(this.sellsCommodities ? 0 : 1);

  protected readonly signature = pageAction(() => this.facade.doLoanSignDocuments(), {
    flow: applicationFlows,
    // Tracks the signature after doLoanSignDocuments has answered, not when the button is pressed,
    // and then names the event that the flow goes on with.
    next: () => {
      this.attribution.track(this.application.isResumed ? this.tokens.signedPreApproved : this.tokens.signed);
      return { name: this.events.signatureConfirmed };
    },
  });

  constructor() {
    super();
    // Asked for while the page is being set up, ahead of a tap on the link in the terms
    // declaration.
    this.terms.loadTerms(TermsPurpose.PFTOPUP_TC);
    this.attribution.track(this.application.isResumed ? this.tokens.documentsPreApproved : this.tokens.documents);
  }
}
