import { Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

const name: Wording = ['Khalid Al Harbi', 'خالد الحربي'];

export const hasManager = ({ sample }: Person): boolean => sample === 'amal_01';

function videoCall(number: number, moment: Date, platform: string) {
  const time = moment.toTimeString().slice(0, 8);
  const videoLink = `https://meet.orla.example/call-${number}`;
  return {
    activityId: `A-${number}`,
    dueDate: `${dayOf(moment)}T${time}`,
    platform,
    status: 'OPEN',
    type: 'VIDEO_CALL',
    videoLink,
  };
}

function inDays(days: number): Date {
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + days, 10, 30);
}

const callsOf = rememberedFor((owner: Person) =>
  hasManager(owner) ? [videoCall(1, inDays(-7), 'Teams'), videoCall(2, inDays(1), 'Webex')] : [],
);

/** The app writes 5/3/2024 9:0:00. */
function readMoment(text: unknown): Date {
  const [day, month, year, hours, minutes] = String(text).split(/[/ :]/).map(Number);
  return new Date(year, month - 1, day, hours, minutes);
}

const users = '/private/v1/users';

export const managerRoutes = Router()
  .get(`${users}/rm_details`, (request, response) => {
    if (!hasManager(customer(request))) return void response.json({});
    response.json({
      rmName: inLanguageOf(request, name),
      rmBranchName: inLanguageOf(request, ['Riyadh Olaya', 'الرياض العليا']),
      rmBranchCity: inLanguageOf(request, ['Riyadh', 'الرياض']),
    });
  })
  .get(
    `${users}/relationship_manager/videocall_details`,
    (request, response) => void response.json(callsOf(customer(request))),
  )
  .get(`${users}/relationship_manager/call_feedback/codes`, (_request, response) => void response.json({}))
  .post(`${users}/relationship_manager/videocall`, (request, response) => {
    const owner = customer(request);
    const { type, platform, preferredDate } = request.body;
    if (!hasManager(owner)) refuse('NO_MANAGER', ["You don't have a relationship manager.", 'ليس لديك مدير علاقة.']);
    if (type !== 'CALLBACK') {
      if (type !== 'VIDEO_CALL' || !['Webex', 'Teams'].includes(platform)) refuse('TYPE', 'There is no such call.');
      const moment = readMoment(preferredDate);
      if (!(moment > new Date())) refuse('PAST_DATE', ['Choose a time in the future.', 'اختر موعداً لاحقاً.']);
      callsOf(owner).push(videoCall(callsOf(owner).length + 1, moment, platform));
    }
    response.json({});
  });
