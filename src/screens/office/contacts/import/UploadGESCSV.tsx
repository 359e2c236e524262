import { CenteredScreenView } from '@/ui/frame/CenteredMessage';
import { SuccessHeader } from '@/ui/frame/SuccessHeader';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { Stack } from '@/ui/kit/Stack';

/** An Android phone keeps the export as a file, which the engineer then hands over. */
export const UploadGESCSV = ({ importGESCSV }: { importGESCSV(): void }) => (
  <CenteredScreenView>
    <SuccessHeader successMessage="Your contacts have been downloaded successfully" />
    <Stack spaceBetween={6}>
      <Heading3 align="center">
        Now upload your Gas Engineer Software file to import your contacts
      </Heading3>
      <CTAButton width="inline" onPress={importGESCSV}>
        Click here to upload
      </CTAButton>
    </Stack>
  </CenteredScreenView>
);
