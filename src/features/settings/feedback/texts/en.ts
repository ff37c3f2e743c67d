/**
 * Holds the English wording of the feedback form and of the thanks after it. Components refer to
 * these texts by key, so a renamed key must be changed there too. The Arabic texts take their key
 * type from this object.
 */
export default {
  'private.feedback.title': 'Give us feedback',
  'private.feedback.subtitle': 'How likely are you to recommend Orla to a friend?',
  'private.feedback.form.reasonOfScore': "What's the reason for your score?",
  'private.feedback.send': 'Send feedback',
  'private.feedback.ratingLabels.none': 'Move the slider to give a score',
  'private.feedback.ratingLabels.very_unlikely': 'Very unlikely',
  'private.feedback.ratingLabels.unlikely': 'Unlikely',
  'private.feedback.ratingLabels.unsure': 'Not sure',
  'private.feedback.ratingLabels.likely': 'Likely',
  'private.feedback.ratingLabels.very_likely': 'Very likely',
  'private.feedback.submitted.title': 'Thank you',
  'private.feedback.submitted.subtitle': 'Your feedback helps us make Orla better.',
};
