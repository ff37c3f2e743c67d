import { ChangeDetectionStrategy, Component, computed, input, resource, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { QuiQrCorrection } from './qr-path';

/** What a QR code says and how it looks; every field but the text has a default that scanners read well. */
export interface QuiQrOptions {
  text: string;
  /** The width in pixels. */
  size?: number;
  colorDark?: string;
  colorLight?: string;
  /** How much of the code may be damaged: from "L" (little) to "H". */
  correctLevel?: QuiQrCorrection;
}

/** The empty edge that scanners need, in squares. */
const QUIET = 4;

/** A QR code for a text. */
@Component({
  selector: 'qui-qr',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [TranslatePipe],
  host: { class: 'qui-component qui-qr' },
  template: `
    @if (shown(); as code) {
      <svg
        role="img"
        shape-rendering="crispEdges"
        [attr.aria-label]="'qui-component.qr.label' | translate"
        [attr.viewBox]="code.viewBox"
        [style.inline-size.px]="code.width"
        [style.background]="code.colorLight"
      >
        <path [attr.d]="code.path" [attr.fill]="code.colorDark ?? 'currentColor'" />
      </svg>
    }
  `,
  styleUrl: './qr.component.scss',
})
export class QuiQrComponent {
  readonly options = input<string | QuiQrOptions | null>();

  private readonly settings = computed<QuiQrOptions | undefined>(() => {
    const options = this.options();
    const settings = typeof options === 'string' ? { text: options } : options;
    return settings?.text ? settings : undefined;
  });
  // The drawing comes with the first code that is shown.
  private readonly drawing = resource({
    params: this.settings,
    loader: async ({ params }) => (await import('./qr-path')).drawQrPath(params.text, params.correctLevel ?? 'M'),
  });
  protected readonly shown = computed(() => {
    const settings = this.settings();
    if (!settings || !this.drawing.hasValue()) return undefined;
    const { size, path } = this.drawing.value();
    const { size: width, colorDark, colorLight } = settings;
    const side = size + 2 * QUIET;
    return { path, width, colorDark, colorLight, viewBox: `${-QUIET} ${-QUIET} ${side} ${side}` };
  });
}

export const QuiQrModule = [QuiQrComponent] as const;
