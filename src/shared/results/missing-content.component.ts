import { booleanAttribute, ChangeDetectionStrategy, Component, input, output } from '@angular/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** Stands in the place of what is empty or failed to load: why, and what can be done. Its texts come translated. */
@Component({
  selector: 'app-missing-content',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiIconsModule],
  host: { role: 'status' },
  template: `
    <div class="mark" [class.failed]="hasFailed()">
      <qui-icon [icon]="icon() ?? (hasFailed() ? 'exclamation-circle' : 'tray')" />
    </div>
    <h2>{{ heading() }}</h2>
    @if (text(); as text) {
      <p>{{ text }}</p>
    }
    <div class="actions">
      @if (actionText(); as text) {
        <qui-button typeStyle="tertiary" [text]="text" (execute)="action.emit()" />
      }
      <ng-content />
    </div>
  `,
  styleUrl: './missing-content.component.scss',
})
export class MissingContentComponent {
  readonly heading = input.required<string>();
  readonly text = input<string>();
  /** A picture of what is missing, such as "card". */
  readonly icon = input<string>();
  /** It could not be loaded, which must not look like "there is none". */
  readonly hasFailed = input(false, { transform: booleanAttribute });
  /** The text of the button that reports `action`. */
  readonly actionText = input<string>();

  readonly action = output();
}
