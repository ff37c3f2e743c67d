import { ChangeDetectionStrategy, Component, computed, input, ViewEncapsulation } from '@angular/core';

const columnClasses: Partial<Record<string, string>> = {
  '2': 'qui-form-layout--2-columns',
  '3': 'qui-form-layout--3-columns',
  '3-2_1': 'qui-form-layout--3-columns qui-form-layout--3-2_1columns',
  '3-1_2': 'qui-form-layout--3-columns qui-form-layout--3-1_2columns',
};

/** Stands fields, texts and panels below each other, or in up to three columns. */
@Component({
  selector: 'qui-form-layout',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'qui-form-layout',
    '[class]': 'columnClass()',
    '[class.qui-form-layout--align-items--center]': "verticalAlign() === 'center'",
    '[class.qui-form-layout--align-items--bottom]': "verticalAlign() === 'bottom'",
    '[class.qui-form-layout--no-padding]': "layoutStyle() === 'noPadding'",
  },
  template: '<ng-content />',
  styleUrl: './form-layout.component.scss',
})
export class QuiFormLayoutComponent {
  /** "3-2_1" and "3-1_2" have three columns, of which the first or the last field takes two. */
  readonly columns = input<1 | 2 | 3 | '1' | '2' | '3' | '3-2_1' | '3-1_2'>(1);
  readonly verticalAlign = input<'top' | 'center' | 'bottom'>('top');
  readonly layoutStyle = input<'default' | 'noPadding'>('default');

  protected readonly columnClass = computed(() => columnClasses[this.columns()] ?? '');
}

export const QuiFormLayoutModule = [QuiFormLayoutComponent] as const;
