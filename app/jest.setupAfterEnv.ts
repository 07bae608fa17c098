import { configure } from "@testing-library/react-native";

configure({ asyncUtilTimeout: 10_000 });
// The first drawing of a file pays for reading all its modules, which takes a busy machine many seconds.
jest.setTimeout(30_000);
