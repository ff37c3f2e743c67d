/**
 * Holds the English wording of the FAQ texts, and its keys set the type that the Arabic texts must
 * satisfy. A key added here must therefore be added there too, or the build fails.
 */
export default {
  'private.faq.title': 'Frequently asked questions',
  'private.faq.subtitle': 'What do you need help with?',
  'private.faq.none': 'There are no questions here yet',
  'private.faq.faq_detail.related_faq': 'Related questions',
  'private.faq.faq_detail.did_this_help': 'Did this help?',
  'private.faq.faq_detail.sorry': 'Sorry about that',
  'private.faq.faq_detail.get_in_touch': "Get in touch and we'll work it out together.",
  'private.faq.faq_detail.chat': 'Chat with us',
  'private.faq.faq_detail.call_me': 'Call me',
  'private.faq.callback.title': "We'll call you",
  'private.faq.callback.subtitle': 'Customer care will call your mobile number as soon as they can.',
};
