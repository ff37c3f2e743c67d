import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/** Something that waits for the customer or the bank, with its buttons. Texts are keys or finished texts. */
@Component({
  selector: 'app-finance-notice',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [LabelPipe, QuiIconsModule],
  template: `
    <qui-icon icon="hourglass" />
    <div>
      <strong>{{ heading() | label }}</strong>
      <p>{{ text() | label }}</p>
      <div class="actions"><ng-content /></div>
    </div>
  `,
  styles: `
    :host {
      display: flex;
      align-items: start;
      gap: var(--space-3);
      padding: var(--space-4);
      border-radius: var(--radius-l);
      background: var(--warn-100);
    }

    qui-icon {
      flex: none;
      color: var(--warn-700);
    }

    .actions {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
      margin-block-start: var(--space-3);
    }
  `,
})
export class FinanceNoticeComponent {
  readonly heading = input.required<string>();
  readonly text = input.required<string>();
}
