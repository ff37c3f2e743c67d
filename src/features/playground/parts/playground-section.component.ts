import { ChangeDetectionStrategy, Component, input, signal, ViewEncapsulation } from '@angular/core';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

/** A title that opens and closes what is shown below it. The content stays as it was left. */
@Component({
  selector: 'app-playground-section',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIconComponent],
  template: `
    <button type="button" class="c-playground-title" [attr.aria-expanded]="isOpen()" (click)="toggle()">
      {{ title() }}
      @if (!isPage() || !isOpen()) {
        <qui-icon [icon]="isOpen() ? 'chevronUp' : 'chevronDown'" />
      }
    </button>
    <div
      class="c-playground-content"
      [class.c-playground-pages]="isPage()"
      [class.show]="isOpen()"
      [class.hide]="!isOpen()"
    >
      <ng-content />
    </div>
  `,
  styleUrl: './playground-section.component.scss',
})
export class PlaygroundSectionComponent {
  readonly title = input.required<string>();
  /** Whether the content is a whole page rather than a part of one. */
  readonly isPage = input(false);
  protected readonly isOpen = signal(false);

  protected toggle(): void {
    this.isOpen.update((isOpen) => !isOpen);
  }
}
