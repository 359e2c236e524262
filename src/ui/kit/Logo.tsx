import { theme } from '@/ui/theme';
import { Drawing, Path } from './Drawing';

// The same outlines as in assets/app/splash.svg, so that the first screen takes over from there.
const MARK = 'M27 22H77L58 44H72L44 65H73V78H23L42 56H28L56 35H27Z';
const WORDMARK =
  'M0 0H13.5L0 18H13.5M22.7 9H40.1A8.8 9 0 1 0 37.9 15M49.6 18V0M49.6 8Q49.6 0 58.1 0.2M63.6 0L71.1 18L78.6 0M86.6 0V18M86.6 -9V-8.9M105.1 0a9 9 0 1 0 0 18a9 9 0 1 0 0 -18Z';

export function Logo({ mode }: { mode: 'on-light' | 'on-dark' }) {
  const { action, white } = theme.tokens.colors.background;
  const color = mode === 'on-light' ? action : white;
  const line = { stroke: color, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <Drawing width={128} height={129} viewBox="0 0 128 129" accessibilityLabel="zervio">
      <Path
        {...line}
        transform="translate(1.5 -18) scale(1.25)"
        d={MARK}
        fill={color}
        strokeWidth={4}
      />
      <Path {...line} transform="translate(7 107)" d={WORDMARK} strokeWidth={5.4} />
    </Drawing>
  );
}
