/*
 * Presents personal finance and auto lease as plain text and home finance as a menu row that can
 * be tapped. Choosing the row opens the info hub that stands beside the page, reached through the
 * template variable information. No request is made and no flow event is sent from here.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';
import { ResidentialFinanceInfoHubComponent } from '../../parts/info-hub.component';

/** The bank's three kinds of finance, for a customer who has none. */
@Component({
  selector: 'app-apply-finance',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [MenuListComponent, PageComponent, ResidentialFinanceInfoHubComponent, TranslatePipe],
  template: `
    <app-page
      heading="private.residentialFinance.newFinance.title"
      lead="private.residentialFinance.newFinance.subTitle"
    >
      <h2>{{ 'private.residentialFinance.newFinance.personalFinance' | translate }}</h2>
      <p>{{ 'private.residentialFinance.newFinance.personalFinance_explanation' | translate }}</p>
      <h2>{{ 'private.residentialFinance.newFinance.autoLease' | translate }}</h2>
      <p>{{ 'private.residentialFinance.newFinance.autolease_explanation' | translate }}</p>
      <app-menu-list testPrefix="apply-" [options]="homeFinance" (chosen)="information.open()" />
    </app-page>
    <app-residential-finance-info-hub #information />
  `,
})
export class ApplyFinanceComponent {
  /**
   * With a single row, the template can ignore which id was chosen and open the hub directly. A
   * second row would need its own handling there, since both would lead to the same hub.
   */
  protected readonly homeFinance: MenuRow[] = [
    {
      id: 'home',
      icon: 'house',
      text: 'private.residentialFinance.newFinance.residentialFinance.residentialFinanceTitle',
      description: 'private.residentialFinance.newFinance.residentialFinance_explanation',
    },
  ];
}
