/** Where letters, forms and the receipt of a new driver wait for the share sheet. */
export const DOCUMENT_FOLDER = '.orlarf/temp/';
