/*
 * Turns each request for a notice into an entry on one stack, which a single container component
 * shows. The container is created with the first notice and stays, even when empty, until the
 * handle is closed. It gets the newest entries as a signal and reports those that end, which are
 * then removed from the stack. Callers share one handle, because it stands for the whole stack and
 * not for their own notice.
 */
import {
  ApplicationRef,
  ComponentRef,
  computed,
  createComponent,
  DOCUMENT,
  EnvironmentInjector,
  inject,
  Injectable,
  inputBinding,
  outputBinding,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavigationStart, Router } from '@angular/router';
import { BehaviorSubject } from 'rxjs';

import { QuiLanguageService } from '../../services/language.service';
import {
  QUI_NOTIFICATION_CONFIG,
  QuiNotificationConfig,
  QuiNotificationData,
  QuiNotificationLevel,
  QuiNotificationOptions,
  QuiNotificationRef,
  QuiNotificationType,
} from './notification.types';
import { QuiNotificationContainerComponent } from './notification-container.component';

/**
 * The negative limit goes to slice() and counts from the end: -2 shows the two newest.
 */
const defaults: QuiNotificationConfig = {
  position: { horizontal: 'Center', vertical: 'Top' },
  overlaySettings: { minWidth: '100%' },
  limit: -2,
  behavior: 'list',
  animations: { fadeIn: 280, fadeOut: 160 },
  swipeToClose: true,
  panToClose: true,
};

/**
 * Important has no entry, so its duration is undefined and no timer is started for it.
 */
const durations: Partial<Record<QuiNotificationLevel, number>> = {
  [QuiNotificationLevel.Long]: 10_000,
  [QuiNotificationLevel.Normal]: 7_000,
  [QuiNotificationLevel.Trivial]: 4_000,
};

/** After this time a notice has been read, and would only cover the next page. */
const READ_MS = 4_000;

const logos: Record<QuiNotificationType, string> = {
  [QuiNotificationType.Info]: 'infoCircle',
  [QuiNotificationType.Success]: 'checkCircle',
  [QuiNotificationType.Warning]: 'exclamationTriangle',
  [QuiNotificationType.Disclaimer]: 'exclamationTriangle',
  [QuiNotificationType.Danger]: 'bell',
};

/**
 * Empty parts are dropped before joining, so a title "Refused" and a description "Refused" give
 * the same words.
 */
const wordsOf = ({
  title,
  description,
  additionalInfo,
}: Pick<QuiNotificationOptions, 'title' | 'description' | 'additionalInfo'>): string =>
  [title, description, additionalInfo].filter(Boolean).join('\n');

/** Shows short messages in the page or the sheet that is open. The same text shows once. */
@Injectable({ providedIn: 'root' })
export class QuiNotificationService {
  private readonly document = inject(DOCUMENT);
  private readonly application = inject(ApplicationRef);
  private readonly environmentInjector = inject(EnvironmentInjector);
  private readonly languages = inject(QuiLanguageService);
  /**
   * The merge is shallow: an app that sets position or animations has to give the whole object.
   */
  private readonly config: QuiNotificationConfig = { ...defaults, ...inject(QUI_NOTIFICATION_CONFIG) };
  private readonly stack = new BehaviorSubject<readonly QuiNotificationData[]>([]);
  /**
   * A BehaviorSubject emits on subscription, which requireSync depends on.
   */
  private readonly notifications = toSignal(this.stack, { requireSync: true });
  /**
   * Older notices are hidden, not removed. Of three, the second and third show; when the third
   * goes, the first comes back as a new component and its full time starts again.
   */
  private readonly shown = computed(() => this.notifications().slice(this.config.limit));
  private open?: QuiNotificationRef;
  private nextId = 0;

  /** The notices on the stack, oldest first. */
  readonly notifications$ = this.stack.asObservable();

  /**
   * Runs at the start of a navigation, so that the next page doesn't begin with notices already
   * read.
   */
  constructor() {
    inject(Router).events.subscribe((event) => {
      if (event instanceof NavigationStart) this.removeRead();
    });
  }

  info(options: QuiNotificationOptions): QuiNotificationRef {
    return this.show(QuiNotificationType.Info, options);
  }

  success(options: QuiNotificationOptions): QuiNotificationRef {
    return this.show(QuiNotificationType.Success, options);
  }

  /** Something to look into. It stays until it is closed, unless it has another level. */
  warning(options: QuiNotificationOptions): QuiNotificationRef {
    // The caller's options come last and win. A level given as undefined also replaces Important,
    // and show() then takes it as Trivial.
    return this.show(QuiNotificationType.Warning, { level: QuiNotificationLevel.Important, ...options });
  }

  disclaimer(options: QuiNotificationOptions): QuiNotificationRef {
    return this.show(QuiNotificationType.Disclaimer, options);
  }

  danger(options: QuiNotificationOptions): QuiNotificationRef {
    return this.show(QuiNotificationType.Danger, options);
  }

  hideAllNotifications(): void {
    this.open?.close();
  }

  /**
   * The container stays when the last notice goes, and the next one uses it again.
   */
  remove({ id }: Pick<QuiNotificationData, 'id'>): void {
    this.stack.next(this.stack.value.filter((notification) => notification.id !== id));
  }

  /**
   * Notices without a duration and those that are always open are kept, however old they are. The
   * rest go from an age of 4,000 ms on.
   */
  private removeRead(): void {
    const isRead = ({ fadeDuration, isAlwaysOpen, shownAt }: QuiNotificationData) =>
      !!fadeDuration && !isAlwaysOpen && Date.now() - shownAt >= READ_MS;
    if (this.stack.value.some(isRead))
      this.stack.next(this.stack.value.filter((notification) => !isRead(notification)));
  }

  private show(type: QuiNotificationType, options: QuiNotificationOptions): QuiNotificationRef {
    // What isn't taken out here goes into the notice unchanged. The level itself is not stored,
    // only the duration it stands for.
    const { level = QuiNotificationLevel.Trivial, isClosable, isAlwaysOpen = false, logo, ...texts } = options;
    const { animations, swipeToClose, panToClose } = this.config;
    // The type counts too: the same words as info and as danger are two notices. A twin passes on
    // its id, so its component is kept and its timer restarts with the new data.
    const twin = this.stack.value.find((shown) => shown.type === type && wordsOf(shown) === wordsOf(texts));
    const notification: QuiNotificationData = {
      ...texts,
      id: twin?.id ?? this.nextId++,
      type,
      isClosable: typeof isClosable === 'boolean' ? isClosable : true,
      isAlwaysOpen,
      logo: logo ?? logos[type],
      fadeDuration: durations[level],
      shownAt: Date.now(),
      animations,
      swipeToClose,
      panToClose,
    };
    this.open ??= this.openStack();
    // The twin leaves its old position and the notice goes to the end, where it counts as the
    // newest and is within the limit.
    this.stack.next([...this.stack.value.filter((shown) => shown !== twin), notification]);
    return this.open;
  }

  /** The stack's element finds its own place, so the start of the app needs no overlay code to report an error. */
  private openStack(): QuiNotificationRef {
    // The signal is bound directly, so the container follows the stack without further calls.
    const container = createComponent(QuiNotificationContainerComponent, {
      environmentInjector: this.environmentInjector,
      bindings: [
        inputBinding('notifications', this.shown),
        inputBinding('config', () => this.config),
        outputBinding<QuiNotificationData>('closed', (notification) => this.remove(notification)),
      ],
    });
    const element: HTMLElement = container.location.nativeElement;
    // Read once for each stack: a change of language shows only after the stack was closed and
    // opened again.
    element.dir = this.languages.currentLanguage.isRtl ? 'rtl' : 'ltr';
    // A component created by hand belongs to no view, so without this it would not be checked for
    // changes. The body is just its first place; after rendering it moves itself.
    this.application.attachView(container.hostView);
    this.document.body.append(element);
    return this.createRef(container, element);
  }

  private createRef(container: ComponentRef<unknown>, element: HTMLElement): QuiNotificationRef {
    const ref: QuiNotificationRef = {
      close: () => {
        // A handle from an earlier stack does nothing, so it can't close the one that is open now,
        // and a second close has no effect.
        if (this.open !== ref) return;
        // The stack outlives its container, so it is emptied here; otherwise the next container
        // would show the old notices again.
        this.stack.next([]);
        this.open = undefined;
        container.destroy();
        element.remove();
      },
      isVisible: () => element.isConnected,
      getPosition: () => (element.isConnected ? element.getBoundingClientRect() : undefined),
    };
    return ref;
  }
}
