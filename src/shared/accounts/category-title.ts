/** "Savings Account" for the bank's category "SAVINGS_ACCOUNT". */
export const categoryTitle = (category: string): string =>
  category.replace('_', ' ').replace(/\S+/g, (word) => word[0].toUpperCase() + word.slice(1).toLowerCase());
