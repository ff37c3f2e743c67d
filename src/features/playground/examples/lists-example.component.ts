/*
 * Demonstrates a swipeable row and a long list that loads more entries on scrolling. The list
 * starts with one page of numbers in a signal; when it reports that scrolling is completed, the
 * next page is appended and the signal redraws the view. The list looks for its scroll container
 * by the class scroller, so that name must match in the markup, the styles and the list's input,
 * and the box needs its fixed height to scroll at all.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiListModule } from '#kit/display/list/list.component';
import { QuiListItemModule } from '#kit/display/list/list-item.component';
import { QuiSwipeContainerModule } from '#kit/display/swipe-container/swipe-container.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

/**
 * Sets both how many entries each load adds and how far apart the month headings stand, so the two
 * cannot drift apart.
 */
const PAGE = 50;

/** A list that grows page by page, and rows that are swiped. */
@Component({
  selector: 'app-lists-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    QuiButtonModule,
    QuiIconsModule,
    QuiListItemModule,
    QuiListModule,
    QuiSwipeContainerModule,
    QuiTextModule,
    TranslatePipe,
  ],
  template: `
    <h3 class="c-playground-subtitle">{{ 'playground.lists.swipe' | translate }}</h3>
    <qui-swipe-container direction="both">
      <ng-template #leftContent>
        <qui-button class="action" type="compact" [text]="'playground.lists.edit' | translate" />
      </ng-template>
      <ng-template #mainContent>
        <qui-list-item>
          <qui-list-item-left-icon>
            <qui-icon class="qui-squared-icon" icon="electricity" />
          </qui-list-item-left-icon>
          <qui-list-item-left-content>{{ 'playground.lists.bill' | translate }}</qui-list-item-left-content>
          <qui-list-item-right-content><bdi dir="ltr">−340.00</bdi></qui-list-item-right-content>
        </qui-list-item>
      </ng-template>
      <ng-template #rightContent>
        <qui-button class="action qui-button--error" type="compact" [text]="'playground.lists.delete' | translate" />
      </ng-template>
    </qui-swipe-container>

    <h3 class="c-playground-subtitle">{{ 'playground.lists.long' | translate }}</h3>
    <div class="scroller" tabindex="0" role="region" [attr.aria-label]="'playground.lists.long' | translate">
      <qui-list infiniteScrollContainer=".scroller" [data]="numbers()" (scrollCompleted)="addPage()">
        <ng-template let-number let-index="index">
          @if (index % page === 0) {
            <qui-text color="secondary" fontSize="xxs">
              {{ 'playground.lists.month' | translate: { number: index / page + 1 } }}
            </qui-text>
          }
          <qui-list-item>
            <qui-list-item-left-content>
              {{ 'playground.lists.transaction' | translate: { number } }}
            </qui-list-item-left-content>
            <qui-list-item-right-content
              ><bdi dir="ltr">−{{ number }}.00</bdi></qui-list-item-right-content
            >
          </qui-list-item>
        </ng-template>
      </qui-list>
    </div>
  `,
  styles: `
    .scroller {
      block-size: 20rem;
      overflow: auto;
    }

    .action {
      align-self: center;
      margin-inline: var(--space-2);
    }
  `,
})
export class ListsExampleComponent {
  /**
   * Exposes the constant to the template, which can read only members of the class. A heading
   * appears where index % page is 0: index 0 gives month 1, index 50 gives 50 / 50 + 1 = month 2.
   */
  protected readonly page = PAGE;
  protected readonly numbers = signal(createPage(0));

  protected addPage(): void {
    // Builds a new array because a signal compares by identity, so pushing into the old one would
    // not redraw the list. The current length is the start of the next page: 50 entries lead to 51
    // through 100.
    this.numbers.update((numbers) => [...numbers, ...createPage(numbers.length)]);
  }
}

/**
 * Returns PAGE consecutive numbers beginning at start + 1, so createPage(0) gives 1 to 50. Being a
 * const, it is not usable until the module has run past this line; the class above calls it only
 * when an instance is created, which is later.
 */
const createPage = (start: number) => Array.from({ length: PAGE }, (_, index) => start + index + 1);
