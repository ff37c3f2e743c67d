import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiAccountCardModule } from '#kit/display/account-card/account-card.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { PageActionsComponent } from '../parts/page-actions.component';
import { backItem, PageHeaderComponent } from '../parts/page-header.component';

/** The name on a new card. */
@Component({
  selector: 'app-page-05-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    PageActionsComponent,
    PageHeaderComponent,
    QuiAccountCardModule,
    QuiFormLayoutModule,
    QuiPanelModule,
    QuiSeparatorModule,
    QuiShellModule,
    TranslatePipe,
  ],
  templateUrl: './page-05-example.component.html',
  styleUrl: './page-05-example.component.scss',
})
export class Page05ExampleComponent {
  protected readonly back = backItem;
  protected readonly names = ['name-1', 'name-2', 'name-3'];
}
