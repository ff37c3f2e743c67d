/*
 * Answers the purposes that a transfer can have, by group and in the language of the request, and
 * the default purpose of a beneficiary.
 */
import { Router } from 'express';

import { inLanguageOf } from '#stand-in/bank/language';

import { purposeGroups } from './samples.ts';

/** By the id of the beneficiary. */
const defaultPurposes: Readonly<Record<string, string>> = { '11': 'FAM' };

export const purposeRoutes = Router()
  .get('/private/v1/purposes', (request, response) => {
    response.json(
      purposeGroups.map(({ heading, purposes }) => ({
        description: inLanguageOf(request, heading),
        purposes: Object.entries(purposes).map(([code, text]) => ({ code, description: inLanguageOf(request, text) })),
      })),
    );
  })
  .get('/private/v1/default_purposes/:id', (request, response) => {
    const code = defaultPurposes[request.params.id] ?? '';
    // The codes are keys within the groups, so the group has to be found first; without a match
    // the answer is an empty object.
    const text = purposeGroups.find(({ purposes }) => purposes[code])?.purposes[code];
    response.json(text ? { code, description: inLanguageOf(request, text) } : {});
  });
