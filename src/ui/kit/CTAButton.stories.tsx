import { useEffect, useState } from 'react';
import { action, Example, Story, type StorySet } from '@/ui/catalogue';
import { theme } from '@/ui/theme';
import { CTAButton, type CTAVariant } from './CTAButton';
import { Inline } from './Inline';

const variants = Object.keys(theme.cta.variant) as CTAVariant[];

export default Object.fromEntries(
  variants.map((variant) => [variant, () => <Variant variant={variant} />]),
) satisfies StorySet;

function Variant({ variant }: { variant: CTAVariant }) {
  const look = { variant, onPress: action('Press') };
  return (
    <>
      <Story title="Default">
        <CTAButton {...look}>Press me</CTAButton>
      </Story>
      <Story title="Busy">
        <CTAButton {...look} busy />
      </Story>
      <Story title="Busy Transition">
        <BusyCTAButton variant={variant} />
      </Story>
      <Story title="Width">
        <Example code={'width="full"'}>
          <CTAButton {...look} width="full">
            Press me
          </CTAButton>
        </Example>
        <Example code={'width="inline"'}>
          <Inline spaceBetween={2}>
            <CTAButton variant={variant} width="inline" onPress={action('Press 1')}>
              Press me 1
            </CTAButton>
            <CTAButton variant={variant} width="inline" onPress={action('Press 2')}>
              Press me 2
            </CTAButton>
          </Inline>
        </Example>
      </Story>
      <Story title="Icon: Left">
        <CTAButton {...look} iconLeft="calendar">
          Press me
        </CTAButton>
      </Story>
      <Story title="Icon: Right">
        <CTAButton {...look} iconRight="cross">
          Press me
        </CTAButton>
      </Story>
      <Story title="Icon: Both">
        <CTAButton {...look} iconLeft="robot" iconRight="cross">
          Press me
        </CTAButton>
      </Story>
    </>
  );
}

/** Busy for a second after each press. */
function BusyCTAButton({ variant }: { variant: CTAVariant }) {
  const [busy, setBusy] = useState(false);
  useEffect(() => {
    if (!busy) return;
    const timer = setTimeout(() => setBusy(false), 1000);
    return () => clearTimeout(timer);
  }, [busy]);
  return (
    <CTAButton variant={variant} busy={busy} onPress={() => setBusy(true)}>
      Press to busy
    </CTAButton>
  );
}
