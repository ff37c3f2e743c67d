/**
 * Holds the English labels of the personal information list and, through its type, sets which keys
 * ar.ts must have. A key added or removed here has to change there too, or the build fails its
 * type check.
 */
export default {
  'private.personalInfoManage.manage_view.user_id': 'Username',
  'private.personalInfoManage.manage_view.email_address': 'Email address',
  'private.personalInfoManage.manage_view.verify_email': 'Confirm your email address',
  'private.personalInfoManage.manage_view.mobile': 'Mobile number',
  'private.personalInfoManage.manage_view.expiry_date_id': 'ID expiry date',
  'private.personalInfoManage.manage_view.national_address': 'National address',
  'private.personalInfoManage.manage_view.delivery_address': 'Delivery address',
  'private.personalInfoManage.manage_view.international_address': 'International address',
  'private.personalInfoManage.manage_view.tax_residency': 'Tax residency',
  'private.personalInfoManage.manage_view.ekyc': 'Update your details',
};
