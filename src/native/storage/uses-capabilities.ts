import { defer, Observable, switchMap, throwError } from 'rxjs';

import { createError } from '#core/records/errors';

import { FeatureExceptionKind } from './feature-exceptions';

export type Capabilities = Readonly<Record<string, boolean>>;

/** A feature that tells what it can do. */
export interface CapableFeature {
  getCapabilities(): Observable<Capabilities>;
}

type Operation<Args extends unknown[], Answer> = (this: CapableFeature, ...args: Args) => Observable<Answer>;

/** Lets an operation run only where the feature has all the named capabilities ("one,another"). */
export function UsesCapabilities(capabilities: string) {
  if (!capabilities) {
    throw new TypeError('UsesCapabilities decorator property "capabilities" must not be empty');
  }
  const names = capabilities.split(',');

  return <Args extends unknown[], Answer>(
    _feature: CapableFeature,
    _name: string,
    descriptor: TypedPropertyDescriptor<(...args: Args) => Observable<Answer>>,
  ): void => {
    const operation = descriptor.value as Operation<Args, Answer>;
    descriptor.value = function (this: CapableFeature, ...args: Args) {
      return defer(() => this.getCapabilities()).pipe(
        switchMap((available) => {
          const missing = names.find((name) => !available[name]);
          return missing === undefined ? operation.apply(this, args) : throwError(() => notSupported(missing));
        }),
      );
    };
  };
}

const notSupported = (name: string) =>
  createError(FeatureExceptionKind.PLATFORM_EXCEPTION, `Capability ${name} is not supported`);
