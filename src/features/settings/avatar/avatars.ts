/** The profile picture: a photo as a data URL, or one of the app's characters on a colour. */
export type Avatar = { readonly photo: string } | { readonly character: string; readonly color: string };

export const characters = ['10', '01', '02', '03', '04', '05', '06', '07', '08', '09'].map(
  (number) => `assets/images/profile-icons/profile-icon-${number}@3x.svg`,
);

/** The bank stores the chosen text as it is. */
export const colors = [
  '132,189,0',
  '218,187,34',
  '218,187,34',
  '237,61,0',
  '0,106,82',
  '125,114,85',
  '167,97,50',
  '200,123,146',
  '52,120,246',
  '41,70,100',
  '120,84,114',
].map((color) => `rgba(${color},0.3)`);

export const firstAvatar = { character: characters[0], color: 'rgba(119,187,0,0.3)' };
