/** A piece of what the app has drawn. React never changes one: it makes another from it. */
type View = {
  kind: string;
  props: Record<string, any>;
  children: View[];
  /** React's own side of it, where events go. */
  handle: unknown;
};

type SendEvent = (handle: unknown, event: string, details: object) => void;

const change = (view: View, props: object, children = view.children): View => ({
  ...view,
  props: { ...view.props, ...props },
  children,
});

const withAllBelow = (views: View[]): View[] =>
  views.flatMap((view) => [view, ...withAllBelow(view.children)]);

const textOf = ({ kind, props, children }: View): string =>
  kind === 'RCTRawText' ? props.text : children.map(textOf).join('');

const textsIn = (views: View[]) =>
  withAllBelow(views)
    .filter(({ kind }) => kind === 'RCTText')
    .map(textOf);

/** What the app draws, as a tree: nothing in it has a size or a place. */
export function createScreen() {
  let shown: View[] = [];
  let sendEvent: SendEvent;

  return {
    texts: () => textsIn(shown),
    /** The newest button or field that is called so or shows that text. */
    find: (name: string) =>
      withAllBelow(shown).findLast(
        ({ props, children }) =>
          props.accessible &&
          (props.accessibilityLabel === name || textsIn(children).includes(name)),
      ),
    send: ({ handle }: View, event: string, details = {}) => sendEvent(handle, event, details),

    /** React Native's way to a phone's views. */
    manager: {
      registerEventHandler(handler: SendEvent) {
        sendEvent = handler;
      },
      createNode: (_tag: number, kind: string, _root: number, props: object, handle: unknown) =>
        change({ kind, props: {}, children: [], handle }, props),
      cloneNodeWithNewProps: change,
      cloneNodeWithNewChildren: (view: View) => change(view, {}, []),
      cloneNodeWithNewChildrenAndProps: (view: View, props: object) => change(view, props, []),
      appendChild(parent: View, child: View) {
        parent.children.push(child);
        return parent;
      },
      createChildSet: () => [],
      appendChildToSet: (views: View[], view: View) => void views.push(view),
      completeRoot(_root: number, views: View[]) {
        shown = views;
      },
      dispatchCommand({ handle }: View, command: string) {
        if (command === 'focus') sendEvent(handle, 'topFocus', {});
      },
      setIsJSResponder() {},
      measure() {},
    },
    /** Events find their way by it: from the outermost view to the touched one, and back. */
    dom: {
      getParentNode: ({ handle }: View) =>
        withAllBelow(shown).find((view) => view.children.some((child) => child.handle === handle))
          ?.handle,
    },
  };
}
