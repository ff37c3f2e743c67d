import { DOCUMENT, inject, Injectable, InjectionToken } from '@angular/core';
import { BehaviorSubject, distinctUntilChanged, map } from 'rxjs';

/** The installations of the kit; each has a look of its own. */
export type QuiProjectCode = 'qln' | 'orla-mobile';

export interface QuiTheme {
  code: string;
  description: string;
}

export interface QuiProject {
  code: QuiProjectCode;
  description: string;
  themes: readonly QuiTheme[];
}

export interface QuiThemeConfig {
  defaultProject: QuiProjectCode;
  defaultTheme: string;
  /** The first part of every sheet's name. */
  defaultPrefix: string;
  projects: Partial<Record<QuiProjectCode, QuiProject>>;
}

const defaultTheme: QuiTheme = { code: 'default', description: 'default' };

export const QuiDefaultThemeConfig: QuiThemeConfig = {
  defaultProject: 'qln',
  defaultTheme: 'default',
  defaultPrefix: 'styles',
  projects: {
    qln: {
      code: 'qln',
      description: 'QUILLON',
      themes: [defaultTheme, { code: 'alter', description: 'Alternate theme for qln' }],
    },
    'orla-mobile': { code: 'orla-mobile', description: 'Orla mobile', themes: [defaultTheme] },
  },
};

export const QUI_THEME_CONFIG = new InjectionToken<QuiThemeConfig>('themes', { factory: () => QuiDefaultThemeConfig });

interface Selection {
  project: QuiProject;
  theme: QuiTheme;
}

/**
 * Swaps the page's style sheets: a base sheet for each project and one for each of its themes. The old sheets go when
 * the new ones have loaded, so that the page never stands there without any.
 */
@Injectable({ providedIn: 'root' })
export class QuiThemeService {
  private readonly document = inject(DOCUMENT);
  private readonly config = inject(QUI_THEME_CONFIG);
  private readonly projects = Object.values(this.config.projects);
  private readonly selection = new BehaviorSubject<Selection>(this.findStart());
  private readonly themes = new BehaviorSubject(this.selection.value.project.themes);
  /** Under which address the host page linked a sheet, where a hash belongs to the name. */
  private readonly hashedFiles = new Map<string, string>();

  readonly selectedProject$ = this.selection.pipe(
    map(({ project }) => project),
    distinctUntilChanged(),
  );
  readonly selectedTheme$ = this.selection.pipe(
    map(({ theme }) => theme),
    distinctUntilChanged(),
  );
  readonly projects$ = new BehaviorSubject(this.projects).asObservable();
  readonly themes$ = this.themes.asObservable();

  /** Selects a project and one of its themes; an unknown project changes nothing. */
  setProject(code: string, themeCode = 'default'): void {
    const project = this.projects.find((known) => known.code === code);
    if (!project) return;
    this.select({ ...this.selection.value, project });
    this.setTheme(project.themes.some((theme) => theme.code === themeCode) ? themeCode : 'default');
    this.themes.next(project.themes);
  }

  setTheme(code: string): void {
    const { project } = this.selection.value;
    const theme = project.themes.find((known) => known.code === code);
    if (!theme) throw new Error(`Selected theme "${code}" is not available in project "${project.code}"`);
    this.select({ project, theme });
  }

  private select(next: Selection): void {
    const previous = this.selection.value;
    this.selection.next(next);
    const [project, oldProject] = [next.project.code, previous.project.code];
    if (project !== oldProject) {
      this.link(`${project}-default`);
      this.link(project, () => {
        this.remove(oldProject);
        this.remove(`${oldProject}-${previous.theme.code}`);
      });
    } else if (next.theme.code !== previous.theme.code) {
      this.link(`${project}-${next.theme.code}`, () => this.remove(`${project}-${previous.theme.code}`));
    }
  }

  private link(name: string, whenLoaded?: () => void): void {
    const id = `${this.config.defaultPrefix}-${name}`;
    if (this.document.getElementById(id)) return;
    const sheet = this.document.createElement('link');
    sheet.id = id;
    sheet.rel = 'stylesheet';
    sheet.href = this.hashedFiles.get(`${id}.css`) ?? `${id}.css`;
    if (whenLoaded) sheet.addEventListener('load', whenLoaded, { once: true });
    this.document.head.append(sheet);
  }

  private remove(name: string): void {
    const id = `${this.config.defaultPrefix}-${name}`;
    const sheet = this.document.getElementById(id) ?? this.findHostSheet(id);
    sheet?.remove();
  }

  /** A sheet that the host page linked has no id, only an address. */
  private findHostSheet(id: string): Element | undefined {
    const sheet = [...this.document.querySelectorAll('link')].find((link) => getFile(link).includes(`${id}.`));
    if (sheet && !getFile(sheet).includes(`${id}.css`)) this.hashedFiles.set(`${id}.css`, getFile(sheet));
    return sheet;
  }

  private findStart(): Selection {
    const project = this.config.projects[this.config.defaultProject]!;
    return { project, theme: project.themes.find(({ code }) => code === this.config.defaultTheme)! };
  }
}

const getFile = (link: Element): string => link.getAttribute('href') ?? '';
