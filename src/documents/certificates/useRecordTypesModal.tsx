import { useState } from 'react';
import type { Routes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { RecordTypesModal } from './RecordTypesModal';

/**
 * Asks for the type of a new certificate, then opens its form: for a job, say. The source tells analytics
 * which button asked.
 */
export function useRecordTypesModal(opening?: Routes['CreateRecord']) {
  const { navigate } = useNavigation();
  const [asked, setAsked] = useState<{ source?: string; jobId?: string }>({});
  const [isVisible, setIsVisible] = useState(false);

  function initiate(source: string, jobId = opening?.jobId) {
    setAsked({ source, jobId });
    setIsVisible(true);
  }
  const modal = (
    <RecordTypesModal
      isVisible={isVisible}
      onDismiss={() => setIsVisible(false)}
      onPress={(recordType) => {
        const predefinedFields = { ...opening?.predefinedFields, recordType };
        navigate('CreateRecord', { ...opening, predefinedFields, ...asked });
      }}
    />
  );
  return { modal, initiate };
}
