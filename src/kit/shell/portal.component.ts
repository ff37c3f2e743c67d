import {
  afterEveryRender,
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  DOCUMENT,
  ElementRef,
  inject,
  input,
  signal,
  viewChild,
} from '@angular/core';

/** Shows its content inside another element of the page: the first that matches the selector. */
@Component({
  selector: 'qui-portal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  host: { '[hidden]': '!isPlaced()' },
  template: `<div class="qui-portal__content" #content><ng-content /></div>`,
  styles: `
    .qui-portal__content {
      display: contents;
    }
  `,
})
export class QuiPortalComponent {
  private readonly document = inject(DOCUMENT);
  private readonly content = viewChild.required<ElementRef<HTMLElement>>('content');
  private target: Element | null = null;
  private hasWarned = false;

  readonly selector = input.required<string>();
  protected readonly isPlaced = signal(false);

  constructor() {
    // The target may come later than the content, or be drawn again: it is looked up after every drawing.
    afterEveryRender({ write: () => this.place() });
    inject(DestroyRef).onDestroy(() => this.content().nativeElement.remove());
  }

  private place(): void {
    const target = this.document.querySelector(this.selector());
    if (!target && !this.hasWarned) console.warn('QuiPortal: the portal cannot find the host');
    this.hasWarned = !target;
    // Moving the content costs it the focus and any press that has begun.
    if (target === this.target) return;
    this.target = target;
    this.isPlaced.set(!!target);
    const content = this.content().nativeElement;
    if (target) target.append(content);
    else content.remove();
  }
}
