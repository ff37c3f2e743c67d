export default {
  'private.eStatements.common.title': 'e-statements',
  'private.eStatements.common.subtitle': 'Your monthly statements',
  'private.eStatements.common.eStatementDate': 'Issued on {{date}}',
  'private.eStatements.common.download': 'Download the statement of {{month}}',
  'private.eStatements.common.downloadAs': 'Download as',
  'private.eStatements.common.pdf': 'PDF',
  'private.eStatements.common.none.title': 'No statements yet',
  'private.eStatements.common.none.text': 'The first one comes after the end of the month.',
  'private.eStatements.common.failed': 'We could not load your statements',
};
