/*
 * Checks how numbered labels become categories, questions and answer blocks, above all where
 * numbers are missing.
 */
import { HIDDEN } from './faq.types';
import { blocksOf, readCategories } from './faq-tree';

/**
 * Lets a test write '1.name' for the full key of category 1. A key that isn't listed reads as an
 * unused slot.
 */
const treeOf = (labels: Record<string, string>) =>
  readCategories((key) => labels[key.replace('private.faq.cats.category', '')] ?? HIDDEN);

describe('the FAQ', () => {
  it('ends at the first unused category, and sorts the others with the icons of their numbers', () => {
    // Number 4 is missing, so 5 is out of reach. Capitals sort before small letters, hence B, a,
    // b.
    const tree = treeOf({ '1.name': 'b', '2.name': 'B', '3.name': 'a', '5.name': 'never read' });
    expect(tree.map(({ name, icon }) => `${name} ${icon}`)).toEqual([
      'B lock-fill',
      'a cart-fill',
      'b exclamationmark-triangle-fill',
    ]);
  });

  it('skips unused slots of an answer, and shows the others in turn without the marker', () => {
    const labels = '1.questions.question1.labels';
    // Element 2 is missing, which hides element 3, yet the third related question is found without
    // the first two.
    const [question] = treeOf({
      '1.name': 'Cards',
      '1.questions.question1.name': 'Lost?',
      [`${labels}.list2.title`]: 'Steps',
      [`${labels}.list2.elems.elem1`]: 'Freeze',
      [`${labels}.list2.elems.elem3`]: 'never read',
      [`${labels}.text1.subtitle`]: 'Be quick',
      [`${labels}.related_faqs.faq3`]: 'Found?',
    })[0].questions;

    expect(question.relatedFAQs).toEqual(['Found?']);
    expect(blocksOf(question)).toEqual([
      { position: 1, subtitle: 'Be quick' },
      { position: 2, title: 'Steps', elements: ['Freeze'] },
    ]);
  });
});
