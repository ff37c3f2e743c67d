import { inject, Injectable, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { BehaviorSubject } from 'rxjs';

export enum QuiMobileHeaderType {
  Default = 'default',
  Transparent = 'transparent',
}

/** Title, logo and look of the page header, for screens that set them instead of placing them. */
@Injectable({ providedIn: 'root' })
export class QuiMobileHeaderService {
  private readonly router = inject(Router);
  private readonly titles = new BehaviorSubject('');
  private readonly logos = new BehaviorSubject('');
  private readonly types = new BehaviorSubject(QuiMobileHeaderType.Default);
  private readonly pageTitle = signal({ text: '', page: 0 });

  readonly title$ = this.titles.asObservable();
  readonly logo$ = this.logos.asObservable();
  readonly type$ = this.types.asObservable();
  readonly logo = toSignal(this.logo$, { requireSync: true });
  readonly type = toSignal(this.type$, { requireSync: true });

  setTitle(title: string): void {
    this.titles.next(title);
    this.pageTitle.set({ text: title, page: this.currentPage() });
  }

  setLogo(logo: string): void {
    this.logos.next(logo);
  }

  setType(type: QuiMobileHeaderType): void {
    this.types.next(type);
  }

  clearTitle(): void {
    this.setTitle('');
  }

  clearLogo(): void {
    this.setLogo('');
  }

  /** The number of the page that is shown or on its way; later pages have higher ones. */
  currentPage(): number {
    return (this.router.currentNavigation() ?? this.router.lastSuccessfulNavigation())?.id ?? 0;
  }

  /** The title that the page set for itself. One that an earlier page left behind is not shown again. */
  titleOf(page: number): string {
    const { text, page: setBy } = this.pageTitle();
    return setBy >= page ? text : '';
  }
}
