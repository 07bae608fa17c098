import { validationRegExp } from "@/ui/elements/form/validationRegExp";

/** What a new password must have, in the order of the checklist. */
export const passwordRequirements = [
  { key: "characterLength", text: "8 characters", isMet: (password: string) => password.length >= 8 },
  {
    key: "atLeast1Number",
    text: "1 number",
    isMet: (password: string) => validationRegExp.atLeast1Number.test(password),
  },
  {
    key: "atLeast1SpecialChar",
    text: "1 special character (ie: # ? ! &)",
    isMet: (password: string) => validationRegExp.atLeast1SpecialChar.test(password),
  },
];

/**
 * What the log-in forms ask of a password. They must let every password through that the member was once
 * allowed to choose, so they test no more than this.
 */
export const isLoginPassword = (password: string) => /^\S{4,}$/.test(password);
