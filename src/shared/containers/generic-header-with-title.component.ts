import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiSheetHeaderComponent } from '#kit/overlays/hub/sheet-header.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** The first row of a sheet: a way back, a title and one action, or placed icons. Its texts come translated. */
@Component({
  selector: 'app-generic-header-with-title',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiSheetHeaderComponent, QuiTextModule, TranslatePipe],
  templateUrl: './generic-header-with-title.component.html',
})
export class GenericHeaderWithTitleComponent {
  /** The left action; without it there is a chevron. */
  readonly headerContentLeft = input<string>();
  readonly headerContentRight = input<string>();
  readonly headerTitle = input<string>();
  /** False takes the colour from the right action. It still reports: the screen says what is missing. */
  readonly isValid = input<boolean>();
  readonly leftHubButtonColor = input('quinary');
  readonly rightHubButtonColor = input('secondary');
  readonly wrapperClass = input<string>();

  readonly back = output();
  readonly next = output();

  protected readonly rightColor = computed(() => (this.isValid() === false ? this.rightHubButtonColor() : 'quinary'));
}
