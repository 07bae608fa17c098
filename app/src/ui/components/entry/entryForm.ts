/** Properties of the forms in the entry flow. Each form supports those that it destructures. */
export type EntryFormProps = {
  top?: number;
  bottom?: number;
  buttonText?: string;
  /** No button of its own: the screen submits by turning `altSubmitTrigger` true. */
  noActions?: boolean;
  altSubmitTrigger?: boolean;
  overrideIsSubmitting?: boolean;
  overrideSubmitError?: string;
  /** Called with the server's message, or with nothing when a field fails its check. */
  failCB?: (message?: string) => void;
  formIsValidCB?: (isValid: boolean) => void;
};
