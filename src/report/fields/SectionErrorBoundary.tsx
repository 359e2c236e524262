import { StyleSheet, View } from 'react-native';
import { createErrorBoundary } from '@/ui/errors/createErrorBoundary';
import { P, Strong } from '@/ui/kit/P';
import { palette } from '@/ui/theme/palette';

/** Around a part of a job sheet or a form: when it fails to draw, the rest stays usable. */
export const SectionErrorBoundary = createErrorBoundary<{ message: string }>({
  name: 'JobsheetSectionErrorBoundary',
  ErrorView: ({ message }) => (
    <View role="alert" style={styles.panel}>
      <P align="center">
        <Strong>{message}</Strong>
      </P>
    </View>
  ),
});

const styles = StyleSheet.create({
  panel: { minHeight: 50, justifyContent: 'center', backgroundColor: palette.veil },
});
