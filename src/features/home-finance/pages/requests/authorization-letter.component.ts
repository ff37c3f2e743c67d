/*
 * Lets the customer choose a type of letter and requests it from the bank. The loaded types become
 * panels, and choosing one sets the signal that enables the button. The button runs the request
 * through the facade, which stores the confirmed letter, and the flow then moves on to the
 * download, or to the branch page if the customer cancels.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';

import type { AuthTemplateDocDetailsRest } from '#api/records/home-finance/authorisation-letters';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

import { ResidentialFinanceFacade } from '../../home-finance.facade';
import { privateResidentialFinance } from '../../home-finance.flow-names';

/** Which letter the bank is to write. Whoever gives up at the code can finish the request at a branch. */
@Component({
  selector: 'app-authorization-letter',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ChoicePanelComponent, MissingContentComponent, PageComponent],
  template: `
    <app-page
      heading="private.residentialFinance.requests.authorizationLetter.header"
      lead="private.residentialFinance.requests.authorizationLetter.subtitle"
      nextText="private.residentialFinance.requests.authorizationLetter.button.confirm"
      nextId="confirm"
      [load]="types"
      [canGoOn]="!!selected()"
      (next)="request.run(selected()!)"
    >
      @for (type of types.value(); track type.id) {
        <app-choice-panel
          group="letter"
          [attr.data-test]="'letter-' + type.id"
          [heading]="type.narrative || 'private.residentialFinance.requests.authorizationLetter.header'"
          [isChosen]="selected() === type"
          (chosen)="selected.set(type)"
        />
      } @empty {
        <app-missing-content
          icon="file-text"
          heading="private.residentialFinance.requests.authorizationLetter.none"
          actionText="common.retry"
          (action)="types.retry()"
        />
      }
    </app-page>
  `,
})
export class AuthorizationLetterComponent {
  private readonly facade = inject(ResidentialFinanceFacade);

  /**
   * An empty list counts as missing content, and the button shown for it retries this same load.
   */
  protected readonly types = pageLoad(() => this.facade.getAuthorizationLetterTypes());
  /**
   * Holds the very object from the loaded list, since the template compares by identity. It is
   * undefined until a choice is made, and the button stays off until then, which the non-null
   * assertion in the template relies on.
   */
  protected readonly selected = signal<AuthTemplateDocDetailsRest | undefined>(undefined);
  /**
   * Both step names must be ones that authorizationLetterProcess leads on to, or the flow would
   * ignore the event.
   */
  protected readonly request = pageAction(
    (type: AuthTemplateDocDetailsRest) => this.facade.requestAuthorizationLetter(type),
    { flow: privateResidentialFinance, next: 'download', cancelled: 'goToBranch' },
  );
}
