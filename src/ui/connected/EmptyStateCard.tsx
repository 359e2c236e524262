import { useRoute } from '@react-navigation/native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { InfoBanner, type BannerAction, type InfoBannerProps } from '../frame/InfoBanner';
import { emptyStates } from './emptyStates';

/** Stands in place of a screen's empty list, if its route has such a card. What the screen gives itself wins. */
export function EmptyStateCard({ primaryAction, secondaryAction, ...own }: InfoBannerProps) {
  const navigation = useNavigation();
  const { name: routeName, params } = useRoute();
  const showNewCreateJobFlow = useFlag('showNewCreateJobFlow');
  const { data } = useTradespersonDetails();
  const state = emptyStates[routeName];
  if (!state) return null;

  const { origin, primary, secondary, ...card } = state;
  const toBannerAction = (action: typeof secondary): BannerAction | undefined =>
    action && {
      text: action.text,
      onPress() {
        if (action.event) {
          trackEvent(action.event, {
            selected_screen_name: routeName,
            origin,
            tradesperson_id: data?.tradesperson?.id ?? null,
          });
        }
        action.go?.(navigation, { ...(params as { jobId?: string }), showNewCreateJobFlow });
      },
    };
  return (
    <InfoBanner
      colorTheme="blue"
      {...card}
      {...own}
      primaryAction={mergeActions(toBannerAction(primary), primaryAction)}
      secondaryAction={mergeActions(toBannerAction(secondary), secondaryAction)}
    />
  );
}

/** The screen's own text, and both presses: the card's first. */
function mergeActions(card?: BannerAction, screen?: BannerAction): BannerAction | undefined {
  if (!card || !screen) return card ?? screen;
  return {
    ...card,
    ...screen,
    onPress() {
      card.onPress?.();
      screen.onPress?.();
    },
  };
}
