interface Place {
  readonly neighbour: Element;
  readonly side: InsertPosition;
}

/**
 * Keeps the notices where they cover nothing: in the page or the sheet that lies uppermost, between what is read and the
 * main buttons. Nothing that can be tapped moves for them; the page only ends a little sooner, and scrolls. What comes
 * while a dialog is open stands above it: behind it nobody could read or hear it.
 */
export class NoticePlace {
  private place?: Place;
  private scrolled?: Element;
  private sheet?: HTMLElement | null;
  private newestAt = 0;

  constructor(private readonly notices: HTMLElement) {}

  /**
   * Follows a new page, a sheet that opens or closes, and buttons that come later than their page. `newestAt` is the time
   * of the last notice.
   */
  update(newestAt = 0): void {
    const { notices } = this;
    const { neighbour, side } = this.find(newestAt > this.newestAt);
    this.newestAt = Math.max(newestAt, this.newestAt);
    if (notices.isConnected && neighbour === this.place?.neighbour && side === this.place.side) return;
    this.sheet?.style.removeProperty('max-block-size');
    this.sheet = neighbour.closest<HTMLElement>('.qui-hub');
    // It would grow with a notice in it, and all its rows would move.
    if (this.sheet) this.sheet.style.maxBlockSize = `${this.sheet.offsetHeight}px`;
    neighbour.insertAdjacentElement(side, notices);
    this.place = { neighbour, side };
    this.scrolled = undefined;
    notices.style.minBlockSize = '';
  }

  /**
   * What was scrolled to its end would fall when a notice goes, and a tap would hit the row above. So the room stays
   * until it is scrolled back.
   */
  keepRoom({ target }: Event): void {
    const { notices } = this;
    if (!(target instanceof Element) || notices.contains(target)) return;
    if (target.contains(notices) || notices.parentElement?.contains(target)) this.scrolled = target;
    if (!this.scrolled) return;
    const { scrollTop, scrollHeight, clientHeight } = this.scrolled;
    const below = scrollHeight - clientHeight - scrollTop;
    const room = Math.min(scrollTop, notices.offsetHeight - below);
    notices.style.minBlockSize = room > 0 ? `${room}px` : '';
  }

  private find(hasNews: boolean): Place {
    const { body } = this.notices.ownerDocument;
    const nowhere: Place = { neighbour: body, side: 'beforeend' };
    if (!this.notices.childElementCount && !this.notices.style.minBlockSize) return nowhere;

    const layer = last(
      body,
      ':is(.qui-hub-panel .qui-hub, .qui-modal-panel .qui-modal__container):not(.qui-leaving *)',
    );
    if (layer?.matches('.qui-modal__container')) {
      // What was told before the question stays behind it.
      if (!hasNews && this.place?.neighbour.isConnected) return this.place;
      return { neighbour: layer, side: 'beforebegin' };
    }
    if (layer && this.fitsBeside(layer)) {
      const side = layer.matches('.qui-hub--from-top') ? 'afterend' : 'beforebegin';
      return { neighbour: layer.parentElement!, side };
    }
    const frame = layer ?? last(body, '.qui-shell-container:not(:has(.qui-shell-container))');
    const content = frame?.querySelector(':scope > :is(.qui-shell__content, .qui-hub__content)');
    if (!content) return nowhere;
    const buttons = last(content, '.qui-page--layout-action');
    // Buttons that wait at the end of a long page may be out of sight.
    const isInReach = buttons && getComputedStyle(buttons).position === 'sticky';
    return isInReach ? { neighbour: buttons, side: 'afterbegin' } : { neighbour: content, side: 'afterend' };
  }

  /** On the shade there is room for a notice, unless the sheet is nearly as high as the screen. */
  private fitsBeside(sheet: HTMLElement): boolean {
    const room = sheet.ownerDocument.documentElement.clientHeight - sheet.offsetHeight;
    return !sheet.contains(this.notices) && room >= this.notices.offsetHeight;
  }
}

const last = (root: Element, selector: string) => [...root.querySelectorAll<HTMLElement>(selector)].at(-1);
