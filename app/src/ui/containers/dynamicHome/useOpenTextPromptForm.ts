/*
 * Keeps the state of a prompt's answer form: the text being typed, the answers so far, and whether
 * the form, a wait or an error shows. The record's answers only seed that state. A submission then
 * ends in `show`, which adds the answer and closes the form, or in `fail`, which keeps the text
 * for another try.
 */
import { useState } from "react";
import { dynamicHomeApi } from "@/api/dynamicHomeApi";
import { logger } from "@/services/logger";
import type { OpenTextPromptRecord } from "@/types";
import { cardFailure } from "@/ui/components/dynamicHome/cardFailure";

/** The text that a member is writing for a prompt, and their former answers. A newer feed changes neither. */
export const useOpenTextPromptForm = ({
  openTextPromptId,
  responseMax = 0,
  userResponses,
}: OpenTextPromptRecord) => {
  const [postSubmitResponses, setPostSubmitResponses] = useState(userResponses ?? []);
  // The form starts open only for a member without answers.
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
      // A list in the reply replaces the held one. Without it, the text just sent goes in front,
      // so two held answers become three.
      setPostSubmitResponses((held) => saved ?? [{ response: promptResponse }, ...held]);
      setIsFormVisible(false);
      setPromptResponse("");
    };
    const fail = (message: string) => {
      logger.warn("Error submitting open text prompt response", message);
      setIsLoading(false);
      setError(cardFailure);
    };
    // `fail` has already shown the error.
    dynamicHomeApi
      .setOpenTextPromptResponse({ promptId: openTextPromptId, promptResponse }, show, fail)
      .catch(() => {});
  };

  // With a `responseMax` of 3 and two answers, `canSubmitMore` is true. The default of 0 makes it
  // false from the start.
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
