/*
 * Turns a nested list of questions into the flat, numbered labels from which the app builds its
 * help pages. When the module loads, each category and question gets a number from its place in
 * the list, and slotsOf spreads one question over its slots. Slots without a text are filled with
 * a marker, and so is the name right after the last category and the last question.
 */
import type { Wording } from '#stand-in/bank/language';

const HIDDEN = 'Additional_Value_Hidden';

interface Question {
  name: Wording;
  description?: Wording;
  /**
   * The first wording is the heading, the others are the steps below it.
   */
  list?: [title: Wording, ...elements: Wording[]];
  text?: { title?: Wording; subtitle: Wording };
  related?: Wording[];
}

/**
 * These three names are shared, so that a related question repeats exactly the wording under which
 * it is listed.
 */
const lostCard: Wording = ['What should I do if I lose my card?', 'ماذا أفعل إذا فقدت بطاقتي؟'];
const unknownPayment: Wording = ["What if I don't recognise a transaction?", 'ماذا أفعل إذا لم أتعرف على عملية؟'];
const newPassword: Wording = ['How do I change my password?', 'كيف أغيّر كلمة المرور؟'];

/**
 * The order counts: moving an entry changes the number in its labels. A category starts with its
 * name, followed by its questions.
 */
const categories: [name: Wording, ...questions: Question[]][] = [
  [
    ['Urgent help', 'مساعدة عاجلة'],
    {
      name: lostCard,
      description: [
        'Freeze it straight away, so that nobody can use it.',
        'أوقفها مؤقتاً على الفور حتى لا يستخدمها أحد.',
      ],
      list: [
        ['To freeze a card', 'لإيقاف البطاقة مؤقتاً'],
        ['Open Cards and choose the card.', 'افتح البطاقات واختر البطاقة.'],
        ['Tap Freeze.', 'اضغط على «إيقاف مؤقت».'],
      ],
      text: {
        title: ['Found it again?', 'هل عثرت عليها؟'],
        subtitle: ['You can unfreeze it in the same place.', 'يمكنك رفع الإيقاف من المكان نفسه.'],
      },
      related: [unknownPayment, newPassword],
    },
    {
      name: unknownPayment,
      text: {
        subtitle: [
          "Open the transaction and make a complaint. We'll look into it.",
          'افتح العملية وقدّم شكوى، وسنتحقق منها.',
        ],
      },
      related: [lostCard, ['How do I order a travel card?', 'كيف أطلب بطاقة سفر؟']],
    },
  ],
  [
    ['Security', 'الأمان'],
    {
      name: newPassword,
      description: [
        'Go to Settings, Security and privacy, then Password.',
        'اذهب إلى الإعدادات، ثم الأمان والخصوصية، ثم كلمة المرور.',
      ],
    },
    {
      name: ['Can I log in with my fingerprint?', 'هل يمكنني الدخول بالبصمة؟'],
      description: [
        'Yes, on up to five phones. Turn it on under Security and privacy.',
        'نعم، على خمسة أجهزة كحد أقصى. فعّله من الأمان والخصوصية.',
      ],
    },
  ],
  [
    ['Shopping', 'التسوق'],
    {
      name: ['Why was my payment declined?', 'لماذا رُفضت عملية الدفع؟'],
      description: [
        "Check that the card isn't frozen and that your balance and limit cover the payment.",
        'تأكد من أن البطاقة غير موقوفة وأن رصيدك وحد البطاقة يغطيان المبلغ.',
      ],
    },
  ],
  [
    ['Credit cards', 'البطاقات الائتمانية'],
    {
      name: ['How do I turn points into cashback?', 'كيف أستبدل نقاطي باسترداد نقدي؟'],
      description: ['Open your credit card and choose its rewards.', 'افتح بطاقتك الائتمانية واختر المكافآت.'],
    },
  ],
];

/** Every slot that the app reads gets a text, or the marker of an unused one. */
function slotsOf({ name, description, list: [title, ...elements] = [] as never, text, related = [] }: Question) {
  // An undefined slot is kept on purpose, as the caller turns it into the marker. A question
  // without a list falls back to an empty one, which leaves both title and elements undefined.
  const slots: Record<string, Wording | undefined> = { name, 'labels.description': description };
  // Five list blocks and five text blocks are written, but a question can fill only the first of
  // each; numbers 2 to 5 are always unused.
  for (const number of [1, 2, 3, 4, 5]) {
    slots[`labels.list${number}.title`] = number === 1 ? title : undefined;
    slots[`labels.text${number}.title`] = number === 1 ? text?.title : undefined;
    slots[`labels.text${number}.subtitle`] = number === 1 ? text?.subtitle : undefined;
  }
  // The extra undefined puts a marker after the last step: two steps fill elem1 and elem2, and
  // elem3 is hidden. Without a list, elem1 is.
  [...elements, undefined].forEach((element, index) => (slots[`labels.list1.elems.elem${index + 1}`] = element));
  // There is room for three related questions. Two of them leave faq3 unused, and a fourth would
  // be dropped.
  for (const number of [1, 2, 3]) slots[`labels.related_faqs.faq${number}`] = related[number - 1];
  return Object.entries(slots);
}

/**
 * Starts with the marker after the last category: with four categories, category5 is the hidden
 * one.
 */
export const faqLabels: Record<string, Wording | string> = {
  [`private.faq.cats.category${categories.length + 1}.name`]: HIDDEN,
};
categories.forEach(([name, ...questions], index) => {
  const category = `private.faq.cats.category${index + 1}`;
  faqLabels[`${category}.name`] = name;
  // Urgent help has two questions, so its question3 carries the marker.
  faqLabels[`${category}.questions.question${questions.length + 1}.name`] = HIDDEN;
  questions.forEach((question, place) => {
    for (const [slot, text] of slotsOf(question))
      faqLabels[`${category}.questions.question${place + 1}.${slot}`] = text ?? HIDDEN;
  });
});
