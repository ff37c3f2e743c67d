/*
 * Finds templates in the content between the component's tags by their reference names, and draws
 * those present in a fixed order, one item each.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChild,
  TemplateRef,
  ViewEncapsulation,
} from '@angular/core';

/** The foot of a page: up to three parts beside each other, as a rule the main button in the centre. */
@Component({
  selector: 'qui-footer',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet],
  template: `
    <footer class="qui-footer" role="group">
      <div class="qui-footer__claim">
        <div class="qui-footer__content">
          @for (template of templates(); track template) {
            <div class="qui-footer__item"><ng-container [ngTemplateOutlet]="template" /></div>
          }
        </div>
      </div>
    </footer>
  `,
  styleUrl: './footer.component.scss',
})
export class QuiFooterComponent {
  /**
   * Matches an ng-template marked #leftFooterTemplate; without one the signal holds undefined, not
   * an error.
   */
  private readonly left = contentChild<TemplateRef<void>>('leftFooterTemplate');
  private readonly center = contentChild<TemplateRef<void>>('centerFooterTemplate');
  private readonly right = contentChild<TemplateRef<void>>('rightFooterTemplate');

  /**
   * An absent part leaves no empty item: with only left and right given, the list has two entries
   * and right comes second.
   */
  protected readonly templates = computed(() =>
    [this.left(), this.center(), this.right()].filter((template) => template !== undefined),
  );
}

/**
 * A plain array, which a component's imports accept because Angular flattens nested arrays.
 */
export const QuiFooterModule = [QuiFooterComponent] as const;
