import {
  afterNextRender,
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  computed,
  ElementRef,
  inject,
  input,
  output,
  ViewEncapsulation,
} from '@angular/core';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiStrayTaps } from '../press/stray-taps';
import { QuiButtonLoaderComponent } from './button-loader.component';

/** What a press of a button tells: the id of the button and the click. */
export interface QuiButtonExecute {
  id: string;
  event: MouseEvent;
}

const newButtonId = (): string => `quiButton_${Math.random().toString(36).slice(2)}`;

/** The action of a screen. Listen to `execute`: a plain click comes through also while the button is disabled. */
@Component({
  selector: 'qui-button',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiButtonLoaderComponent, QuiIconComponent],
  host: {
    class: 'qui-component qui-button',
    '[class.qui-button--wide]': "type() === 'full' || type() === 'block'",
  },
  templateUrl: './button.component.html',
  styleUrl: './button.component.scss',
})
export class QuiButtonComponent {
  readonly disabled = input(false, { transform: booleanAttribute });
  /** Shows the kit's loader in the place of the icon while work is in progress. */
  readonly withLoader = input(false, { transform: booleanAttribute });
  readonly buttonId = input(newButtonId());
  /** The icon after the label. */
  readonly icon = input<string | null>();
  /** The icon before the label. */
  readonly leftIcon = input<string | null>();
  readonly text = input<string | null>();
  /** The shape: "full" and "block" take the whole width, "compact" is small, "flat" is a word without a ground. */
  readonly type = input<string | null>();
  /** The weight among its neighbours: "primary", "secondary", "tertiary" or "quaternary". */
  readonly typeStyle = input<string | null>();
  /** Asked before every press; the press counts only when it answers true. */
  readonly validate = input<(() => boolean) | null>();
  /** The press sends money or an order: a finger must leave the customer time to read what it does. */
  readonly isBinding = input(false, { transform: booleanAttribute });
  /** The name of a button that shows nothing but an icon. */
  readonly label = input<string | null>();

  /** A press that counts: the button is not disabled and `validate` had nothing against it. */
  readonly execute = output<QuiButtonExecute>();

  protected readonly classes = computed(() => {
    const [type, typeStyle] = [this.type(), this.typeStyle()];
    return `qui-button__content${type ? ` qui-button--type-${type}` : ''}${typeStyle ? ` qui-button--${typeStyle}` : ''}`;
  });

  constructor() {
    const [host, strayTaps] = [inject<ElementRef<HTMLElement>>(ElementRef), inject(QuiStrayTaps)];
    afterNextRender(() => {
      if (this.isBinding()) strayTaps.appearsToBeRead(host.nativeElement);
      else strayTaps.appears(host.nativeElement);
    });
  }

  protected press(event: MouseEvent): void {
    if (this.disabled()) return;
    const validate = this.validate();
    if (typeof validate === 'function' && !validate()) return;
    this.execute.emit({ id: this.buttonId(), event });
  }
}

export const QuiButtonModule = [QuiButtonComponent] as const;
