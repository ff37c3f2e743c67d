/*
 * Draws the sample buttons from buttons-example.data.ts, group by group. The data holds only key
 * endings and settings; the template puts 'playground.buttons.' in front of the endings,
 * translates them and hands the settings to the button.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { buttonGroups } from './buttons-example.data';

/**
 * A button without a caption gets an empty separator above it, unless it is the first of its
 * group: in icon-alternative, 'apply' has nothing above it and 'wallet' has the separator. The
 * checks before translate keep an absent text from being looked up as
 * 'playground.buttons.undefined'. If iconContent is set, the icon is drawn in place of content,
 * and the button gets a label.
 */
@Component({
  selector: 'app-buttons-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiIconsModule, QuiSeparatorModule, QuiTextModule, TranslatePipe],
  template: `
    @for (group of groups; track group.heading) {
      <h3 class="c-playground-subtitle">{{ 'playground.buttons.' + group.heading | translate }}</h3>
      @for (button of group.buttons; track $index) {
        @if (button.caption; as caption) {
          <qui-text color="secondary" fontSize="xxs">{{ 'playground.buttons.' + caption | translate }}</qui-text>
        } @else if ($index > 0) {
          <qui-separator type="empty" />
        }
        <qui-button
          [class]="button.classes"
          [type]="button.type"
          [typeStyle]="button.style"
          [icon]="button.icon"
          [leftIcon]="button.leftIcon"
          [disabled]="button.disabled"
          [text]="button.text && ('playground.buttons.' + button.text | translate)"
          [label]="button.iconContent && ('playground.buttons.more' | translate)"
        >
          @if (button.iconContent; as icon) {
            <qui-icon [icon]="icon" />
          } @else if (button.content) {
            {{ 'playground.buttons.' + button.content | translate }}
          }
          @if (button.subtext; as subtext) {
            <qui-text class="qui-button--subtext" type="line" fontSize="xxs">
              {{ 'playground.buttons.' + subtext | translate }}
            </qui-text>
          }
        </qui-button>
      }
    }
  `,
})
export class ButtonsExampleComponent {
  protected readonly groups = buttonGroups;
}
