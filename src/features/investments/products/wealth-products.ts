/*
 * Holds the fixed catalogue of wealth products as menu rows, with an icon and a text key for the
 * row and the paragraphs of its info sheet. A small helper builds the paragraphs from four text
 * keys, so that the products share one layout. The entries hold translation keys rather than
 * display texts, so a new product also needs its texts under those keys.
 */
import type { InfoParagraph } from '#shared/containers/info-sheet.component';
import type { MenuRow } from '#shared/menu/menu-list.component';

export interface WealthProduct extends MenuRow {
  readonly paragraphs: readonly InfoParagraph[];
  /** The others are opened with the bank's capital-markets arm. */
  readonly opensAtBranch?: boolean;
}

/**
 * The four parameters are plain strings, so a swapped pair still compiles and puts a text where
 * the heading belongs. The first paragraph has no heading, and the second takes the same one for
 * all products. For IPO the result is par1 alone, par2 under the dashboard title and par3 under
 * subtitle1.
 */
const paragraphs = (about: string, benefits: string, heading: string, howToOpen: string): InfoParagraph[] => [
  { text: about },
  { heading: 'private.wealthDashboard.title', text: benefits },
  { heading, text: howToOpen },
];

export const wealthProducts: readonly WealthProduct[] = [
  {
    id: 'ORLAC',
    icon: 'chart-pie',
    text: 'private.wealthDashboard.orlacFund',
    paragraphs: paragraphs(
      'private.wealthDashboard.orlacFund_hub_par1',
      'private.wealthDashboard.orlacFund_hub_par2',
      'private.wealthDashboard.orlacFund_hub_subtitle1',
      'private.wealthDashboard.orlacFund_hub_par3',
    ),
  },
  {
    id: 'TADAWUL',
    icon: 'chart-line',
    text: 'private.wealthDashboard.tadawul',
    paragraphs: paragraphs(
      'private.wealthDashboard.tadawul_hub_par1',
      'private.wealthDashboard.tadawul_hub_par2',
      'private.wealthDashboard.tadawul_hub_subtitle1',
      'private.wealthDashboard.tadawul_hub_par3',
    ),
  },
  {
    id: 'IPO',
    icon: 'rocket',
    text: 'private.wealthDashboard.ipo',
    paragraphs: paragraphs(
      'private.wealthDashboard.ipo_hub_par1',
      'private.wealthDashboard.ipo_hub_par2',
      'private.wealthDashboard.ipo_hub_subtitle1',
      'private.wealthDashboard.ipo_hub_par3',
    ),
  },
  {
    id: 'BENEVA',
    icon: 'charity',
    text: 'private.wealthDashboard.beneva',
    opensAtBranch: true,
    paragraphs: paragraphs(
      'private.wealthDashboard.beneva_hub_par1',
      'private.wealthDashboard.beneva_hub_par2',
      'private.wealthDashboard.beneva_hub_subtitle1',
      'private.wealthDashboard.beneva_hub_par3',
    ),
  },
  {
    id: 'TIME_DEPOSIT',
    icon: 'vault',
    text: 'private.wealthDashboard.timeDeposit',
    opensAtBranch: true,
    paragraphs: paragraphs(
      'private.wealthDashboard.timeDeposit_hub_par1',
      'private.wealthDashboard.timeDeposit_hub_par2',
      'private.wealthDashboard.timeDeposit_hub_subtitle1',
      'private.wealthDashboard.timeDeposit_hub_par3',
    ),
  },
];
