import { ChangeDetectionStrategy, Component, computed, Directive, input, ViewEncapsulation } from '@angular/core';

type Alignment = 'stretch' | 'baseline' | 'end' | 'center' | 'start';
type Distribution = 'between' | 'around' | 'end' | 'center' | 'start';
type ColumnWidth = 'content' | 'auto' | 'full' | 'large' | 'medium' | 'small' | 'custom';

const alignments: readonly string[] = ['stretch', 'baseline', 'end', 'center', 'start'];
const distributions: readonly string[] = ['between', 'around', 'end', 'center', 'start'];
const widths: readonly string[] = ['content', 'auto', 'full', 'large', 'medium', 'small'];

/** The class of a value; a value outside the list counts as the last one, and one that was never set has no class. */
const classOf = (prefix: string, value: string | undefined, known: readonly string[]): string | undefined =>
  value === undefined ? undefined : `${prefix}-${known.includes(value) ? value : known[known.length - 1]}`;

/** A width of its own for a grid; `isFixed` keeps it from growing with a wide screen. */
@Component({
  selector: 'qui-container',
  changeDetection: ChangeDetectionStrategy.OnPush,
  host: { '[class]': "isFixed() ? 'qui-container--fixed' : 'qui-container'" },
  template: '<ng-content />',
})
export class QuiContainerComponent {
  readonly isFixed = input(false);
}

/** A row of columns; each column is any element with `quiCol`. */
@Component({
  selector: 'qui-row',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'qui-row',
    '[class]': 'classes()',
    '[class.qui-row--no-gutters]': 'hasGutters() === false',
    '[class.qui-row--no-wrap]': 'noWrap() === true',
  },
  template: '<ng-content />',
  styleUrl: './grid.scss',
})
export class QuiRowComponent {
  readonly alignVertical = input<Alignment>();
  readonly alignHorizontal = input<Distribution>();
  readonly hasGutters = input<boolean>();
  readonly noWrap = input<boolean>();

  protected readonly classes = computed(() =>
    [
      classOf('qui-row--vertical', this.alignVertical(), alignments),
      classOf('qui-row--horizontal', this.alignHorizontal(), distributions),
    ].filter((name) => name !== undefined),
  );
}

/** A column: its width by name, or in twelfths of the row for each width of the screen. */
@Directive({
  selector: '[quiCol], [quiColXs], [quiColMd], [quiColLg], [quiColXl]',
  host: {
    '[class]': 'classes()',
    '[style.--col-xs]': 'toNumber(quiColXs())',
    '[style.--col-md]': 'toNumber(quiColMd())',
    '[style.--col-lg]': 'toNumber(quiColLg())',
    '[style.--col-xl]': 'toNumber(quiColXl())',
    '[style.order]': 'toNumber(quiColOrder())',
  },
})
export class QuiColDirective {
  protected readonly toNumber = toNumber;

  readonly quiCol = input<ColumnWidth | ''>();
  readonly quiColXs = input<number | string>();
  readonly quiColMd = input<number | string>();
  readonly quiColLg = input<number | string>();
  readonly quiColXl = input<number | string>();
  readonly quiColAlignVertical = input<Alignment | 'auto'>();
  readonly quiColOrder = input<number | string>();

  protected readonly classes = computed(() =>
    [
      this.quiCol() === 'custom' ? undefined : classOf('qui-col', this.quiCol(), widths),
      classOf('qui-col--vertical', this.quiColAlignVertical(), [...alignments, 'auto']),
      ...numbered(this.quiColXs(), 'qui-col-xs', 'col-'),
      ...numbered(this.quiColMd(), 'qui-col-md', 'col-md-'),
      ...numbered(this.quiColLg(), 'qui-col-lg', 'col-lg-'),
      ...numbered(this.quiColXl(), 'qui-col-xl', 'col-xl-'),
      ...numbered(this.quiColOrder(), 'order-'),
    ].filter((name) => name !== undefined),
  );
}

/** The number at the start of a text, or nothing. */
function toNumber(value: number | string | undefined): number | null {
  const number = parseInt(String(value), 10);
  return Number.isNaN(number) ? null : number;
}

/** The classes for a number, of which the last ends in it. */
function numbered(value: number | string | undefined, ...names: string[]): string[] {
  const number = toNumber(value);
  return number === null ? [] : [...names.slice(0, -1), `${names.at(-1)}${number}`];
}

export const QuiGridModule = [QuiContainerComponent, QuiRowComponent, QuiColDirective] as const;
