import { ChangeDetectionStrategy, Component, input, output, ViewEncapsulation } from '@angular/core';

/** Holds a screen's fields and tells when the customer presses Enter in one of them. */
@Component({
  selector: 'qui-form',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  host: { class: 'qui-component qui-form' },
  template: `
    <form
      class="qui-form__form"
      [attr.novalidate]="noValidate() ? '' : null"
      (submit)="onSubmit($event)"
      (keydown.enter)="onEnter($event)"
    >
      <ng-content />
    </form>
  `,
  styles: '.qui-form { display: block; }',
})
export class QuiFormComponent {
  /** Keeps the browser's own checks and messages away. */
  readonly noValidate = input(true);
  /** Keeps the browser from sending the form, which would load the page anew. */
  readonly preventSubmit = input(true);

  // eslint-disable-next-line @angular-eslint/no-output-native -- screens listen to it by this name
  readonly submit = output<void>();

  /** Once for each press: a key that is held down must not send twice, and one that presses a button does only that. */
  protected onEnter(event: Event): void {
    const isOnButton = !!(event.target as Element).closest('button, a[href]');
    if (!(event as KeyboardEvent).repeat && !event.defaultPrevented && !isOnButton) {
      this.submit.emit();
    }
  }

  protected onSubmit(event: Event): void {
    // The browser's event would reach the screen under the name of the kit's own.
    event.stopPropagation();
    if (this.preventSubmit()) {
      event.preventDefault();
    }
  }
}

/** What a screen imports to place forms. */
export const QuiFormModule = [QuiFormComponent] as const;
