/*
 * Draws the content of a picture sheet: a header, a preview and two grids, one of characters and
 * one of colours. Both grids come from fixed arrays and mark their active entry through
 * `isSelected`. Scrolling the body calls `stickyHeader`, which switches a class on the header
 * element directly, so the look of the header depends on the scroll position and not on component
 * state.
 */
import { ChangeDetectionStrategy, Component, ElementRef, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';
import { QuiGridModule } from '#kit/layout/grid';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/**
 * One cell of the character grid. `type` decides which optional field is read: 'image' uses
 * `imgUrl`, 'icon' uses `icon`. The compiler does not enforce the pairing, so an entry of type
 * 'image' without `imgUrl` would compile and show no picture.
 */
interface Character {
  type: 'image' | 'icon';
  imgUrl?: string;
  icon?: string;
  /**
   * May be a number or a boolean; `isSelected` brings both to one form.
   */
  selected?: number | boolean;
}

/** The inside of a sheet where the customer chooses a picture and its ground. A tap changes nothing. */
@Component({
  selector: 'app-picture-chooser',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiFormLayoutModule, QuiGridModule, QuiIconsModule, QuiSeparatorModule, QuiTextModule, TranslatePipe],
  template: `
    <div class="qui-hub__content--sticky-header">
      <div #hubHeaderComponent class="qui-hub-generic-header qui-hub-generic-header--sticky">
        <qui-form-layout verticalAlign="center" [columns]="3">
          <span>&nbsp;</span>
          <qui-text align="center" fontType="primary-bold" fontSize="l">
            {{ 'playground.page.edit-picture' | translate }}
          </qui-text>
          <qui-text align="right" color="quinary">{{ 'playground.page.done' | translate }}</qui-text>
        </qui-form-layout>
      </div>
      <div class="qui-hub__body" tabindex="0" (scroll)="stickyHeader($event)">
        <div class="picture">
          <div class="qui-avatar__outer qui-avatar--size-m">
            <div class="qui-avatar__mask"><img src="assets/images/lumen/avatar.png" alt="" /></div>
          </div>
          <h3>{{ 'playground.page.edit-picture' | translate }}</h3>
        </div>
        <qui-separator type="empty" />
        <qui-separator type="empty" />
        <qui-text color="secondary" fontSize="xs">{{ 'playground.page.character' | translate }}</qui-text>
        <qui-row [hasGutters]="false">
          @for (item of characterItems; track $index) {
            <div quiCol="custom" [quiColXs]="3">
              <div
                class="qui-avatar__outer qui-avatar--selectable qui-avatar--size-full"
                [class.qui-avatar--active]="isSelected(item)"
              >
                <div class="qui-avatar__mask">
                  @if (item.type === 'image') {
                    <img alt="" [src]="item.imgUrl" />
                  } @else {
                    <qui-icon [icon]="item.icon" />
                  }
                </div>
              </div>
            </div>
          }
        </qui-row>
        <qui-separator type="empty" />
        <qui-text color="secondary" fontSize="xs">{{ 'playground.page.color' | translate }}</qui-text>
        <qui-row [hasGutters]="false">
          @for (item of colorItems; track item.color) {
            <div quiCol="custom" [quiColXs]="3">
              <div
                class="qui-avatar__outer qui-avatar--selectable qui-avatar--size-full"
                [class.qui-avatar--active]="isSelected(item)"
              >
                <div class="qui-avatar__mask" [style.background]="item.color"></div>
              </div>
            </div>
          }
        </qui-row>
        <qui-separator type="empty" />
      </div>
    </div>
  `,
  styles: `
    .picture {
      display: grid;
      justify-items: center;
      gap: var(--space-3);
    }

    .qui-avatar--size-full {
      inline-size: calc(100% - var(--space-3));
    }

    .qui-avatar__mask {
      display: grid;
      place-items: center;
      background: var(--sand-100);
    }
  `,
})
export class PictureChooserComponent {
  /**
   * The header element, found by its template reference. A required query throws if it is read
   * before the view exists, so read it only from handlers such as `stickyHeader`, not from the
   * constructor.
   */
  private readonly header = viewChild.required<ElementRef<HTMLElement>>('hubHeaderComponent');

  /**
   * The grid tracks these by index, so two equal entries would do no harm. The first one is marked
   * with the number 1, whereas the colours below use true.
   */
  protected readonly characterItems: Character[] = [
    { type: 'image', imgUrl: 'assets/images/lumen/avatar.png', selected: 1 },
    { type: 'icon', icon: 'user' },
    { type: 'icon', icon: 'smiley' },
    { type: 'icon', icon: 'star' },
  ];
  /**
   * Each colour is a CSS variable that goes straight into the cell's background style. It is also
   * the tracking key of the loop, so a colour may appear only once.
   */
  protected readonly colorItems: { color: string; selected?: number | boolean }[] = [
    { color: 'var(--sea-100)', selected: true },
    { color: 'var(--copper-100)' },
    { color: 'var(--good-100)' },
    { color: 'var(--sand-200)' },
  ];

  /**
   * Takes just the `selected` part, so entries of both grids fit.
   */
  protected isSelected({ selected }: { selected?: number | boolean }): boolean {
    // Number() turns both 1 and true into 1, false into 0 and a missing value into NaN, which
    // equals nothing. Only 1 and true therefore count as selected; a value of 2 would not.
    return Number(selected) === 1;
  }

  /**
   * Runs on each scroll event of the sheet's body, which is the event's target because scroll
   * events of an element do not bubble.
   */
  protected stickyHeader({ target }: Event): void {
    const header = this.header().nativeElement;
    // The header's height is measured anew each time, so it stays right when text size or width
    // changes. The comparison is strict: with a header of 56 pixels, a scroll position of 56 still
    // counts as not scrolled, and 57 counts as scrolled.
    const isScrolled = (target as HTMLElement).scrollTop > header.offsetHeight;
    // The second argument sets or removes the class to match the flag instead of flipping it, so
    // repeated events on the same side of the limit change nothing.
    header.classList.toggle('qui-hub-generic-header--is-sticky', isScrolled);
  }
}
