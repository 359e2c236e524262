import { format } from '@/core/time/dates';

function getDayPeriod(date: Date) {
  const hour = date.getHours();
  if (hour < 12) return 'Morning';
  return hour < 16 ? 'Afternoon' : 'Evening';
}

/** All names but the last. Who gave only one keeps it as it was written. */
function inferFirstNameOrFallBack(fullName: string) {
  if (!fullName.includes(' ')) return fullName;
  return fullName
    .split(/\s+/)
    .slice(0, -1)
    .map((name) => name.charAt(0).toUpperCase() + name.slice(1).toLowerCase())
    .join(' ')
    .trim();
}

export const greet = (date: Date, fullName?: string | null) => ({
  greeting: ['Good ' + getDayPeriod(date), fullName && inferFirstNameOrFallBack(fullName)]
    .filter(Boolean)
    .join(', '),
  formattedDate: format(date, 'EEEE, d MMM'),
});
