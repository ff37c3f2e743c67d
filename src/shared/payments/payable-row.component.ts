import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { LabelPipe } from '#core/ui/label.pipe';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { AmountComponent } from '../money/amount.component';
import { InitialsIconComponent } from '../pickers/initials.component';
import { FoundTextDirective } from '../transactions/found-text.directive';
import { breakable } from '../wording/breakable';
import { type Payable } from './payable';

/** One row of a list of things to pay. With `isTicked` a tap ticks it, with `canOpen` it opens, with both a button does. */
@Component({
  selector: 'app-payable-row',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AmountComponent,
    FoundTextDirective,
    InitialsIconComponent,
    LabelPipe,
    NgTemplateOutlet,
    QuiIconsModule,
    TranslatePipe,
  ],
  templateUrl: './payable-row.component.html',
  styleUrl: './payable-row.component.scss',
})
export class PayableRowComponent {
  readonly item = input.required<Payable>();
  /** Left out, the row has no check box. */
  readonly isTicked = input<boolean>();
  readonly canOpen = input(false, { transform: booleanAttribute });
  /** A button at its end opens it, in a list whose rows are ticked. */
  readonly hasMenu = input(false, { transform: booleanAttribute });
  /** Says what opening it does, such as "Edit". */
  readonly actionText = input<string>();
  /** Marked where it stands in the row. */
  readonly search = input('');
  readonly testId = input<string>();

  readonly tick = output();
  readonly open = output();

  /** Without a title the first of the details names the row. */
  protected readonly texts = computed(() => {
    const { title, details = [] } = this.item();
    const [name = '', ...others] = [title, ...details].filter((text) => !!text);
    return { name, details: others.map(breakable) };
  });
}
