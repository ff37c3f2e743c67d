/*
 * Presents the kinds of finance as panels and opens the info hub for the one that has more to
 * tell. The template draws a panel for each product, and a tap calls open on the hub if hasMore is
 * set. The page offers cancelling in place of going back, but cancelling sends the back event,
 * which ends the flow in applyFinanceProcess.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { PageComponent } from '#shared/page/page.component';

import { ResidentialFinanceInfoHubComponent } from '../../parts/info-hub.component';

/** The bank's three kinds of finance, for a customer who has none. */
@Component({
  selector: 'app-apply-finance',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiButtonModule, QuiIconsModule, ResidentialFinanceInfoHubComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      cancelEvent="back"
      [canGoBack]="false"
      heading="private.residentialFinance.newFinance.title"
      lead="private.residentialFinance.newFinance.subTitle"
    >
      @for (product of products; track product.title) {
        <!-- The button is the way for keyboards and screen readers; a finger may tap anywhere on its panel. -->
        <section role="presentation" (click)="product.hasMore && information.open()">
          <qui-icon class="qui-squared-icon" [icon]="product.icon" />
          <div>
            <h2>{{ product.title | translate }}</h2>
            <p>{{ product.text | translate }}</p>
            @if (product.hasMore) {
              <qui-button
                type="compact"
                data-test="apply-home"
                [text]="'private.newAccount.common.learnMore' | translate"
              />
            }
          </div>
        </section>
      }
    </app-page>
    <app-residential-finance-info-hub #information />
  `,
  styleUrl: './apply-finance.component.scss',
})
export class ApplyFinanceComponent {
  /**
   * Titles and texts are translation keys, and the title also tracks the panel in the loop, so it
   * must be unique. Without hasMore a panel has no button, and a tap stops at the undefined flag
   * before open is reached. The button has no handler of its own: its click bubbles up to the
   * section, so the section's handler must stay for keyboards to work.
   */
  protected readonly products = [
    {
      icon: 'banknote',
      title: 'private.residentialFinance.newFinance.personalFinance',
      text: 'private.residentialFinance.newFinance.personalFinance_explanation',
    },
    {
      icon: 'car',
      title: 'private.residentialFinance.newFinance.autoLease',
      text: 'private.residentialFinance.newFinance.autolease_explanation',
    },
    {
      icon: 'house',
      title: 'private.residentialFinance.newFinance.residentialFinance.residentialFinanceTitle',
      text: 'private.residentialFinance.newFinance.residentialFinance_explanation',
      hasMore: true,
    },
  ];
}
