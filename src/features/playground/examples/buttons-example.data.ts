/** One button of the example. Texts are the last part of their key. */
interface SampleButton {
  /**
   * Shown above the button, not in it.
   */
  caption?: string;
  /**
   * Handed to the button as an input, whereas content is placed between its tags.
   */
  text?: string;
  content?: string;
  /**
   * Drawn after the content or icon, whichever of them is there.
   */
  subtext?: string;
  /**
   * Names an icon that takes the place of content; icon and leftIcon are inputs of the button and
   * can go along with a text.
   */
  iconContent?: string;
  /**
   * Reaches the button as typeStyle, while type below keeps its name.
   */
  style?: string;
  type?: string;
  icon?: string;
  leftIcon?: string;
  disabled?: boolean;
  classes?: string;
}

/**
 * The given button is spread last, so its values win over the defaults. This also holds for an
 * explicit undefined: 'default-icon' passes content: undefined and so loses 'click-me'. Passing
 * only disabled: true keeps both the compact type and the 'click-me' content.
 */
const compact = (caption: string, button: SampleButton = {}): SampleButton => ({
  caption,
  type: 'compact',
  content: 'click-me',
  ...button,
});

/**
 * Groups and buttons appear in the order given here. A heading is both the end of a translation
 * key and what the template tracks the group by, so it must be unique. Buttons are tracked by
 * their position, which lets captions repeat or be absent.
 */
export const buttonGroups: { heading: string; buttons: SampleButton[] }[] = [
  {
    heading: 'primary',
    buttons: [
      { caption: 'enabled', content: 'click-me', style: 'primary' },
      { caption: 'disabled', content: 'click-me', style: 'primary', disabled: true },
    ],
  },
  { heading: 'secondary', buttons: [{ caption: 'enabled', content: 'click-me', style: 'secondary' }] },
  { heading: 'tertiary', buttons: [{ caption: 'enabled', content: 'click-me', style: 'tertiary' }] },
  {
    heading: 'icon-alternative',
    buttons: [
      {
        text: 'apply',
        classes: 'qui-button--icon-alternate',
        leftIcon: 'creditCard',
        style: 'tertiary',
        type: 'block',
      },
      { content: 'wallet', classes: 'qui-button--icon-alternate', leftIcon: 'wallet', style: 'tertiary' },
    ],
  },
  {
    heading: 'compact',
    buttons: [
      compact('default'),
      compact('default-icon', { content: undefined, iconContent: 'ellipsis' }),
      compact('default-disabled', { disabled: true }),
      compact('default-disabled-icon', { disabled: true, icon: 'lock-fill' }),
      compact('compact-primary', { style: 'primary' }),
      compact('compact-primary-active', { style: 'primary', classes: 'isActive' }),
      compact('compact-primary-disabled', { style: 'primary', disabled: true }),
      compact('compact-tertiary', { content: 'click-me-space', style: 'tertiary' }),
      compact('compact-tertiary-icon', { content: 'unblock', style: 'tertiary', icon: 'lock-open-fill' }),
      compact('compact-tertiary-subtext', {
        content: 'siri',
        subtext: 'summary',
        style: 'tertiary',
        leftIcon: 'check-circle-fill',
        classes: 'qui-button__custom qui-button--subtext-inside',
      }),
      compact('compact-tertiary-disabled', { content: 'click-me-space', style: 'tertiary', disabled: true }),
      compact('compact-tertiary-disabled-icon', {
        content: 'unblock',
        style: 'tertiary',
        icon: 'lock-open-fill',
        disabled: true,
      }),
    ],
  },
  { heading: 'flat', buttons: [{ text: 'type-flat', type: 'flat' }] },
  {
    heading: 'flat-primary',
    buttons: [
      { text: 'type-flat-primary', type: 'flat', style: 'primary' },
      { caption: 'error', content: 'click-me-space', classes: 'qui-button--error' },
    ],
  },
  { heading: 'quaternary', buttons: [{ content: 'click-me', style: 'quaternary' }] },
];
