import { Type } from '@angular/core';

import { AccountCardExampleComponent } from '../../examples/account-card-example.component';
import { AssetsExampleComponent } from '../../examples/assets-example.component';
import { AvatarExampleComponent } from '../../examples/avatar-example.component';
import { BadgeExampleComponent } from '../../examples/badge-example.component';
import { BoxedExampleComponent } from '../../examples/boxed-example.component';
import { ButtonsExampleComponent } from '../../examples/buttons-example.component';
import { CarouselExampleComponent } from '../../examples/carousel-example.component';
import { ContextualLinkExampleComponent } from '../../examples/contextual-link-example.component';
import { FooterExampleComponent } from '../../examples/footer-example.component';
import { HeaderExampleComponent } from '../../examples/header-example.component';
import { HeadingsExampleComponent } from '../../examples/headings-example.component';
import { ImagesExampleComponent } from '../../examples/images-example.component';
import { LayoutFooterExampleComponent } from '../../examples/layout-footer-example.component';
import { ListExampleComponent } from '../../examples/list-example.component';
import { ListsExampleComponent } from '../../examples/lists-example.component';
import { LoadingExampleComponent } from '../../examples/loading-example.component';
import { PanelExampleComponent } from '../../examples/panel-example.component';
import { ProgressBarExampleComponent } from '../../examples/progress-bar-example.component';
import { SearchExampleComponent } from '../../examples/search-example.component';
import { SeparatorExampleComponent } from '../../examples/separator-example.component';
import { RatingExampleComponent } from '../../examples/rating-example.component';
import { SharedAccountsExampleComponent } from '../../examples/shared-accounts-example.component';
import { SharedCodeExampleComponent } from '../../examples/shared-code-example.component';
import { SharedResultsExampleComponent } from '../../examples/shared-results-example.component';
import { SharedSheetsExampleComponent } from '../../examples/shared-sheets-example.component';
import { SquaredIconExampleComponent } from '../../examples/squared-icon-example.component';
import { StepperExampleComponent } from '../../examples/stepper-example.component';
import { SubfooterExampleComponent } from '../../examples/subfooter-example.component';
import { TabsExampleComponent } from '../../examples/tabs-example.component';

/** The sections of the components view; a name is also the last part of the title's text key. */
export const sections: { name: string; example: Type<unknown> }[] = [
  { name: 'assets', example: AssetsExampleComponent },
  { name: 'avatar', example: AvatarExampleComponent },
  { name: 'badge', example: BadgeExampleComponent },
  { name: 'boxed', example: BoxedExampleComponent },
  { name: 'buttons', example: ButtonsExampleComponent },
  { name: 'carousel', example: CarouselExampleComponent },
  { name: 'contextuallink', example: ContextualLinkExampleComponent },
  { name: 'creditcards', example: AccountCardExampleComponent },
  { name: 'footer', example: FooterExampleComponent },
  { name: 'header', example: HeaderExampleComponent },
  { name: 'heading', example: HeadingsExampleComponent },
  { name: 'images', example: ImagesExampleComponent },
  { name: 'layoutfooter', example: LayoutFooterExampleComponent },
  { name: 'lists', example: ListsExampleComponent },
  { name: 'listitems', example: ListExampleComponent },
  { name: 'loading', example: LoadingExampleComponent },
  { name: 'panel', example: PanelExampleComponent },
  { name: 'pbar', example: ProgressBarExampleComponent },
  { name: 'rating', example: RatingExampleComponent },
  { name: 'searchcomp', example: SearchExampleComponent },
  { name: 'separator', example: SeparatorExampleComponent },
  { name: 'squaredicon', example: SquaredIconExampleComponent },
  { name: 'stepper', example: StepperExampleComponent },
  { name: 'subfooter', example: SubfooterExampleComponent },
  { name: 'tabs', example: TabsExampleComponent },
  // What features share
  { name: 'sharedsheets', example: SharedSheetsExampleComponent },
  { name: 'sharedresults', example: SharedResultsExampleComponent },
  { name: 'sharedcode', example: SharedCodeExampleComponent },
  { name: 'sharedaccounts', example: SharedAccountsExampleComponent },
];
