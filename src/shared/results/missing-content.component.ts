import { booleanAttribute, ChangeDetectionStrategy, Component, input, output } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** Stands in the place of what is empty or failed to load: why, and what can be done. Texts may be keys. */
@Component({
  selector: 'app-missing-content',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LabelPipe, QuiButtonModule, QuiIconsModule],
  host: { role: 'status' },
  template: `
    <div class="mark" [class.failed]="hasFailed()">
      <qui-icon [icon]="icon() ?? (hasFailed() ? 'exclamation-circle' : 'tray')" />
    </div>
    <h2>{{ heading() | label }}</h2>
    @if (text(); as text) {
      <p>{{ text | label }}</p>
    }
    <div class="actions">
      @if (actionText(); as text) {
        <qui-button typeStyle="tertiary" [text]="text | label" (execute)="action.emit()" />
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
