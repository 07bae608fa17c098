import vm from "node:vm";
import { createExpo } from "./expoModules";
import type { Native } from "./native";
import { createReactNativeModules } from "./reactNativeModules";

const ERROR_LEVEL = 3;

interface Task {
  run: ((isLate: boolean) => unknown) | null;
}

/** React's scheduler. As on phones, each unit of work is a task of its own, and pending promises run between two. */
const scheduler = {
  unstable_scheduleCallback: (_priority: number, run: Task["run"]) => {
    const task: Task = { run };
    const work = () => {
      const rest = task.run?.(false);
      task.run = typeof rest === "function" ? (rest as Task["run"]) : null;
      if (task.run) setTimeout(work, 0);
    };
    setTimeout(work, 0);
    return task;
  },
  unstable_cancelCallback: (task: Task) => {
    task.run = null;
  },
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => {},
  unstable_now: () => performance.now(),
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
};

/** Runs a release bundle with the globals that it finds on a phone, and no others. */
export const startApp = (bundle: vm.Script, native: Native) => {
  const callable = new Map<string, () => Record<string, (...values: unknown[]) => void>>();
  const moduleOf = createReactNativeModules(native);
  // Animations never run: no shared value is ever reported as changed.
  const animations = new Proxy({}, { get: (_, name) => () => (/Dirty/.test(String(name)) ? false : {}) });

  const context = vm.createContext({
    // The globals of Hermes.
    HermesInternal: { hasPromise: () => true },
    atob,
    btoa,
    TextDecoder,
    TextEncoder,
    // The globals that React Native's native code adds.
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    requestAnimationFrame: (run: (now: number) => void) => setTimeout(() => run(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: () => performance.now(),
    nativeRuntimeScheduler: scheduler,
    nativeFabricUIManager: native.views.renderer,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => moduleOf(String(name)) }),
    __turboModuleProxy: moduleOf,
    __nativeComponentRegistry__hasComponent: () => true,
    RN$Bridgeless: true,
    RN$registerCallableModule: callable.set.bind(callable),
    RN$useAlwaysAvailableJSErrorHandling: true,
    RN$handleException: (error: unknown) => {
      native.report(error);
      return true;
    },
    nativeLoggingHook: (message: string, level: number) => {
      if (level >= ERROR_LEVEL) native.report(message);
    },
    expo: createExpo(native),
    __workletsModuleProxy: animations,
    __reanimatedModuleProxy: animations,
  });
  vm.runInContext("globalThis.global = globalThis.window = globalThis.self = globalThis", context);
  bundle.runInContext(context);
  callable
    .get("AppRegistry")?.()
    .runApplication?.("readvane", { rootTag: 11, initialProps: {}, fabric: true });
};
