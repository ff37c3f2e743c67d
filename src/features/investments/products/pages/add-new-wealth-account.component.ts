/*
 * Offers the savings products as a menu and explains the chosen one in a sheet. A tap hands over
 * the product's id, which is looked up to fill the sheet before it opens. Products opened at a
 * branch get a button that brings up the branch list; the others get a line saying where they are
 * available. The same sheet serves all products, so its content depends on one signal.
 */
import { ChangeDetectionStrategy, Component, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { InfoSheetComponent } from '#shared/containers/info-sheet.component';
import { MenuListComponent } from '#shared/menu/menu-list.component';
import { PageComponent } from '#shared/page/page.component';

import { wealthProducts } from '../wealth-products';

/** What the bank offers for savings, and where each is opened. */
@Component({
  selector: 'app-add-new-wealth-account',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    InfoSheetComponent,
    MenuListComponent,
    PageComponent,
    QuiButtonModule,
    SelectBranchComponent,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      canGoBack="false"
      heading="private.wealthDashboard.addNewWealthAccount.title"
      lead="private.wealthDashboard.addNewWealthAccount.subtitle"
    >
      <img barContent src="assets/images/OrlaLogo.svg" alt="" />
      <app-menu-list testPrefix="product-" [options]="products" (chosen)="openRelatedHub($event)" />
    </app-page>
    <app-info-sheet [heading]="product().text" [paragraphs]="product().paragraphs">
      @if (product().opensAtBranch) {
        <qui-button
          type="full"
          typeStyle="primary"
          leftIcon="map-pin"
          [text]="'private.wealthDashboard.commons.branch_locator' | translate"
          (execute)="locations.openHub()"
        />
      } @else {
        <p class="where">{{ 'private.wealthDashboard.veltratadawul' | translate }}</p>
      }
    </app-info-sheet>
    <app-select-branch #locations [branches]="branches" [selectableBranch]="false" />
  `,
  styles: `
    img {
      max-block-size: 32px;
      max-inline-size: 32px;
    }

    .where {
      padding-block-end: var(--space-4);
      color: var(--sea-700);
      font-weight: 500;
    }
  `,
})
export class AddNewWealthAccountComponent {
  /**
   * A required view query can be read only once the view exists; here that happens in a tap
   * handler, well after creation.
   */
  private readonly sheet = viewChild.required(InfoSheetComponent);

  protected readonly branches = BranchLocationsData;
  protected readonly products = wealthProducts;
  /**
   * Starts with the first product because the sheet's bindings read it from the first rendering,
   * before anything is tapped.
   */
  protected readonly product = signal(wealthProducts[0]);

  protected openRelatedHub(code: string): void {
    // Keeps the product already shown if the code matches none, so the signal never becomes
    // undefined and the bindings keep working.
    this.product.update((shown) => wealthProducts.find(({ id }) => id === code) ?? shown);
    // Opened after the update, so the sheet comes up with the new product.
    this.sheet().open();
  }
}
