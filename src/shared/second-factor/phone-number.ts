/** "966******123" in groups that can be read: "966 *** *** 123". Any other text stays as it is. */
export const otpPhoneNumber = (masked: string): string =>
  masked.replace(/^(\d{3})(\*{3})(\*{3})(\d{3})$/, '$1 $2 $3 $4');
