/** Texts of the kit's own elements. */
export default {
  'qui-component.close': 'Close',
  'qui-component.stepper.label-of': 'of',
  'qui-component.carousel.label-slide': '{{number}} of {{count}}',
  'qui-component.carousel.label-previous': 'Previous',
  'qui-component.carousel.label-next': 'Next',
  'qui-component.qr.label': 'QR code',
};
