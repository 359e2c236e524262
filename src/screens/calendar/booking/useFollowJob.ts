import { useCallback, useEffect, useRef } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';
import { theme } from '@/ui/theme';

/** Keeps the window's heading in sight. */
const ROOM_ABOVE = theme.tokens.space[11];

/**
 * The job moves to the chosen slot's window, and the list after it. While the cards above still load
 * it keeps up, until the engineer takes the list in hand.
 */
export function useFollowJob(selectedSlot?: string) {
  const list = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewInstance>(null);
  const job = useRef<ViewInstance>(null);
  const isInHand = useRef(false);

  const follow = useCallback(() => {
    if (isInHand.current || !content.current) return;
    job.current?.measureLayout(content.current, (_left, top) =>
      list.current?.scrollTo({ y: top - ROOM_ABOVE }),
    );
  }, []);
  useEffect(() => {
    isInHand.current = false;
    follow();
  }, [selectedSlot, follow]);

  const takeInHand = () => {
    isInHand.current = true;
  };
  return {
    list: { ref: list, onTouchStart: takeInHand },
    content: { ref: content, onLayout: follow },
    job,
  };
}
