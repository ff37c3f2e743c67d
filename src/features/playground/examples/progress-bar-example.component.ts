/*
 * Shows the progress bar in its different layouts and looks. The first block is written out, with
 * the bar above its amounts; the next blocks come from a table and place the bar below them; the
 * last ones are bare bars with a style modifier. The progress values 25 and 75 are fixed in the
 * template and are not calculated from the amounts shown beside them.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiProgressBarModule } from '#kit/shell/progress-bar.component';

@Component({
  selector: 'app-progress-bar-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiProgressBarModule, QuiTextModule, TranslatePipe],
  template: `
    <p class="c-playground-subtitle">
      {{ 'playground.progress.bar' | translate }} {{ 'playground.progress.bottom' | translate }}
    </p>
    <div class="qui-progress-bar__contain--bottom">
      <qui-progress-bar [progress]="25" />
      <div class="qui-progress-bar__data">
        <div class="qui-progress-bar__data-item">
          <h3><bdi dir="ltr">-731.00 SAR</bdi></h3>
          <h5>{{ 'playground.progress.spent' | translate }}</h5>
        </div>
        <div class="qui-progress-bar__data-item">
          <qui-text color="secondary" fontType="primary-medium" fontSize="xl" letterSpacing="letterspacing-s">
            269.00
          </qui-text>
          <h6>{{ 'playground.progress.available' | translate }}</h6>
        </div>
      </div>
    </div>
    @for (block of blocks; track block.name) {
      <p class="c-playground-subtitle">
        {{ 'playground.progress.bar' | translate }} {{ 'playground.progress.' + block.name | translate }}
      </p>
      <div class="qui-progress-bar__contain--top {{ block.classes }}">
        <div class="qui-progress-bar__data">
          <div class="qui-progress-bar__data-item">
            <h3><bdi dir="ltr">-731.00 SAR</bdi></h3>
            <h5>{{ 'playground.progress.spent' | translate }}</h5>
          </div>
          <div class="qui-progress-bar__data-item">{{ 'playground.progress.available-amount' | translate }}</div>
        </div>
        <qui-progress-bar [progress]="75" />
      </div>
    }
    @for (look of looks; track look) {
      <p class="c-playground-subtitle">
        {{ 'playground.progress.bar' | translate }} {{ 'playground.progress.' + look | translate }}
      </p>
      <qui-progress-bar [class]="'qui-progress-bar--' + look" [progress]="75" />
    }
  `,
})
export class ProgressBarExampleComponent {
  /**
   * The name is the tracking key and the end of the caption's translation key, and classes is
   * added to the container's class list. The spelling 'bloqued' is part of a class name, so it
   * must stay equal to the one in the styles.
   */
  protected readonly blocks = [
    { name: 'top', classes: '' },
    { name: 'blocked', classes: 'qui-progress-bar--bloqued' },
  ];
  /**
   * Each entry is used twice: 'error' gives the class 'qui-progress-bar--error' and the caption
   * key 'playground.progress.error'. A new look therefore needs both a style and a translation.
   */
  protected readonly looks = ['error', 'warning', 'xs'];
}
