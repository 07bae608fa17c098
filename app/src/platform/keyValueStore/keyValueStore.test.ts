/*
 * Checks the key-value store through its public calls, with secrets and plain values side by side,
 * and looks beneath it only to prepare or inspect what is stored. Failures are provoked one layer
 * down, in `AsyncStorage` or the key store, so the retry and recovery steps of both stores run for
 * real. What matters throughout is telling a lasting loss, which reads as null, from a passing
 * one, which must keep the value.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import * as SecureStore from "expo-secure-store";
import { logger } from "@/services/logger";
import { keyStore } from "@/testing/phoneSecureStore";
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

test("a text that is too long for Android reads as null, but not one that fails for lack of memory", async () => {
  jest.spyOn(logger, "warn").mockImplementation();
  await keyValueStore.setItem("audioBooks", "kept");
  const getItem = jest.spyOn(AsyncStorage, "getItem");
  const read = getItem.getMockImplementation()!;
  for (const reason of [
    "Row too big to fit into CursorWindow requiredPos=0, totalRows=1",
    "Couldn't read row 0, col 0 from CursorWindow.  Make sure the Cursor is initialized correctly",
  ]) {
    const fail = async () => {
      throw new Error(reason);
    };
    // Only this key fails, so the trial text can still be read: the second failure then proves the
    // value lost.
    getItem.mockImplementation((key) => (key === "audioBooks" ? fail() : read(key)));
    expect(await keyValueStore.getItem("audioBooks")).toBeNull();
    // Now the trial fails as well, which points to short memory, so the first error is rethrown.
    getItem.mockImplementation(fail);
    await expect(keyValueStore.getItem("audioBooks")).rejects.toThrow(reason);
    // One failure only: the trial works and the second read finds the value.
    getItem.mockImplementation(read).mockImplementationOnce(fail);
    expect(await keyValueStore.getItem("audioBooks")).toBe("kept");
  }
});

test.each([
  ["was opened before finds its member", ["accountId"], "left"],
  ["was deleted and installed again finds nobody", [], null],
])("an app that %s", async (_, plainKeys, token) => {
  await AsyncStorage.clear();
  for (const key of plainKeys) await AsyncStorage.setItem(key, "101");
  await SecureStore.setItemAsync("token", "left");
  let restarted: typeof keyValueStore | undefined;
  // The clean-up after a new installation starts as the module loads, so a fresh copy is loaded
  // once both stores are filled.
  jest.isolateModules(() => {
    restarted = require(".").keyValueStore;
  });
  expect(await restarted!.getItem("token")).toBe(token);
});

test.each<[string, () => void]>([
  ["a key that is gone", keyStore.loseKeys],
  ["a key that is damaged", keyStore.damageKeys],
  ["a damaged entry", keyStore.damageEntries],
])("%s on an Android phone signs the member out, who can sign in again", async (_, happens) => {
  await keyValueStore.setItem("token", "first");
  happens();
  // Two reads at once may both find the loss. Each writes the count it has read plus one, so both
  // move on to the same keychain service.
  expect(await Promise.all([1, 2].map(() => keyValueStore.getItem("token")))).toEqual([null, null]);
  await keyValueStore.setItem("token", "second");
  expect(await keyValueStore.getItem("token")).toBe("second");

  // This time a write is the first call after the loss, not a read.
  happens();
  await keyValueStore.setItem("token", "third");
  expect(await keyValueStore.getItem("token")).toBe("third");
  await keyValueStore.removeItem("token");
  expect(await keyValueStore.getItem("token")).toBeNull();
});

test("a key store that fails for a while signs nobody out", async () => {
  await keyValueStore.setItem("token", "kept");
  // After one failure the old key works again on the second try. With endless ones the trial of a
  // new key fails too, so the old key isn't given up.
  for (const failures of [1, Number.POSITIVE_INFINITY]) {
    keyStore.failNext(failures);
    await keyValueStore.getItem("token").catch(() => {});
    keyStore.failNext(0);
    expect(await keyValueStore.getItem("token")).toBe("kept");
  }
});
