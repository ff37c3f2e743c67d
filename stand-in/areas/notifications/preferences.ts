/*
 * Reads and changes the channels on which a customer accepts marketing messages. A change runs
 * through the twoPhase hooks: create demands a full login, check tries the channel list, and
 * commit converts it again and stores it. The inquiry reads the same remembered object, so it
 * shows the new list after a commit.
 */
import { Router } from 'express';

import { verificationOf } from '#stand-in/areas/personal-info/mail';
import { refuse } from '#stand-in/bank/errors';
import { customer, fullyLoggedIn } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import type { Person } from '#stand-in/data/people';

import { pushDevicesOf } from './push.ts';

const codes: Record<string, string> = { email: 'EML', sms: 'SMS', push: 'PSH' };

const preferencesOf = rememberedFor(({ sample }: Person) => ({
  channels: sample === 'amal_01' ? ['SMS', 'PSH'] : [],
}));

/**
 * Turns the names in the first preference of the first product into codes, as ['email', 'push']
 * into ['EML', 'PSH']. An unknown name refuses the whole request; an empty list passes and leaves
 * no channel.
 */
function channelsOf({ products }: Record<string, unknown>): string[] {
  // Object() turns missing products into an empty object, so the path ends in undefined and is
  // refused below instead of throwing a TypeError.
  const channels: unknown = Object(products)[0]?.productChannelPreferences?.[0]?.channels;
  if (!Array.isArray(channels)) return refuse('CHANNELS', 'The request names no channels.');
  return channels.map((name: string) => codes[name] ?? refuse('CHANNELS', 'There is no such channel.'));
}

const resource = '/private/v1/notificationCenter/notifications';

export const preferenceRoutes = Router().get(`${resource}/inquire_product_preferences`, (request, response) => {
  const owner = customer(request);
  const { channels } = preferencesOf(owner);
  response.json({
    email: owner.email,
    emailVerified: verificationOf(owner).verified,
    phoneNumber: owner.mobile,
    pushEnabled: pushDevicesOf(owner).size > 0,
    products: [
      {
        productId: owner.cif,
        productType: 'CUSTOMER',
        productChannelPreferences: [{ channels, productCategoryLabel: 'MARKETING' }],
      },
    ],
  });
});

twoPhase(preferenceRoutes, `${resource}/product_preferences`, {
  create: (_owner, _record, request) => void fullyLoggedIn(request),
  check: (_owner, record) => void channelsOf(record),
  ready: ({ skipMfa }) => skipMfa,
  commit: (owner, record) => void (preferencesOf(owner).channels = channelsOf(record)),
});
