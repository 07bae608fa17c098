import AsyncStorage from "@react-native-async-storage/async-storage";
import * as SecureStore from "expo-secure-store";
import { keyValueStore } from ".";

test("the sign-in token never reaches the plain store, and reads, lists and goes like any other key", async () => {
  await keyValueStore.setItem("token", "secret");
  await keyValueStore.setItem("accountId", "101");

  expect(await AsyncStorage.getAllKeys()).toEqual(["accountId"]);
  expect(await keyValueStore.getItem("token")).toBe("secret");
  expect(await keyValueStore.getAllKeys()).toEqual(["accountId", "token"]);

  await keyValueStore.removeItem("token");
  expect(await keyValueStore.getItem("token")).toBeNull();
  expect(await keyValueStore.getAllKeys()).toEqual(["accountId"]);
});

test.each([
  ["was opened before finds its member", ["accountId"], "left"],
  ["was deleted and installed again finds nobody", [], null],
])("an app that %s", async (_, plainKeys, token) => {
  await AsyncStorage.clear();
  for (const key of plainKeys) await AsyncStorage.setItem(key, "101");
  await SecureStore.setItemAsync("token", "left");
  let restarted: typeof keyValueStore | undefined;
  jest.isolateModules(() => {
    restarted = require(".").keyValueStore;
  });
  expect(await restarted!.getItem("token")).toBe(token);
});
