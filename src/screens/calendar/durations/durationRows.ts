import { jobTypeLabels } from '@/api/jobTypes';
import type { TradespersonJobTypes } from '@/api/types';

/** The engineer's job types that have a label, with their usual duration in minutes. */
export const toDurationRows = (data?: TradespersonJobTypes) =>
  (data?.tradesperson?.jobTypes ?? []).flatMap((type) => {
    const label = (jobTypeLabels as Record<string, string | undefined>)[type?.name ?? ''];
    return type?.id && label ? [{ id: type.id, label, duration: type.duration ?? 0 }] : [];
  });

export type DurationRow = ReturnType<typeof toDurationRows>[number];
