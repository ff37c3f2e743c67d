/*
 * Lists a customer's complaints, prints one as a PDF, accepts ratings and registers new
 * complaints. Samples and new complaints live in one remembered array per customer, newest first,
 * which the listing, the PDF and the rating read. To register, the app learns the subjects from
 * the areas route and the input fields from the fields route; the two-phase transaction then
 * checks the required fields and, on commit, puts the complaint at the head of the array.
 */
import { type Request, Router } from 'express';

import { dayFromToday } from '#stand-in/bank/dates';
import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { sendPdf } from '#stand-in/bank/pdf';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import type { Person } from '#stand-in/data/people';

import { fieldsOf, type Subject, subjectOf, subjects } from './subjects.ts';

/**
 * Whether a complaint is closed isn't stored separately but follows from `closed`.
 */
interface Complaint {
  number: string;
  area: string;
  service: Wording;
  /**
   * Samples have both languages; what a customer typed is a plain string.
   */
  text: Wording | string;
  opened: string;
  closed?: string;
  answer?: Wording;
}

/**
 * Reused in turn when there are more sample complaints than topics.
 */
const topics: Pick<Complaint, 'area' | 'service' | 'text'>[] = [
  {
    area: 'CARDS',
    service: ["Cash wasn't paid out", 'لم يُصرف المبلغ'],
    text: ['The ATM took 500 SAR from my account and gave me no cash.', 'خصم الصراف 500 ر.س من حسابي ولم يصرف المبلغ.'],
  },
  {
    area: 'ACCOUNTS',
    service: ['Wrong fee', 'رسوم غير صحيحة'],
    text: ['I was charged twice for one transfer.', 'خُصمت رسوم التحويل مرتين.'],
  },
  {
    area: 'DIGITAL',
    service: ['Logging in', 'تسجيل الدخول'],
    text: ['My verification code arrives late.', 'يصل رمز التحقق متأخراً.'],
  },
  {
    area: 'BRANCHES',
    service: ['Waiting time', 'مدة الانتظار'],
    text: ['I waited an hour at the branch.', 'انتظرت ساعة في الفرع.'],
  },
];
const answer: Wording = [
  "We're sorry about this. We've put the money back into your account.",
  'نعتذر عمّا حدث. أعدنا المبلغ إلى حسابك.',
];

/**
 * Numbers run down from 700108 to 700101, so the newest comes first. The first three are open.
 * From index 3 on, a complaint closes five days after it was opened: index 3 opened 35 days ago
 * and closed 30 days ago. Indexes 0 and 4 have an answer, so an open complaint can have one too.
 */
const complaintsOf = rememberedFor(({ sample }: Person) =>
  Array.from({ length: sample === 'amal_01' ? 8 : 0 }, (_, index): Complaint => ({
    ...topics[index % topics.length],
    number: String(700_108 - index),
    opened: dayFromToday(-2 - index * 11),
    closed: index < 3 ? undefined : dayFromToday(3 - index * 11),
    answer: index % 4 === 0 ? answer : undefined,
  })),
);

/**
 * Searches the customer's own complaints only. Numbers are strings and the comparison is strict,
 * so a JSON number isn't found.
 */
const complaintOf = (request: Request, number: unknown) =>
  complaintsOf(customer(request)).find((known) => known.number === number) ?? notFound();
const statusOf = ({ closed }: Complaint): Wording => (closed ? ['Closed', 'مغلقة'] : ['Open', 'مفتوحة']);
/**
 * The value a customer entered is in the field's `description`, under its `key`. Null fields or an
 * absent key give undefined.
 */
const valueIn = ({ fields }: Record<string, unknown>, name: string) =>
  (fields as { key: string; description?: string }[] | null)?.find(({ key }) => key === name)?.description;

const resource = '/private/v1/complaints';

export const complaintRoutes = Router()
  .get(resource, (request, response) => {
    response.json(
      complaintsOf(customer(request)).map((complaint) => ({
        complaintNumber: complaint.number,
        complaintArea: complaint.area,
        complaintService: inLanguageOf(request, complaint.service),
        description: inLanguageOf(request, complaint.text),
        openingDate: complaint.opened,
        closedDate: complaint.closed,
        statusDesc: inLanguageOf(request, statusOf(complaint)),
        orlaAnswer: complaint.answer && inLanguageOf(request, complaint.answer),
      })),
    );
  })
  .post(`${resource}/pdf`, (request, response) => {
    const complaint = complaintOf(request, request.body.number);
    // A PDF line needs both languages, so the customer's own text is used for each of them. The
    // answer adds a paragraph only if there is one.
    sendPdf(response, {
      title: ['Complaint', 'شكوى'],
      lines: [
        [words.reference, complaint.number],
        [['Subject', 'الموضوع'], complaint.service],
        [['Status', 'الحالة'], statusOf(complaint)],
      ],
      paragraphs: [
        typeof complaint.text === 'string' ? [complaint.text, complaint.text] : complaint.text,
        ...(complaint.answer ? [complaint.answer] : []),
      ],
    });
  })
  .get(`${resource}/areas`, (request, response) => {
    const { transactionCode, transactionType } = request.query;
    // Both query values have to match; either one alone is refused.
    if (transactionCode !== 'GNCM' || transactionType !== 'G')
      refuse('TRANSACTION_CODE', 'There are no such complaints.');
    const named = ({ code, name }: Subject) => ({ code, description: inLanguageOf(request, name) });
    // Walks three levels: area, sub-area and service. A sub-area without services gets an empty
    // list, whereas an area without sub-areas has no `subAreas` in the JSON at all, as undefined
    // is dropped.
    response.json(
      subjects.map((area) => ({
        ...named(area),
        complaintType: 'COMPLAINT',
        subAreas: area.below?.map((subArea) => ({ ...named(subArea), services: subArea.below?.map(named) ?? [] })),
      })),
    );
  })
  .post(`${resource}/fields`, (request, response) => {
    subjectOf(request.body);
    response.json({ ...request.body, isEnableFileUpload: true, fieldsList: fieldsOf(request, request.body.areaCode) });
  })
  .post(`${resource}/evaluation`, (request, response) => {
    // Called for its not-found answer, so that a rating needs a complaint of this customer.
    complaintOf(request, request.body.srNumber);
    // The test converts its argument to text, so 5 and "5" both pass, while 0, 6, 4.5 and a
    // missing value fail.
    if (!/^[1-5]$/.test(request.body.evaluationStars)) refuse('STARS', 'A rating has one to five stars.');
    response.json({});
  });

twoPhase(complaintRoutes, '/private/v1/complaintsRegistration', {
  create(_owner, record, request) {
    subjectOf(record);
    // Finds the first required field without a value; an empty string counts as missing. Further
    // gaps come to light one at a time, as the message names a single field.
    const missing = fieldsOf(request, record['areaCode']).find(
      ({ attributeName, required }) => required && !valueIn(record, attributeName),
    );
    if (missing) refuse('FIELD', [`Fill in "${missing.description}".`, `أكمل حقل «${missing.description}».`]);
  },
  ready: ({ skipMfa }) => skipMfa,
  commit(owner, record) {
    const complaints = complaintsOf(owner);
    // Read before the new complaint is added: with the eight samples it gives 700109, the number
    // after the newest. A customer without complaints starts at 700101. Numbers stay unique as
    // long as complaints are not removed.
    const number = String(700_101 + complaints.length);
    // Put at the front to keep the newest first. With neither `closed` nor `answer`, it is listed
    // as open.
    complaints.unshift({
      number,
      area: String(record['areaCode']),
      service: subjectOf(record).name,
      text: valueIn(record, 'srDescription') ?? '',
      opened: dayFromToday(0),
    });
    return { reference: number };
  },
});
