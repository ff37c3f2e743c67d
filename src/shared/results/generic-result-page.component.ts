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

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';

const PICTURES = {
  checkmark: { address: 'assets/images/lumen/checkmark-shield.svg', text: 'common.pictures.success' },
  lock: { address: 'assets/images/lumen/lock-shield.svg', text: 'common.pictures.identity_verified' },
};

/** A whole page that tells how something ended. The screen places details inside and decides what "done" leads to. */
@Component({
  selector: 'app-generic-result-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NgTemplateOutlet, QuiMobileHeaderModule, QuiSeparatorModule, QuiShellModule, QuiTextModule, TranslatePipe],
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
  readonly cancelText = input('common.buttons.done');
  /** "checkmark" for something done, anything else for something made safe. */
  readonly iconType = input<string>('lock');
  /** What can be done next; wins over a template of this name in the content. */
  readonly actionTemplate = input<TemplateRef<unknown>>();
  readonly iconTemplate = input<TemplateRef<unknown>>();

  readonly done = output();

  private readonly placedActions = contentChild<TemplateRef<unknown>>('actionTemplate');
  private readonly placedIcon = contentChild<TemplateRef<unknown>>('iconTemplate');

  protected readonly escapedParams = computed(() =>
    Object.fromEntries(Object.entries(this.params()).map(([name, text]) => [name, escaped(text)])),
  );
  protected readonly actions = computed(() => this.actionTemplate() ?? this.placedActions());
  protected readonly icon = computed(() => this.iconTemplate() ?? this.placedIcon());
  protected readonly picture = computed(() => (this.iconType() === 'checkmark' ? PICTURES.checkmark : PICTURES.lock));
}

const escaped = (text: string) => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);
