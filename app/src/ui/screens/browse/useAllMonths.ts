import { useState } from "react";
import { productApi } from "@/api/productApi";
import { logger } from "@/services/logger";
import { useAsyncEffect } from "@/services/useAsyncEffect";

/** The categories of all past months, by year; the latest year comes first. */
export const useAllMonths = () => {
  const [state, setState] = useState<"loading" | "failed" | "here">("loading");
  const [categoryMap, setCategoryMap] = useState<Record<string, string[]>>({});
  useAsyncEffect(async () => {
    try {
      const months = (await productApi.getAllMonths()) ?? {};
      return () => {
        setCategoryMap(months);
        setState("here");
      };
    } catch (error) {
      logger.error("Error fetching all months data: ", error);
      return () => setState("failed");
    }
  }, []);
  const yearList = Object.keys(categoryMap).sort((a, b) => Number(b) - Number(a));
  return { categoryMap, yearList, state };
};
