import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChild,
  input,
  output,
  type TemplateRef,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { escapeMarkup, OnlyEmphasisPipe } from '#core/ui/markup';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

import { type DetailRow, DetailRowsComponent } from '../rows/detail-rows.component';

const MARKS = {
  checkmark: { icon: 'check' },
  failure: { icon: 'times' },
  /** The bank is still at work, or nobody knows yet whether it went through. */
  pending: { icon: 'hourglass' },
  info: { icon: 'info-circle' },
  /** Something was made safe. */
  lock: { icon: 'lock' },
};

/** How something ended. */
export type ResultLook = keyof typeof MARKS;

/** A whole page that shows how something ended. The screen hands in the facts and decides what Done leads to. */
@Component({
  selector: 'app-generic-result-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    OnlyEmphasisPipe,
    DetailRowsComponent,
    NgTemplateOutlet,
    QuiButtonModule,
    QuiIconsModule,
    QuiShellModule,
    TranslatePipe,
  ],
  host: { '[attr.title]': 'null' },
  templateUrl: './generic-result-page.component.html',
  styleUrl: './generic-result-page.component.scss',
})
export class GenericResultPageComponent {
  /** A key or a finished text, which may hold line breaks and emphasis. What somebody typed belongs in `params`. */
  readonly title = input<string>();
  /** The same. */
  readonly desc = input<string>();
  /** The parameters of both texts; they show as they are written, never as markup. */
  readonly params = input<Readonly<Record<string, string>>>({});
  /** The facts: what, how much, where, reference. */
  readonly rows = input<readonly DetailRow[]>([]);
  /** The key of the main button's text. */
  readonly cancelText = input('common.buttons.done');
  readonly iconType = input<ResultLook>('checkmark');
  /** Further buttons, below the main one; wins over a template of this name in the content. */
  readonly actionTemplate = input<TemplateRef<unknown>>();
  readonly iconTemplate = input<TemplateRef<unknown>>();

  readonly done = output();

  private readonly placedActions = contentChild<TemplateRef<unknown>>('actionTemplate');
  private readonly placedIcon = contentChild<TemplateRef<unknown>>('iconTemplate');

  protected readonly escapedParams = computed(() =>
    Object.fromEntries(Object.entries(this.params()).map(([name, text]) => [name, escapeMarkup(text)])),
  );
  protected readonly actions = computed(() => this.actionTemplate() ?? this.placedActions());
  protected readonly icon = computed(() => this.iconTemplate() ?? this.placedIcon());
  protected readonly mark = computed(() => MARKS[this.iconType()].icon);
}
