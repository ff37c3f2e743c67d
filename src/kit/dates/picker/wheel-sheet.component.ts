/*
 * Frames the wheels with a header that holds Cancel and Done, and places the picker's content
 * through two slots: elements marked wheelSheetBar above, the rest below. Cancel closes the picker
 * through its ref, while Done only emits and leaves the next step to the picker around it.
 */
import {
  ChangeDetectionStrategy,
  Component,
  ElementRef,
  inject,
  input,
  output,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSheetHeaderComponent } from '#kit/overlays/hub/sheet-header.component';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';

/** The sheet around the wheels of a picker: Cancel and Done above them. */
@Component({
  selector: 'qui-wheel-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiSheetHeaderComponent, TranslatePipe],
  host: { class: 'qui-wheel-sheet' },
  template: `
    <section #content class="qui-wheel-sheet__content" [class]="block() + '__content'">
      <qui-sheet-header
        class="qui-wheel-sheet__bar"
        aria-live="polite"
        [class]="block() + '__btn-bar'"
        [heading]="label()"
      >
        <button sheetStart type="button" [class]="block() + '__cancel'" (click)="ref.close()">
          {{ 'qui-component.' + texts() + '.label-cancel' | translate }}
        </button>
        <button type="button" [class]="block() + '__done'" [disabled]="!allowDone()" (click)="done.emit()">
          {{ 'qui-component.' + texts() + '.label-done' | translate }}
        </button>
      </qui-sheet-header>
      <div class="qui-wheel-sheet__options"><ng-content select="[wheelSheetBar]" /></div>
      <div class="qui-wheel-sheet__wheels" [class]="block() + '__wheels'"><ng-content /></div>
    </section>
  `,
  styleUrl: './wheel-sheet.component.scss',
})
export class QuiWheelSheetComponent {
  /**
   * Comes from the injector with which the picker was created; without a provider there the sheet
   * cannot be built.
   */
  protected readonly ref = inject(QuiPickerRef);

  /** The picker's element name, which begins the names of its classes. */
  readonly block = input.required<string>();
  /** Whose texts the buttons carry. */
  readonly texts = input.required<'datepicker' | 'timepicker' | 'date-time-picker'>();
  /** What is picked. */
  readonly label = input.required<string>();
  /**
   * False until the picker binds it, so Done starts out disabled.
   */
  readonly allowDone = input(false);
  /**
   * Does not close the sheet, because after the start of a range it has to stay open for the end.
   */
  readonly done = output<void>();

  private readonly content = viewChild.required<ElementRef<HTMLElement>>('content');

  /** Comes up anew, to show that the next value is asked for. */
  riseAgain(): void {
    const content = this.content().nativeElement;
    // Who asks for less motion sees the new label and wheels without the movement.
    if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    // The empty last keyframe stands for the element's own style, so the sheet ends where it was
    // and nothing of the animation remains after 280 milliseconds.
    content.animate([{ opacity: 0, transform: 'translateY(3rem)' }, {}], { duration: 280, easing: 'ease-out' });
  }
}
