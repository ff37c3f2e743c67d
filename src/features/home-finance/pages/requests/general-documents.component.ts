/*
 * Offers three papers as panels that share one tick, then looks up the contract documents to
 * decide where the flow goes. The next button needs the tick and runs the look-up. Only the length
 * of the answer is used here: the papers are not handed on, and the download page calls the same
 * facade method itself.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';

import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';

import { ResidentialFinanceFacade } from '../../home-finance.facade';
import { privateResidentialFinance } from '../../home-finance.flow-names';

const { steps } = privateResidentialFinance;

/** The three standard papers, which only come together. Without any on file, a branch hands them out. */
@Component({
  selector: 'app-general-documents',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ChoicePanelComponent, PageComponent],
  template: `
    <app-page
      heading="private.residentialFinance.requests.generalDocuments.header"
      lead="private.residentialFinance.requests.generalDocuments.subtitle"
      nextText="common.buttons.next"
      nextId="confirm"
      [canGoOn]="isTicked()"
      (next)="lookUp.run()"
    >
      @for (name of documents; track name) {
        <app-choice-panel [heading]="name" [isChosen]="isTicked()" (chosen)="isTicked.set(!isTicked())" />
      }
    </app-page>
  `,
})
export class GeneralDocumentsComponent {
  private readonly facade = inject(ResidentialFinanceFacade);

  /**
   * These text keys are both the headings and the tracking keys of the loop, so they have to
   * differ from each other.
   */
  protected readonly documents = [
    'private.residentialFinance.requests.generalDocuments.contract',
    'private.residentialFinance.requests.generalDocuments.deed',
    'private.residentialFinance.requests.generalDocuments.schedule',
  ];
  /**
   * One signal for all the panels: a tap on any of them flips it, so they are ticked and cleared
   * together.
   */
  protected readonly isTicked = signal(false);
  protected readonly lookUp = pageAction(() => this.facade.getDocumentsContractList(), {
    flow: privateResidentialFinance,
    // One paper or more leads to the download step, an empty list to the branch step.
    next: (papers) => ({ name: papers.length > 0 ? steps.download : steps.goToBranch }),
  });
}
