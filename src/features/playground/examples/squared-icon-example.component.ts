/*
 * Shows the squared look for icons, an image and initials, made with style classes alone. The
 * class is empty because the template is fixed apart from two translated headings.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/**
 * The initials are separate elements, so their direction is set to left-to-right; on a
 * right-to-left page they would otherwise appear as U, E, X. The image has an empty alt text,
 * which tells screen readers to pass over it as decoration.
 */
@Component({
  selector: 'app-squared-icon-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiIconsModule, QuiSeparatorModule, TranslatePipe],
  template: `
    <h3 class="c-playground-subtitle">{{ 'playground.squared.icon-image' | translate }}</h3>
    <qui-icon class="qui-squared-icon" icon="tray-arrow-up" />
    <qui-separator type="empty" />
    <qui-icon class="qui-squared-icon qui-squared-icon--green" icon="tray-arrow-down" />
    <qui-separator type="empty" />
    <qui-icon class="qui-squared-icon qui-squared-icon--orange" icon="tray-arrow-up" />
    <qui-separator type="empty" />
    <qui-icon class="qui-squared-icon qui-squared-icon--blue" icon="car" />
    <qui-separator type="empty" />
    <img class="qui-squared-img" src="assets/images/lumen/avatar.png" alt="" />
    <h3 class="c-playground-subtitle">{{ 'playground.squared.icon-initials' | translate }}</h3>
    <div class="qui-letter-icon qui-letter-icon--rounded" dir="ltr"><span>X</span><span>E</span><span>U</span></div>
    <qui-separator type="empty" />
    <div class="qui-letter-icon qui-letter-icon--squared" dir="ltr"><span>X</span><span>E</span><span>U</span></div>
  `,
})
export class SquaredIconExampleComponent {}
