/**
 * Forwards `/api` and `/__bank` to the bank on this machine, at `BANK_PORT`.
 */
const target = `http://127.0.0.1:${process.env['BANK_PORT']}`;

export default {
  '/api': { target, secure: false },
  '/__bank': { target, secure: false },
};
