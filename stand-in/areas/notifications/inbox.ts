/*
 * Keeps an in-app message inbox for each customer and serves it over HTTP: a filtered page, adding
 * or replacing a message, marking as read and deleting. The handlers reach the list through
 * inboxOf, so what one changes the next one sees. Texts are stored as they came and put into the
 * request's language only on the way out. The list runs from newest to oldest, since new messages
 * go to the front.
 */
import { Router } from 'express';

import { dayOf } from '#stand-in/bank/dates';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { sendPage } from '#stand-in/bank/paging';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

interface Notice {
  messageId: string;
  category: string;
  title: Wording | string;
  content: Wording | string;
  sentDate: string;
  read: boolean;
}

const samples: [category: string, title: Wording, content: Wording][] = [
  [
    'TRANSACTION',
    ['Card purchase', 'عملية شراء'],
    [
      "You paid 212.40 SAR at Corner Market with your debit card. If this wasn't you, freeze the card and call us.",
      'دفعت 212.40 ر.س لدى سوق الحي ببطاقة الخصم. إن لم تقم بهذه العملية فأوقف البطاقة واتصل بنا.',
    ],
  ],
  [
    'GENERAL',
    ['Your statement is ready', 'كشف حسابك جاهز'],
    [
      'You can read and share your monthly statement under the services of your account.',
      'يمكنك الاطلاع على كشف حسابك الشهري ومشاركته من خدمات الحساب.',
    ],
  ],
  [
    'TRANSACTION',
    ['Money received', 'تحويل وارد'],
    [
      '1,000.00 SAR from Omar Saleh has arrived in your current account.',
      'وصل إلى حسابك الجاري 1,000.00 ر.س من عمر صالح.',
    ],
  ],
  [
    'GENERAL',
    ['Keep your account safe', 'حافظ على أمان حسابك'],
    [
      'We will never ask for your password, PIN or verification code, by phone or in a message.',
      'لن نطلب منك أبداً كلمة المرور أو الرقم السري أو رمز التحقق، لا بالهاتف ولا برسالة.',
    ],
  ],
];

const HOUR_MS = 3_600_000;

/**
 * The list sits in an object so that handlers can assign a new array to notices and have it
 * remembered.
 */
const inboxOf = rememberedFor(({ sample }: Person) => ({
  notices: Array.from({ length: sample === 'amal_01' ? 60 : 0 }, (_, index): Notice => {
    const [category, title, content] = samples[index % samples.length];
    // The first is one hour old and each next one 32 hours older, so index 2 gives 65 hours. The
    // texts repeat after the four samples: index 4 uses the first again.
    const sentDate = new Date(Date.now() - (1 + index * 32) * HOUR_MS).toISOString();
    return { messageId: `n${index + 1}`, category, title, content, sentDate, read: index >= 5 };
  }),
}));

const resource = '/private/v1/notificationCenter/notifications/inApp';

export const inboxRoutes = Router()
  .get(`${resource}/search_by_date`, (request, response) => {
    const { category, dateFrom = '0', dateTo = '9' } = request.query;
    const found = inboxOf(customer(request)).notices.filter((notice) => {
      const day = dayOf(new Date(notice.sentDate));
      // Days are compared as text. The default bounds '0' and '9' sort before and after any day
      // that starts with 2, so a missing date leaves that side open.
      return (!category || notice.category === category) && day >= String(dateFrom) && day <= String(dateTo);
    });
    sendPage(
      request,
      response,
      found.map((notice) => ({
        ...notice,
        title: inLanguageOf(request, notice.title),
        content: inLanguageOf(request, notice.content),
      })),
    );
  })
  .put(resource, (request, response) => {
    const inbox = inboxOf(customer(request));
    const { messageId, title, content } = request.body;
    const notice = {
      messageId,
      title: title ?? '',
      content: content ?? '',
      category: 'GENERAL',
      sentDate: new Date().toISOString(),
      read: false,
    };
    // Filtering out the same messageId makes a repeated PUT replace the earlier notice, which
    // moves to the front as unread.
    inbox.notices = [notice, ...inbox.notices.filter((other) => other.messageId !== messageId)];
    response.json({});
  })
  .post(`${resource}/markAsRead`, (request, response) => {
    // A notice once read stays read, because ||= looks at messageIds only for those still unread.
    for (const notice of inboxOf(customer(request)).notices)
      notice.read ||= request.body.messageIds.includes(notice.messageId);
    response.json({});
  })
  .delete(`${resource}/:messageId`, (request, response) => {
    const inbox = inboxOf(customer(request));
    inbox.notices = inbox.notices.filter(({ messageId }) => messageId !== request.params.messageId);
    response.json({});
  });
