/*
 * Builds the "Inputs" section with one demo, which switches the password form's `type` between
 * `password` and `passwordConfirmation` while its other props stay fixed.
 */
import { StrongPasswordForm } from "@/ui/components/entry/StrongPasswordForm";
import { choice, demo, type Section } from "../demo";

const PasswordModules = demo({
  value: "passwordModule",
  label: "Password Module / Requirements",
  name: "StrongPasswordForm",
  path: "/forms",
  inset: 20,
  rows: [{ type: choice("Type", ["password", "passwordConfirmation"], "password") }],
  fixed: { noActions: false, buttonText: "Submit" },
  Live: StrongPasswordForm,
});

export const inputs: Section = { title: "Inputs", hasBlank: true, demos: [PasswordModules] };
