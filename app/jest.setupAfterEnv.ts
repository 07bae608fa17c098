import { configure } from "@testing-library/react-native";

configure({ asyncUtilTimeout: 10_000 });
// The first render in a test file loads all its modules, which takes a busy machine many seconds.
jest.setTimeout(30_000);
