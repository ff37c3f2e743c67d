import { NgTemplateOutlet } from '@angular/common';
import {
  booleanAttribute,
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

/**
 * A whole page that shows how something ended. The screen hands in the facts and decides what Done leads to.
 *
 * Its action stands below Done. After a failure, or where something is missing, it is the step that helps: dark, and
 * above Done.
 */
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
  /** The key of Done's text. */
  readonly cancelText = input('common.buttons.done');
  readonly iconType = input<ResultLook>('checkmark');
  /** The key of the text of one more button, which reports `action`. */
  readonly actionText = input<string>();
  readonly actionTest = input('result-action');
  readonly isActionBusy = input(false);
  /** Where the action's place doesn't follow from the look. */
  readonly actionHelps = input<boolean | undefined, unknown>(undefined, { transform: booleanAttribute });
  /** Further buttons, below these; wins over a template of this name in the content. */
  readonly actionTemplate = input<TemplateRef<unknown>>();
  readonly iconTemplate = input<TemplateRef<unknown>>();

  readonly done = output();
  readonly action = output();

  private readonly placedActions = contentChild<TemplateRef<unknown>>('actionTemplate');
  private readonly placedIcon = contentChild<TemplateRef<unknown>>('iconTemplate');

  protected readonly escapedParams = computed(() =>
    Object.fromEntries(Object.entries(this.params()).map(([name, text]) => [name, escapeMarkup(text)])),
  );
  protected readonly actions = computed(() => this.actionTemplate() ?? this.placedActions());
  protected readonly icon = computed(() => this.iconTemplate() ?? this.placedIcon());
  protected readonly buttons = computed(() => {
    const done = { text: this.cancelText(), test: 'result-done', press: this.done, isBusy: false };
    const text = this.actionText();
    if (!text) return [done];
    const action = { text, test: this.actionTest(), press: this.action, isBusy: this.isActionBusy() };
    const helps = this.actionHelps() ?? ['failure', 'info'].includes(this.iconType());
    return helps ? [action, done] : [done, action];
  });
  protected readonly mark = computed(() => MARKS[this.iconType()].icon);
}
