/*
 * Collects up to four templates from the content of the element and renders each in a container of
 * its own. Content queries find them by their reference names, a computed list keeps those that
 * exist, and the template loops over that list. A template that appears or goes later changes the
 * list, and with it the containers.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChild,
  input,
  TemplateRef,
  ViewEncapsulation,
} from '@angular/core';

/** Places buttons: beside each other, in the centre or over the full width, by the names of their templates. */
@Component({
  selector: 'qui-action-layout',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet],
  host: {
    class: 'qui-component qui-action-layout',
    '[class.qui-action-layout--form-layout]': "type() === 'formLayout'",
    '[class.qui-action-layout--no-padding]': "layoutStyle() === 'noPadding'",
  },
  template: `
    @for (action of actions(); track action.place) {
      <div class="qui-action-layout__container qui-action-layout__container--{{ action.place }}">
        <ng-container [ngTemplateOutlet]="action.template" />
      </div>
    }
  `,
  styleUrl: './action-layout.component.scss',
})
export class QuiActionLayoutComponent {
  readonly type = input<'default' | 'formLayout'>('default');
  readonly layoutStyle = input<'default' | 'noPadding'>('default');

  /**
   * Undefined as long as the caller has no template of that name; the others work the same way.
   */
  private readonly left = contentChild<TemplateRef<void>>('leftActionTemplate');
  private readonly center = contentChild<TemplateRef<void>>('centerActionTemplate');
  private readonly right = contentChild<TemplateRef<void>>('rightActionTemplate');
  private readonly full = contentChild<TemplateRef<void>>('fullActionTemplate');

  /**
   * This order is the order on the page, whatever order the caller writes: right before left still
   * gives left, right. `place` is both the key of the loop and the end of the class name, so it
   * must stay unique.
   */
  protected readonly actions = computed(() =>
    [
      { place: 'left', template: this.left() },
      { place: 'center', template: this.center() },
      { place: 'right', template: this.right() },
      { place: 'full', template: this.full() },
    ].flatMap(({ place, template }) => (template ? [{ place, template }] : [])),
  );
}

export const QuiActionLayoutModule = [QuiActionLayoutComponent] as const;
