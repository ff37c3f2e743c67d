/*
 * Serves, describes and replaces the profile picture of a customer. An avatar that is posted is
 * either an uploaded image or a colour and path, and it replaces the old one as a whole, so
 * nothing of the former kind is left behind.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

type Avatar = Partial<Record<'base64File' | 'contentType' | 'color' | 'path', string | null>>;

/** A single blue dot. */
const photo = {
  contentType: 'image/png',
  base64File: 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPj/HwADBwIAMCbHYQAAAABJRU5ErkJggg==',
};

const profileOf = rememberedFor(({ sample }: Person): { avatar: Avatar } => ({
  avatar: sample === 'basim02' ? photo : {},
}));

const resource = '/private/v1/users/avatar';

export const avatarRoutes = Router()
  .get(resource, (request, response) => {
    const { base64File, contentType } = profileOf(customer(request)).avatar;
    // An avatar made of a colour and path has no bytes to send either, so it also answers 204.
    if (base64File) response.type(String(contentType)).send(Buffer.from(base64File, 'base64'));
    else response.status(204).end();
  })
  .get(`${resource}/details`, (request, response) => {
    // The defaults make missing fields null; undefined ones would vanish from the JSON.
    const { color = null, contentType = null, path = null } = profileOf(customer(request)).avatar;
    response.json({ color, contentType, path });
  })
  .post(resource, (request, response) => {
    const { base64File, contentType, color, path }: Avatar = request.body;
    // An upload needs an image type; without an upload there must be a path, and a colour alone
    // isn't enough.
    if (base64File ? !contentType?.startsWith('image/') : !path) refuse('AVATAR', 'This is no picture.');
    profileOf(customer(request)).avatar = base64File ? { base64File, contentType } : { color, path };
    response.json({});
  });
