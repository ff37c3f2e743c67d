/*
 * Supplies the profile page with a sample picture and two titled groups of entries. The entries
 * live in module constants, which the component gathers under their headings in one array. Text is
 * held as keys, not as finished words. The styles lay the avatar subheader out in two columns: the
 * first takes the free width, the second only what its content needs.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiAvatarModule } from '#kit/display/avatar/avatar.component';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiPressDirective } from '#kit/display/press/press.directive';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

import { PageHeaderComponent } from '../parts/page-header.component';
import { PictureChooserComponent } from '../parts/picture-chooser.component';
import { PrivateFooterComponent } from '../parts/private-footer.component';
import { samplePicture } from '../parts/sample-picture';

/**
 * Has the same three properties as supportItems, which gives both groups one item type, so a
 * single loop can draw either; a property added to one list belongs in the other as well.
 */
const settingsItems = [
  { icon: 'bell-fill', color: 'orange', title: 'playground.page.setting-1' },
  { icon: 'language', color: 'blue', title: 'playground.page.setting-2' },
  { icon: 'lock-fill', color: 'green', title: 'playground.page.setting-3' },
];
const supportItems = [
  { icon: 'phone-fill', color: 'green', title: 'playground.page.support-1' },
  { icon: 'map-pin-fill', color: 'blue', title: 'playground.page.support-2' },
];

/** The customer's profile with the settings of the app. */
@Component({
  selector: 'app-page-10-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    GenericHubContainerComponent,
    PageHeaderComponent,
    PictureChooserComponent,
    PrivateFooterComponent,
    QuiAvatarModule,
    QuiButtonModule,
    QuiIconsModule,
    QuiListItemModule,
    QuiPanelModule,
    QuiPressDirective,
    QuiSeparatorModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './page-10-example.component.html',
  styles: `
    .qui-subheader--avatar {
      display: grid;
      grid-template-columns: 1fr auto;
      align-items: center;
    }
  `,
})
export class Page10ExampleComponent {
  protected readonly avatarBase64 = samplePicture;
  /**
   * Each title heads the list beside it: three entries for the settings, two for support. The
   * lists are held by reference, so an entry changed in place would change for every instance of
   * the page.
   */
  protected readonly groups = [
    { title: 'playground.page.app-settings', items: settingsItems },
    { title: 'playground.page.support', items: supportItems },
  ];
}
