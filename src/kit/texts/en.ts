/** Texts of the kit's own elements. */
export default {
  'qui-component.close': 'Close',
};
