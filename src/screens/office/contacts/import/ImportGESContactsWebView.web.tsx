import { useEffect, useRef } from 'react';
import { useUpdatingRef } from '@/core/react/hooks';
import { gesHomePage, urlGESExport } from './gesPages';

type Phone = typeof import('./ImportGESContactsWebView');

/** A browser lets nobody look into a frame: the local gateway's pages tell their address and text. */
export const ImportGESContactsWebView: Phone['ImportGESContactsWebView'] = (props) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useUpdatingRef(props);

  useEffect(() => {
    const hear = ({ source, data }: MessageEvent<{ url: string; data: string }>) => {
      if (source !== frame.current?.contentWindow) return;
      if (data.url === toWhole(urlGESExport)) latest.current.onExport(data.data);
      if (data.url === toWhole(gesHomePage)) latest.current.onHome();
    };
    addEventListener('message', hear);
    return () => removeEventListener('message', hear);
  }, [latest]);

  return (
    <iframe
      ref={frame}
      title="Gas Engineer Software"
      src={urlGESExport}
      style={{ flexGrow: 1, width: '100%', border: 0 }}
    />
  );
};

const toWhole = (address: string) => new URL(address, location.href).href;
