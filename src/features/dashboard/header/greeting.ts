/** The key of the greeting that fits the time of day. */
export function greetingKey(hour: number): string {
  if (hour < 5 || hour >= 18) return 'private.dashboard.greeting.evening';
  return hour < 12 ? 'private.dashboard.greeting.morning' : 'private.dashboard.greeting.afternoon';
}
