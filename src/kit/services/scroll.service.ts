import { DOCUMENT, inject, Injectable } from '@angular/core';

import { QuiLanguageService } from './language.service';

/** How a web view counts the horizontal offset of a container that is written right to left. */
export type RtlScrollType = 'default' | 'negative' | 'reverse';

@Injectable({ providedIn: 'root' })
export class QuiScrollService {
  private readonly document = inject(DOCUMENT);
  private readonly languages = inject(QuiLanguageService);

  /** Where it is false, a scroll with `behavior: 'smooth'` jumps. */
  readonly supportsNativeSmoothScroll = 'scrollBehavior' in this.document.documentElement.style;

  scrollToElement(id: string): void {
    const element = this.document.getElementById(id);
    if (element) element.scrollIntoView({ behavior: 'smooth', block: 'start' });
    else console.error('No element found to scroll to');
  }

  getRtlScrollType(element: HTMLElement): RtlScrollType | undefined {
    if (!this.languages.currentLanguage.isRtl) return 'default';
    if (element.scrollLeft > 0) return 'reverse';
    element.scrollLeft = 1;
    return element.scrollLeft === 0 ? 'negative' : undefined;
  }

  /** Turns an offset from the start of the line into the one that the container wants. */
  calculateRtlScrollLeft(element: HTMLElement, offset = 0): number | undefined {
    const type = this.getRtlScrollType(element);
    const hidden = element.scrollWidth - element.clientWidth;
    if (type === 'default') return offset;
    if (type === 'negative') return offset + hidden + element.scrollLeft;
    return type && offset + hidden - element.scrollLeft;
  }
}
