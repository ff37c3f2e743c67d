/*
 * Builds the FAQ from flat, numbered labels and prepares an answer for display. Categories,
 * questions and list elements end at their first unused number, while lists, texts and related
 * questions are checked one by one, so gaps among them are allowed. The marker of an unused slot
 * may remain in the tree; blocksOf removes it for display.
 */
import { type FaqCategory, type FaqList, type FaqQuestion, type FaqText, HIDDEN } from './faq.types';

type Read = (key: string) => string;

/**
 * Ordered by category number: category 1 takes the first icon. There are nine, so categories 10 to
 * 15 fall back to the lifepreserver.
 */
const icons = [
  'exclamationmark-triangle-fill',
  'lock-fill',
  'cart-fill',
  'card-fill',
  'card-fill',
  'car-fill',
  'banknote-fill',
  'pencilandoutline',
  'sparkles',
];

/**
 * Counts from 1, as the keys do: 3 gives 1, 2, 3, and 0 gives an empty list.
 */
const upTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1);

/** The numbers of the slots before the first unused one. Later slots aren't looked up. */
function usedSlots(last: number, textOf: (number: number) => string): number[] {
  // If slot 4 is the first unused one, the result is 1, 2, 3. If all 15 are used, the fallback is
  // 16 and all 15 are kept.
  const firstUnused = upTo(last).find((number) => textOf(number) === HIDDEN) ?? last + 1;
  return upTo(firstUnused - 1);
}

/** The FAQ has no service of its own: it stands among the bank's labels, under numbered keys. */
export function readCategories(read: Read): FaqCategory[] {
  const keyOf = (number: number) => `private.faq.cats.category${number}`;
  // The icon is taken by number before the sort, so it stays with its category. The sort compares
  // plain strings, and equal names keep the order of their numbers.
  return usedSlots(15, (number) => read(`${keyOf(number)}.name`))
    .map((number) => ({
      name: read(`${keyOf(number)}.name`),
      icon: icons[number - 1] ?? 'lifepreserver',
      questions: readQuestions((key) => read(`${keyOf(number)}.questions.${key}`)),
    }))
    .sort((first, second) => Number(first.name > second.name) - Number(first.name < second.name));
}

/**
 * Questions keep the order of their numbers, unlike categories. The reader passed in already adds
 * the category's prefix, so keys here start at the question.
 */
function readQuestions(read: Read): FaqQuestion[] {
  return usedSlots(10, (number) => read(`question${number}.name`)).map((number) => {
    const name = read(`question${number}.name`);
    const label: Read = (key) => read(`question${number}.labels.${key}`);
    // Lists get the even positions 0, 2, 4, 6, 8 and texts the odd ones 1, 3, 5, 7, 9, so list 1
    // comes before text 1 and text 1 before list 2. A text stays if either its title or its
    // subtitle is used.
    return {
      name,
      description: { title: name, position: null, subtitle: label('description') },
      lists: upTo(5)
        .filter((list) => label(`list${list}.title`) !== HIDDEN)
        .map((list) => {
          const element = (index: number) => label(`list${list}.elems.elem${index}`);
          return {
            title: label(`list${list}.title`),
            position: 2 * list - 2,
            elements: usedSlots(15, element).map(element),
          };
        }),
      texts: upTo(5)
        .map((text) => ({
          title: label(`text${text}.title`),
          position: 2 * text - 1,
          subtitle: label(`text${text}.subtitle`),
        }))
        .filter(({ title, subtitle }) => title !== HIDDEN || subtitle !== HIDDEN),
      relatedFAQs: upTo(3)
        .map((related) => label(`related_faqs.faq${related}`))
        .filter((text) => text !== HIDDEN),
    };
  });
}

/** What an answer's page shows: the description first, then lists and texts in turn, and no marker of an unused slot. */
export function blocksOf({ description, lists, texts }: FaqQuestion): Partial<FaqText & FaqList>[] {
  const shown = (text: string) => (text === HIDDEN ? undefined : text);
  // A text with only one used part still carries the marker in the other, which is dropped here.
  const cleanTexts = texts.map(({ title, position, subtitle }) => ({
    title: shown(title),
    position: position ?? 0,
    subtitle: shown(subtitle),
  }));
  // Sorts a new array, so the question's own lists and texts keep their order.
  const blocks = [...lists, ...cleanTexts].sort((first, second) => first.position - second.position);
  // The description goes in front without its title, which only repeats the question's name. An
  // unused or empty one adds no block.
  return shown(description.subtitle) ? [{ subtitle: description.subtitle }, ...blocks] : blocks;
}
