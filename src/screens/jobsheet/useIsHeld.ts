import { useReactiveVar } from '@apollo/client/react';
import { useDataClient } from '@/core/data/useDataClient';
import { getReportWriter } from '@/report/writer';

/** Whether the sheet is being submitted, also since before the page was opened: what is added now isn't paid. */
export const useIsHeld = (sheetId: string) =>
  useReactiveVar(getReportWriter(useDataClient()).held).includes(sheetId);
