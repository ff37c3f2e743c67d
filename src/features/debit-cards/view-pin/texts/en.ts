/**
 * English wording for the PIN page, whose keys also type the Arabic table.
 */
export default {
  'private.viewPin.main.title': 'Your PIN',
  'private.viewPin.main.subtitle':
    'We show it one digit at a time, three times over. Make sure nobody can see your screen.',
};
