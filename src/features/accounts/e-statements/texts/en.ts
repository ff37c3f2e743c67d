/**
 * Holds the English texts of the statements page. Its keys are the measure for the Arabic file, so
 * a key added or renamed here must change there too, or that file no longer compiles.
 */
export default {
  'private.eStatements.common.title': 'Statements',
  'private.eStatements.common.subtitle': 'Your monthly statements',
  'private.eStatements.common.eStatementDate': 'Issued on {{date}}',
  'private.eStatements.common.download': 'Download the {{month}} statement',
  'private.eStatements.common.downloadAs': 'Download as',
  'private.eStatements.common.pdf': 'PDF',
  'private.eStatements.common.none.title': 'No statements yet',
  'private.eStatements.common.none.text': 'Your first statement will be ready after the end of the month.',
  'private.eStatements.common.failed': "We couldn't load your statements",
};
