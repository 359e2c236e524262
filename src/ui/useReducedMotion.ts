import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the phone asks apps to keep still; nothing until that is known. */
export function useReducedMotion() {
  const [isReduced, setIsReduced] = useState<boolean>();
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced);
  }, []);
  return isReduced;
}
