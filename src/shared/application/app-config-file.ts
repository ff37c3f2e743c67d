import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

/** What the build leaves in the place of a version that it was not given. */
const PLACEHOLDER = /^@\w+@$/;

export interface AppConfigFile {
  /** The version of the app in the stores. */
  marketVersion?: string;
  /** The version of the native shell around it. */
  repositoryVersion?: string;
}

/** Reads the file with which each installation comes. */
@Injectable({ providedIn: 'root' })
export class AppConfigFileService {
  private readonly http = inject(HttpClient);

  read(): Observable<AppConfigFile> {
    return this.http.get<AppConfigFile>('app-config.json').pipe(
      map(({ marketVersion, repositoryVersion = '' }) => ({
        marketVersion,
        repositoryVersion: PLACEHOLDER.test(repositoryVersion) ? undefined : repositoryVersion,
      })),
    );
  }
}
