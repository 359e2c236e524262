import { useRef, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions } from 'react-native';
import { WebView } from 'react-native-webview';
import { ErrorGuard } from '@/ui/frame/ErrorGuard';
import { Spinner } from '@/ui/kit/Spinner';
import { gesHomePage, getInjectedJavaScript, urlGESExport } from './gesPages';

type Props = {
  /** Gets the text of the export. */
  onExport(text: string): void;
  /** The product's own start page: an Android phone has saved the export as a file by then. */
  onHome(): void;
};

/** The export page of Gas Engineer Software, behind its sign-in. */
export function ImportGESContactsWebView({ onExport, onHome }: Props) {
  const { width } = useWindowDimensions();
  const [script] = useState(() => getInjectedJavaScript(width, Platform.OS === 'ios'));
  // Of any object: by default its types let it have no props at all.
  const pages = useRef<WebView<object>>(null);
  const [error, setError] = useState<Error>();
  const retry = async () => {
    setError(undefined);
    pages.current?.reload();
  };
  return (
    <ErrorGuard query={{ error, refetch: retry }} message="Failed to open Gas Engineer Software">
      <WebView<object>
        ref={pages}
        source={{ uri: urlGESExport }}
        // Another engineer's sign-in doesn't wait on a shared phone.
        incognito={Platform.OS === 'android'}
        scalesPageToFit={false}
        injectedJavaScript={script}
        onMessage={({ nativeEvent: { url, data } }) => {
          if (url === urlGESExport) onExport(data);
        }}
        onNavigationStateChange={({ url }) => {
          if (url === gesHomePage && Platform.OS === 'android') onHome();
        }}
        onError={({ nativeEvent }) => setError(new Error(nativeEvent.description))}
        renderError={() => <></>}
        startInLoadingState
        renderLoading={() => <Spinner fill />}
        style={styles.pages}
      />
    </ErrorGuard>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
