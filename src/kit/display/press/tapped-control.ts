/** What was tapped: an icon in it may change with the tap, and the control stays. */
export function tappedControl({ target }: Event): Element {
  return (target as Element).closest('a, button, label, [tabindex]') ?? (target as Element);
}
