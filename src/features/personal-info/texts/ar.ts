/*
 * Holds the Arabic labels of the personal information list; the English import is a type only and
 * adds nothing at run time.
 */
import type en from './en';

/**
 * The record type makes the compiler refuse a key that is missing here or that en.ts does not
 * have.
 */
const ar: Record<keyof typeof en, string> = {
  'private.personalInfoManage.manage_view.user_id': 'اسم المستخدم',
  'private.personalInfoManage.manage_view.email_address': 'البريد الإلكتروني',
  'private.personalInfoManage.manage_view.verify_email': 'تأكيد البريد الإلكتروني',
  'private.personalInfoManage.manage_view.mobile': 'رقم الجوال',
  'private.personalInfoManage.manage_view.expiry_date_id': 'تاريخ انتهاء الهوية',
  'private.personalInfoManage.manage_view.national_address': 'العنوان الوطني',
  'private.personalInfoManage.manage_view.delivery_address': 'عنوان التوصيل',
  'private.personalInfoManage.manage_view.international_address': 'العنوان الدولي',
  'private.personalInfoManage.manage_view.tax_residency': 'الإقامة الضريبية',
  'private.personalInfoManage.manage_view.ekyc': 'تحديث بياناتك',
};

export default ar;
