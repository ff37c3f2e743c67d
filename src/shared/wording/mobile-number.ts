/** "+966 54 000 0011" for a Saudi mobile number; any other text stays as it is. Show it left to right. */
export function mobileNumber(number: string | null | undefined): string {
  return (number ?? '').replace(/^\+?966(5\d)(\d{3})(\d{4})$/, '+966\u00a0$1\u00a0$2\u00a0$3');
}
