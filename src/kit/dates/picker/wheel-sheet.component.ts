import { A11yModule } from '@angular/cdk/a11y';
import {
  ChangeDetectionStrategy,
  Component,
  ElementRef,
  ViewEncapsulation,
  inject,
  input,
  output,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';

/** The sheet around the wheels of a picker: Cancel and Done above them. */
@Component({
  selector: 'qui-wheel-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [A11yModule, TranslatePipe],
  host: { class: 'qui-wheel-sheet' },
  template: `
    <section
      #content
      class="qui-wheel-sheet__content"
      role="dialog"
      aria-modal="true"
      cdkTrapFocus
      cdkTrapFocusAutoCapture
      [class]="block() + '__content'"
      [class.qui-wheel-sheet__content--in]="ref.isShown()"
      [attr.aria-label]="label()"
    >
      @if (heading(); as heading) {
        <p class="qui-wheel-sheet__heading" aria-live="polite">{{ heading }}</p>
      }
      <div class="qui-wheel-sheet__bar" [class]="block() + '__btn-bar'">
        <button type="button" class="qui-wheel-sheet__button" [class]="block() + '__cancel'" (click)="ref.close()">
          {{ 'qui-component.' + texts() + '.label-cancel' | translate }}
        </button>
        <ng-content select="[wheelSheetBar]" />
        <button
          type="button"
          class="qui-wheel-sheet__button qui-wheel-sheet__button--done"
          [class]="block() + '__done'"
          [disabled]="!allowDone()"
          (click)="done.emit()"
        >
          {{ 'qui-component.' + texts() + '.label-done' | translate }}
        </button>
      </div>
      <div class="qui-wheel-sheet__wheels" [class]="block() + '__wheels'"><ng-content /></div>
    </section>
  `,
  styleUrl: './wheel-sheet.component.scss',
})
export class QuiWheelSheetComponent {
  protected readonly ref = inject(QuiPickerRef);

  /** The picker's element name, which begins the names of its classes. */
  readonly block = input.required<string>();
  /** Whose texts the buttons carry. */
  readonly texts = input.required<'datepicker' | 'timepicker' | 'date-time-picker'>();
  /** What is picked, for screen readers. */
  readonly label = input<string>();
  /** What stands above the buttons. */
  readonly heading = input<string>();
  readonly allowDone = input(false);
  readonly done = output<void>();

  private readonly content = viewChild.required<ElementRef<HTMLElement>>('content');

  /** Comes up anew, to show that the next value is asked for. */
  riseAgain(): void {
    const panel = this.content().nativeElement;
    const { animationDuration, animationTimingFunction } = getComputedStyle(panel);
    const duration = parseFloat(animationDuration) * 1000;
    panel.animate?.([{ transform: 'translateY(100%)' }, {}], { duration, easing: animationTimingFunction });
  }
}
