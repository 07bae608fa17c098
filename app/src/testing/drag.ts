import { act } from "@testing-library/react-native";
import type { ReactTestInstance } from "react-test-renderer";

/** What a responder is told of one finger that began at 0. */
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

/**
 * Pulls a finger down from an element, as phones tell it: from the element upwards the first that wants the touch gets
 * it, and once somebody has it, only those above are asked again.
 */
export const drag = (from: ReactTestInstance, distance: number) =>
  act(() => {
    const path: ReactTestInstance[] = [];
    for (let at: ReactTestInstance | null = from; at; at = at.parent) {
      if (typeof at.type === "string") path.push(at);
    }
    const ask = (nodes: ReactTestInstance[], question: string, event: object) => {
      for (const node of nodes.toReversed()) node.props[`${question}Capture`]?.(event);
      return nodes.find((node) => node.props[question]?.(event));
    };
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
