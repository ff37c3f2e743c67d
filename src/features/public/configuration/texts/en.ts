export default {
  'common.configuration.api': 'API',
  'common.configuration.app_version': 'App version',
  'common.configuration.apply': 'Apply',
  'common.configuration.configuration': 'Configuration',
  'common.configuration.export_labels': 'Export labels',
  'common.configuration.hide_log': 'Hide log',
  'common.configuration.loading': 'Loading...',
  'common.configuration.log': 'Log',
  'common.configuration.playground': 'Playground',
  'common.configuration.shell_version': 'Shell version',
  'common.configuration.show_log': 'Show log',
};
