import { Directive, inject, TemplateRef } from '@angular/core';

/** Marks a template as one slide of the carousel around it. */
@Directive({ selector: '[quiCarouselItem]' })
export class QuiCarouselItemDirective {
  readonly template = inject<TemplateRef<unknown>>(TemplateRef);
}
