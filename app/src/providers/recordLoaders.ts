import { mapAsync } from "es-toolkit/array/mapAsync";
import { useContext, useEffect, useState } from "react";
import { litMagApi } from "@/api/litMagApi";
import { productApi } from "@/api/productApi";
import { messageOf } from "@/services/outcome";
import type { Category, CategoryFilter, LitMagPdp, Pdp, RequestEntry, SwagProduct } from "@/types";
import { RequestQueueContext } from "./RequestQueueProvider";
import { type BatchLoader, MissingRecordError } from "./requestQueue";

type Id = number | string;

const loaded = <T>(data: T): RequestEntry<T> => ({ pending: false, error: null, data });
const failed = (error: unknown) => ({ pending: false, error, data: null });

/** One request for all keys. Its records have the order of the keys; some may be null, or missing at the end. */
const listLoader =
  <T>(read: (keys: string[]) => Promise<(T | null)[]>, notFound: string): BatchLoader<T> =>
  async (keys) => {
    const records = await read(keys);
    return keys.map((_, i) => {
      const record = records?.[i];
      return record ? loaded(record) : failed(new MissingRecordError(notFound));
    });
  };

/** One request per key, five at a time. Each record shows, or fails, on its own. */
const singleLoader = <T>(read: (key: string) => Promise<T>): BatchLoader<T> => {
  const load: BatchLoader<T> = (keys, show) => {
    const loadOne = async (key: string) => {
      const entry: RequestEntry<T> = await read(key).then(
        (record) => (record ? loaded(record) : failed(new MissingRecordError("Product not found"))),
        failed,
      );
      show(key, entry);
      return entry;
    };
    return mapAsync(keys, loadOne, { concurrency: 5 });
  };
  return Object.assign(load, { canOverlap: true });
};

const loadDetails = singleLoader((id) => productApi.getPdp(id));
const loadSwagDetails = singleLoader((id) => productApi.getSwagProduct(id));
const loadLitMag = singleLoader((id) => litMagApi.getLitMagPdp(id));
const loadProducts = listLoader((ids) => productApi.getProducts(ids), "Product not found");
const loadThumbnails = listLoader((ids) => productApi.getThumbnails(ids), "Thumbnail not found");

/** Loads the requested records after each render, and renders the component again when one of them arrives. */
export const useRequestQueue = () => {
  const queue = useContext(RequestQueueContext);
  if (!queue) throw new Error("Catalogue loaders must be used within a RequestQueueProvider");
  // Each arrival sets a new reader, so that the component renders and reads again.
  const [reader, setReader] = useState(() => queue.createReader());
  if (reader.queue !== queue) setReader(queue.createReader());
  useEffect(() => {
    void queue.sync();
  });
  // After each render, which may have read a record that has failed for another component.
  useEffect(() => reader.listen(() => setReader(queue.createReader(true))));
  return reader;
};

const useLoader = <T>(kind: string, load: BatchLoader<T>) => {
  const { getData } = useRequestQueue();
  return (id: Id): RequestEntry<T> => getData(kind, id, load);
};

export const useProductDetailLoader = () => useLoader<Pdp>("productDetail", loadDetails);
/** `error` is the error's message. */
export const useSwagProductDetailLoader = () => {
  const load = useLoader<SwagProduct>("swagProductDetail", loadSwagDetails);
  return (id: Id): RequestEntry<SwagProduct> => {
    const entry = load(id);
    return entry.error ? { ...entry, error: messageOf(entry.error) } : entry;
  };
};
export const useLitMagDetailLoader = () => useLoader<LitMagPdp>("litMag", loadLitMag);
export const useProductLoader = () => useLoader<Pdp>("product", loadProducts);
export const useThumbnailLoader = () => useLoader<Pdp>("thumbnail", loadThumbnails);

/** Categories that were requested ahead show as soon as they are here. All others share one request. */
const categoryLoader = (filter?: CategoryFilter): BatchLoader<Category> => {
  const load = listLoader((names) => productApi.getCategories(names, filter), "Category not found");
  return async (names, show) => {
    const ahead = names.filter((name) => productApi.isCategoryReadAhead(name, filter));
    if (!ahead.length) return load(names, show);
    const others = names.filter((name) => !ahead.includes(name));
    const entries = new Map<string, RequestEntry<Category>>();
    const loadGroup = async (group: string[]) => {
      const loadedGroup = await load(group, show).catch((error) => group.map(() => failed(error)));
      for (const [i, entry] of loadedGroup.entries()) {
        entries.set(group[i] ?? "", entry);
        show(group[i] ?? "", entry);
      }
    };
    await Promise.all([...ahead.map((name) => [name]), ...(others.length ? [others] : [])].map(loadGroup));
    return names.flatMap((name) => entries.get(name) ?? []);
  };
};

export const useCategoryLoader = () => {
  const { getData } = useRequestQueue();
  return (name: Id, filter?: CategoryFilter | null): RequestEntry<Category> =>
    getData(`-category-${filter ?? ""}`, name, categoryLoader(filter ?? undefined));
};

export const useProductDetail = (id: Id) => useProductDetailLoader()(id);
export const useSwagProductDetail = (id: Id) => useSwagProductDetailLoader()(id);
export const useLitMagDetail = (id: Id) => useLitMagDetailLoader()(id);
export const useCategory = (name: string, filter?: CategoryFilter | null) =>
  useCategoryLoader()(name, filter);
