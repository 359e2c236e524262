import { useState, type ComponentType } from 'react';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useParseQuery } from '@/api/queryResults';
import type { TradespersonDetails } from '@/api/types';
import { unanswered } from '@/core/drafts/unanswered';
import type { Profile } from '@/core/session/profile';
import { EditorScreen, type EditorScreenProps } from '@/ui/frame/EditorScreen';
import { FailureGuard, QueryContent } from '@/ui/frame/QueryContent';

type Frame = {
  title: string;
  /** The newer editors are modals, the older ones pages. */
  look: EditorScreenProps<unknown>['look'];
};

export type EditorProps = Frame & {
  profile: Profile;
};

const toProfile = ({ tradesperson }: TradespersonDetails) => tradesperson ?? undefined;

/** Round every editor of the business info: a form without the profile would look as if nothing were stored. */
export function ProfileEditor({
  Editor,
  ...frame
}: Frame & { Editor: ComponentType<EditorProps> }) {
  // After a save without an answer nobody knows what is stored: what the app remembers may be old.
  const [isUncertain] = useState(() => unanswered.find('SetProfile').length > 0);
  const fetchPolicy = isUncertain ? 'network-only' : undefined;
  const profile = useParseQuery(useTradespersonDetails({ fetchPolicy }), toProfile);
  if (profile.data) return <Editor {...frame} profile={profile.data} />;

  const query = { query: profile, failure: 'Failed to load your settings' };
  return (
    <EditorScreen {...frame}>
      <FailureGuard {...query}>
        <QueryContent {...query} />
      </FailureGuard>
    </EditorScreen>
  );
}
