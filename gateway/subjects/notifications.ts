import type { TradespersonNotificationsArgs } from '@/api/types';
import { findById, signedIn, type Subject } from './context';
import { isBetween, toConnection } from './lists';

export default {
  Tradesperson: {
    notifications(_, { filter, paging }: TradespersonNotificationsArgs, { store }) {
      const matching = store.notifications.filter(({ createdAt }) =>
        isBetween(createdAt, filter?.createdAtAfter, filter?.createdAtBefore),
      );
      return toConnection(matching, paging);
    },
  },
  Mutation: {
    updateNotificationSettings(_, { input: { id, ...switches } }, context) {
      const topic = findById(signedIn(context).notificationsSettings, id, 'Topic');
      return Object.assign(topic, switches);
    },
  },
} satisfies Subject;
