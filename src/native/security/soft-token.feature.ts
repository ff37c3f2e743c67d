import { Injectable } from '@angular/core';
import { catchError, map, Observable, throwError } from 'rxjs';

import { FeatureError, FeatureResult, successResult } from '../base/feature-result';
import { NativeFeature } from '../base/native-feature';
import type { PluginCall } from '../base/plugin-call';
import type { SoftTokenAnswer, SoftTokenConfiguration, SoftTokenPlugin } from '../native-host';
import { softTokenMock } from './soft-token.mock';

export interface TokenActivation {
  tokenId: string;
  staticVector: string;
  serialNumber: string;
  activationCode: string;
  tokenPin: string;
  verificationMethod: unknown;
}

export interface TokenAccess {
  tokenId: string;
  tokenPin: string;
  verificationMethod: unknown;
}

export interface TokenConfigurationResult extends Omit<FeatureResult, 'data'> {
  isTokenActive: boolean;
  isUpdating?: boolean;
  newTokenId?: string | null;
  activeTokens?: number;
  supportedMethods?: Readonly<Record<string, boolean>>;
}

/** The answer of an operation of the token itself. */
export interface TokenResult {
  /** "200", or the number 0 of the plugin after an activation. */
  code: string | number;
  operation: string;
  message: string;
  /** The one-time password or the derivation code. */
  description?: string;
  value?: unknown;
}

const tag = '[SOFT TOKEN FEATURE]';

const deactivated: FeatureError = {
  code: '-4999',
  operation: 'activateToken',
  message: `${tag} Token plugin is not supported and/or token is deactivated`,
};

/** Generates one-time passwords on the phone. PINs, codes and passwords are never logged. */
@Injectable({ providedIn: 'root' })
export class SoftTokenFeature extends NativeFeature<'nativePlugins.softToken'> {
  readonly objectWindowMockPath = 'nativePlugins.softToken';
  protected readonly mock = softTokenMock;

  getTokenConfiguration(): Observable<TokenConfigurationResult> {
    const operation = 'getTokenConfiguration';
    const succeeded = `${tag} success loading token`;
    const failed = `${tag} failure loading token`;
    return this.ask<SoftTokenConfiguration>(
      operation,
      (plugin, done, refused) =>
        plugin.getConfiguration(done, () => refused({ code: '500', operation, message: failed })),
      { succeeded, failed },
    ).pipe(
      map((token) => ({
        code: '200',
        message: succeeded,
        operation,
        isTokenActive: (token?.activeTokens ?? 0) > 0,
        isUpdating: token?.tokenUpdate?.isUpdating,
        newTokenId: token?.tokenUpdate?.newTokenId,
        activeTokens: token?.activeTokens,
        supportedMethods: token?.supportedMethods,
      })),
    );
  }

  /** A refused activation fails like a missing plugin, with the code "-4999". */
  activateToken(token: TokenActivation): Observable<TokenResult> {
    const { tokenId, staticVector, serialNumber, activationCode, tokenPin, verificationMethod } = token;
    return this.run<SoftTokenAnswer>('activateToken', 'activating token', (plugin, done, failed) =>
      plugin.activate(
        tokenId,
        staticVector,
        serialNumber,
        activationCode,
        tokenPin,
        verificationMethod,
        (answer) => (answer?.code === 0 ? done(answer) : failed(deactivated)),
        failed,
      ),
    ).pipe(
      map(({ code }) => ({ code, operation: 'activateToken', message: `${tag} success loading token` })),
      catchError((error: FeatureError) => throwError(() => (error.code === '403' ? deactivated : error))),
    );
  }

  resetTokenPin(pins: { tokenId: string; oldPin: string; newPin: string }): Observable<TokenResult> {
    return this.run<{ value?: unknown }>('resetTokenPin', 'resetting pin', (plugin, done, failed) =>
      plugin.resetPin(pins.tokenId, pins.oldPin, pins.newPin, done, failed),
    ).pipe(map((answer) => tokenResult('resetTokenPin', 'resetting pin', { value: answer?.value })));
  }

  changeAuthMethod({ tokenId, tokenPin, verificationMethod }: TokenAccess): Observable<FeatureResult<void>> {
    return this.run<void>('changeAuthMethod', 'changing authentication method', (plugin, done, failed) =>
      plugin.changeMethod(tokenId, tokenPin, verificationMethod, done, failed),
    ).pipe(map(() => successResult('changeAuthMethod', undefined)));
  }

  /** A one-time password, as `description`. */
  responseOnly({ tokenId, tokenPin, verificationMethod }: TokenAccess): Observable<TokenResult> {
    return this.run<SoftTokenAnswer>('responseOnly', 'getting OTP', (plugin, done, failed) =>
      plugin.responseOnly(tokenId, tokenPin, verificationMethod, done, failed),
    ).pipe(map((answer) => tokenResult('responseOnly', 'getting OTP', { description: answer?.description })));
  }

  getDerivationCode({ tokenId, tokenPin, verificationMethod }: TokenAccess): Observable<TokenResult> {
    return this.run<SoftTokenAnswer>('responseOnly', 'getting derivation code', (plugin, done, failed) =>
      plugin.derivationCode(tokenId, tokenPin, verificationMethod, done, failed),
    ).pipe(
      map((answer) => tokenResult('responseOnly', 'getting derivation code', { description: answer?.description })),
    );
  }

  deactivateToken(tokenId: string): Observable<FeatureResult> {
    return this.perform<unknown>(
      'deactivateToken',
      (plugin, done, failed) =>
        plugin.deactivate(
          tokenId,
          () => done({}),
          () => failed({}),
        ),
      { succeeded: `${tag} success deactivating token`, failed: `${tag} error deactivating token` },
    );
  }

  /** Removes everything that the token keeps on the phone. */
  storageDelete(): Observable<FeatureResult<void>> {
    return this.perform<void>('storageDelete', (plugin, done, failed) => plugin.deleteStorage(done, failed), {
      succeeded: `${tag} success deleting storage`,
      failed: `${tag} error deleting storage: `,
    });
  }

  /** Fails with the plugin's own code and its description. */
  private run<Answer>(
    operation: string,
    action: string,
    call: PluginCall<SoftTokenPlugin, Answer>,
  ): Observable<Answer> {
    const lines = { succeeded: `${tag} success ${action}`, failed: `${tag} error ${action}: ` };
    return this.ask<Answer>(operation, call, lines).pipe(
      catchError((error: FeatureError) => throwError(() => withPluginCode(error))),
    );
  }
}

function tokenResult(operation: string, action: string, answer: Partial<TokenResult>): TokenResult {
  return { code: '200', operation, message: `${tag} success ${action}`, ...answer };
}

function withPluginCode(error: FeatureError): FeatureError {
  const { code, description } = Object(error.data) as Partial<SoftTokenAnswer>;
  return code === undefined ? error : { code, operation: error.operation, message: description };
}
