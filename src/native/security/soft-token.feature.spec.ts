import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';

import { errorOf, useHost } from '../testing/use-host';
import { SoftTokenFeature } from './soft-token.feature';

const token = {
  tokenId: '1',
  staticVector: 'v',
  serialNumber: 's',
  activationCode: 'a',
  tokenPin: '1234',
  verificationMethod: 1,
};
/** Answers through the receiver before the last one. */
const answer =
  (value: unknown) =>
  (...call: unknown[]) =>
    (call.at(-2) as (value: unknown) => void)(value);
const refuse =
  (error: unknown) =>
  (...call: unknown[]) =>
    (call.at(-1) as (error: unknown) => void)(error);

describe('SoftTokenFeature', () => {
  it('reads a configuration that says nothing about updates', async () => {
    useHost({ softToken: { getConfiguration: answer({ activeTokens: 1 }) } });
    const configuration = await firstValueFrom(TestBed.inject(SoftTokenFeature).getTokenConfiguration());
    expect(configuration).toMatchObject({ code: '200', isTokenActive: true, isUpdating: undefined });
  });

  it.each([
    ['works', { activate: answer({ code: 0 }) }, { code: 0, operation: 'activateToken' }],
    ['is refused', { activate: answer({ code: 7 }) }, { code: '-4999', operation: 'activateToken' }],
    ['fails', { activate: refuse({ code: -12, description: 'Locked' }) }, { code: -12, message: 'Locked' }],
    ['has no plugin', undefined, { code: '-4999', operation: 'activateToken' }],
  ])('tells when the activation %s', async (_case, softToken, expected) => {
    useHost({ softToken });
    const result = firstValueFrom(TestBed.inject(SoftTokenFeature).activateToken(token));
    expect(await result.catch((error: unknown) => error)).toMatchObject(expected);
  });

  it('never logs a PIN or a password', async () => {
    useHost({ softToken: { responseOnly: answer({ code: 0, description: '907431' }) } });
    const { description } = await firstValueFrom(TestBed.inject(SoftTokenFeature).responseOnly(token));
    expect(description).toBe('907431');
    expect(JSON.stringify(vi.mocked(console.log).mock.calls)).not.toMatch(/1234|907431/);
  });

  it('misses the plugin like every other feature', async () => {
    useHost();
    expect(await errorOf(TestBed.inject(SoftTokenFeature).responseOnly(token))).toMatchObject({ code: '403' });
  });
});
