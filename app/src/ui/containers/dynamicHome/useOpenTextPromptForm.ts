import { useState } from "react";
import { dynamicHomeApi } from "@/api/dynamicHomeApi";
import { logger } from "@/services/logger";
import type { OpenTextPromptRecord } from "@/types";
import { cardFailure } from "@/ui/components/dynamicHome/cardFailure";

/** What a member writes into a prompt, and what they have written before. Newer feeds leave it as it is. */
export const useOpenTextPromptForm = ({
  openTextPromptId,
  responseMax = 0,
  userResponses,
}: OpenTextPromptRecord) => {
  const [postSubmitResponses, setPostSubmitResponses] = useState(userResponses ?? []);
  const [isFormVisible, setIsFormVisible] = useState(postSubmitResponses.length === 0);
  const [promptResponse, setPromptResponse] = useState("");
  const [isLoading, setIsLoading] = useState(false);
  const [error, setError] = useState("");

  const submitResponse = () => {
    if (!promptResponse) return;
    setIsLoading(true);
    setError("");
    const show = ({ userResponses: saved }: Partial<OpenTextPromptRecord>) => {
      setIsLoading(false);
      setPostSubmitResponses((held) => saved ?? [{ response: promptResponse }, ...held]);
      setIsFormVisible(false);
      setPromptResponse("");
    };
    const fail = (message: string) => {
      logger.warn("Error submitting open text prompt response", message);
      setIsLoading(false);
      setError(cardFailure);
    };
    // The card has told of a failure by then.
    dynamicHomeApi
      .setOpenTextPromptResponse({ promptId: openTextPromptId, promptResponse }, show, fail)
      .catch(() => {});
  };

  return {
    error,
    isLoading,
    promptResponse,
    setPromptResponse,
    submitResponse,
    postSubmitResponses,
    canSubmitMore: postSubmitResponses.length < responseMax,
    isDisabled: !promptResponse,
    isFormVisible,
    setIsFormVisible,
  };
};
