export default {
  'common.at': 'at',
};
