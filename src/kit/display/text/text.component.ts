import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, computed, input, ViewEncapsulation } from '@angular/core';

import { QuiPressDirective } from '../press/press.directive';
import { Known, QuiTextType, textClass } from './text-classes';

/** Typography: every text that is not a field, a button's label or a header's title. */
@Component({
  selector: 'qui-text',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet],
  host: { class: 'qui-component qui-text', '[class]': 'classes()' },
  templateUrl: './text.component.html',
  styleUrl: './text.component.scss',
})
export class QuiTextComponent {
  /** The role of the text; "link" looks like something that can be tapped. */
  readonly type = input<Known<QuiTextType>>('paragraph');
  /** Where a gap keeps the text away from its neighbours. */
  readonly space = input<Known<'none' | 'before' | 'after' | 'both'>>('none');
  readonly color = input<Known<'primary' | 'secondary' | 'terciary' | 'quaternary' | 'quinary' | 'error'>>();
  readonly fontType = input<Known<'primary-regular' | 'primary-medium' | 'primary-bold'>>();
  readonly fontSize = input<Known<'xxxs' | 'xxs' | 'xs' | 's' | 'm' | 'l' | 'xl' | 'xxl' | 'xxxl'>>();
  readonly style = input<Known<'italic' | 'oblique'>>();
  /** "left" is the side where a line starts, "right" the one where it ends: in Arabic they change places. */
  readonly align = input<Known<'left' | 'right' | 'center' | 'justify'>>();
  readonly weight = input<Known<'normal' | 'light' | 'bold'>>();
  readonly transform = input<Known<'uppercase' | 'lowercase' | 'capitalize'>>();
  readonly letterSpacing = input<Known<'letterspacing-s' | 'letterspacing-m' | 'letterspacing-l'>>();
  readonly opacity = input<Known<'opacity-s' | 'opacity-m' | 'opacity-l'>>();

  protected readonly role = computed(() => this.type() || 'line');
  protected readonly hasSpaceBefore = computed(() => this.space() === 'before' || this.space() === 'both');
  protected readonly hasSpaceAfter = computed(() => this.space() === 'after' || this.space() === 'both');
  protected readonly classes = computed(() =>
    [
      textClass('type', this.role()),
      textClass('color', this.color()),
      textClass('font-family', this.fontType()),
      textClass('font-size', this.fontSize()),
      textClass('font-style', this.style()),
      textClass('text-align', this.align()),
      textClass('font-weight', this.weight()),
      textClass('text-transform', this.transform()),
      textClass('letter-spacing', this.letterSpacing()),
      textClass('opacity', this.opacity()),
    ]
      .filter(Boolean)
      .join(' '),
  );
}

// The compiler finds the parts of the list only where the list itself stands.
export { QuiPressDirective };
export const QuiTextModule = [QuiTextComponent, QuiPressDirective] as const;
