/**
 * Gives the English wording for the page of savings products and the sheet that explains them.
 * Five products share one key pattern: the bare key is the name, _hub_par1 and _hub_par2 say what
 * it is and what to expect, _hub_subtitle1 heads the last part, and _hub_par3 tells how to begin.
 * A new product needs the whole set. The branch_locator text labels the button for products opened
 * at a branch, and veltratadawul is the line shown for the rest. Keys are looked up as plain
 * strings, so renaming one means changing its users and the other language too.
 */
export default {
  'private.wealthDashboard.addNewWealthAccount.title': 'Grow your wealth',
  'private.wealthDashboard.addNewWealthAccount.subtitle': 'Choose a product to see how it works.',
  'private.wealthDashboard.title': 'What you get',
  'private.wealthDashboard.veltratadawul': 'Available through Veltra Tadawul',
  'private.wealthDashboard.commons.branch_locator': 'Find a branch',
  'private.wealthDashboard.orlacFund': 'Investment funds',
  'private.wealthDashboard.orlacFund_hub_par1':
    'A fund pools your money with that of other investors, and professionals manage it.',
  'private.wealthDashboard.orlacFund_hub_par2':
    'A spread of investments in riyals or dollars. The value of your units can fall as well as rise.',
  'private.wealthDashboard.orlacFund_hub_subtitle1': 'How to start',
  'private.wealthDashboard.orlacFund_hub_par3':
    'Open a fund account with Orla Capital, then add money to it from this app.',
  'private.wealthDashboard.tadawul': 'Tadawul portfolio',
  'private.wealthDashboard.tadawul_hub_par1': 'A portfolio holds the shares you buy on the Tadawul exchange.',
  'private.wealthDashboard.tadawul_hub_par2':
    'Your shares, their value and your gains and losses, next to your accounts.',
  'private.wealthDashboard.tadawul_hub_subtitle1': 'How to start',
  'private.wealthDashboard.tadawul_hub_par3': 'Open a portfolio with Orla Capital. It then appears under Wealth.',
  'private.wealthDashboard.ipo': 'IPOs',
  'private.wealthDashboard.ipo_hub_par1': 'In an IPO, a company offers its shares to the public for the first time.',
  'private.wealthDashboard.ipo_hub_par2':
    'Subscribe for yourself and your dependants, and sell your shares once they are listed.',
  'private.wealthDashboard.ipo_hub_subtitle1': 'How to subscribe',
  'private.wealthDashboard.ipo_hub_par3':
    'Open offerings appear under Wealth. You need a portfolio to hold the shares.',
  'private.wealthDashboard.beneva': 'Beneva account',
  'private.wealthDashboard.beneva_hub_par1': 'A deposit whose profit goes to charity.',
  'private.wealthDashboard.beneva_hub_par2': 'You keep giving, and your capital comes back to you at maturity.',
  'private.wealthDashboard.beneva_hub_subtitle1': 'How to open one',
  'private.wealthDashboard.beneva_hub_par3': 'Visit a branch with your national ID or Iqama.',
  'private.wealthDashboard.timeDeposit': 'Time deposit',
  'private.wealthDashboard.timeDeposit_hub_par1': 'Place money for a fixed term, in riyals or dollars.',
  'private.wealthDashboard.timeDeposit_hub_par2': 'You know your profit and the maturity date from the first day.',
  'private.wealthDashboard.timeDeposit_hub_subtitle1': 'How to open one',
  'private.wealthDashboard.timeDeposit_hub_par3': 'Visit a branch with your national ID or Iqama.',
};
