import { Directive, ElementRef, inject, input, type OnChanges, SecurityContext } from '@angular/core';
import { DomSanitizer } from '@angular/platform-browser';

import { HighlightSearchPipe } from '#core/ui/highlight-search.pipe';

const highlight = new HighlightSearchPipe();

/** A text in which the searched word is marked. Without a search it is plain text, which is quick to draw. */
@Directive({ selector: '[appFoundText]' })
export class FoundTextDirective implements OnChanges {
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;
  private readonly sanitizer = inject(DomSanitizer);

  readonly appFoundText = input<string>();
  readonly search = input('');

  ngOnChanges(): void {
    const [text, search] = [this.appFoundText() ?? '', this.search()];
    if (!search) this.host.textContent = text;
    else this.host.innerHTML = this.sanitizer.sanitize(SecurityContext.HTML, highlight.transform(text, search)!) ?? '';
  }
}
