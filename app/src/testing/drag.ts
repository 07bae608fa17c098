import { act } from "@testing-library/react-native";
import type { ReactTestInstance } from "react-test-renderer";

/** The event that a responder gets for one finger, whose touch began at 0. */
export const touch = ({ x = 0, y = 0 }, time: number) => ({
  nativeEvent: { touches: [{}] },
  touchHistory: {
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: time,
    touchBank: [
      {
        touchActive: true,
        startPageX: 0,
        startPageY: 0,
        previousPageX: 0,
        previousPageY: 0,
        previousTimeStamp: 0,
        currentPageX: x,
        currentPageY: y,
        currentTimeStamp: time,
      },
    ],
  },
});

/** The phone's views around an element, from itself upwards. */
const viewsAround = (element: ReactTestInstance) => {
  const views: ReactTestInstance[] = [];
  for (let at: ReactTestInstance | null = element; at; at = at.parent) {
    if (typeof at.type === "string") views.push(at);
  }
  return views;
};

/** The first that wants the touch gets it. */
const ask = (views: ReactTestInstance[], question: string, event: object) => {
  for (const view of views.toReversed()) view.props[`${question}Capture`]?.(event);
  return views.find((view) => view.props[question]?.(event));
};

/**
 * Whether dragging from an element scrolls the scroll view around it on iPhones. It doesn't once a view around the
 * scroll view has taken the touch. React parents of a layer don't count: natively they aren't around it.
 */
export const scrollsFrom = (element: ReactTestInstance) => {
  const path = viewsAround(element);
  const names = path.map(({ type }) => String(type));
  const scroller = names.indexOf("RCTScrollView");
  const layer = names.indexOf("RNSFullWindowOverlay");
  const taker = ask(path, "onStartShouldSetResponder", touch({}, 1));
  const holder = taker ? path.indexOf(taker) : -1;
  return scroller !== -1 && (holder < scroller || (layer !== -1 && holder > layer));
};

/**
 * Drags a finger down from an element, and asks the responders as phones do: once a view has the touch, only the views
 * around it are asked again.
 */
export const drag = (from: ReactTestInstance, distance: number) =>
  act(() => {
    const path = viewsAround(from);
    let holder = ask(path, "onStartShouldSetResponder", touch({}, 1));
    holder?.props.onResponderGrant?.(touch({}, 1));
    const pulled = touch({ y: distance }, 2);
    const next = ask(path.slice(holder ? path.indexOf(holder) + 1 : 0), "onMoveShouldSetResponder", pulled);
    if (next) {
      next.props.onResponderGrant?.(pulled);
      holder?.props.onResponderTerminate?.(pulled);
      holder = next;
    }
    holder?.props.onResponderMove?.(touch({ y: distance }, 3));
    holder?.props.onResponderRelease?.(touch({ y: distance }, 4));
  });
