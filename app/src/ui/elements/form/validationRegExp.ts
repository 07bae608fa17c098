/**
 * Holds the patterns for form fields under the names of the fields, several of which share one
 * pattern. In this first one each word needs at least two characters and starts with a letter, and
 * single spaces separate up to 23 words, so "Mary Ann" passes and "Al B" doesn't.
 */
const name =
  /^[a-zA-Z\u00C0-\u017F][a-zA-Z\u00C0-\u017F0-9-]+( [a-zA-Z\u00C0-\u017F][a-zA-Z\u00C0-\u017F0-9-]+){0,22}$/i;
/**
 * Needs at least one character and allows no white space; the optional form below also accepts an
 * empty text.
 */
const identifier = /^\S+$/i;
const optionalIdentifier = /^\S*$/i;

/**
 * The patterns that forms test their fields with. None may carry the global flag: `test` would then start
 * where its last match ended.
 */
export const validationRegExp = {
  name,
  first_name: name,
  firstName: name,
  last_name: name,
  lastName: name,

  street: /^.{1,63}$/i,
  street1: /^(?=.*[0-9])(?=.*[a-zA-Z]).+$/i,
  street2: /^.{0,63}$/i,
  city: /^[a-zA-Z ]{1,63}$/i,
  state:
    /^(AL|AK|AZ|AR|AA|AE|AP|CA|CO|CT|DE|DC|FL|GA|HI|ID|IL|IN|IA|KS|KY|LA|ME|MD|MA|MI|MN|MS|MO|MT|NE|NV|NH|NJ|NM|NY|NC|ND|OH|OK|OR|PA|PR|RI|SC|SD|TN|TX|UT|VT|VA|WA|WV|WI|WY)$/i,
  province: /^(AB|NB|BC|NS|NT|PE|SK|MB|QC|NL|YT|NU|ON)$/i,
  countryCode: /^(US|CA)$/i,
  zip: /^\d{5}([\s-]\d{4})?$/i,
  zipCa: /^([ABCEGHJKLMNPRSTVXY]\d)([ABCEGHJKLMNPRSTVWXYZ]\d){2}$/i,

  email:
    /^(([^<>()[\].,;:\s@"]+(\.[^<>()[\].,;:\s@"]+)*)|(".+"))@(([^<>()[\].,;:\s@"]+\.)+[^<>()[\].,;:\s@"]{1,})$/i,
  password: /^([A-z0-9!@#$%^&*().,<>{}[\]<>?_=+\-|;:'"/])*[^\s]{4,40}\1*$/i,
  defaultValidation: /^.{4,63}$/i,
  displayName: /^[A-Z0-9_ ]{0,63}$/i,
  fbId: identifier,
  fbToken: identifier,
  email_mag: optionalIdentifier,
  email_promo: optionalIdentifier,
  picture_url: /^[A-Z0-9]{1,20}\.(jpg|png|gif|svg)$/i,

  month: /^[0-9]{0,1}/,
  year: /^[0-9]{4}$/,
  numEmployees: /^\d{1}/i,
  atLeast1SpecialChar: /[!@#$%^&*().,<>{}[\]<>?_=+\-|;:'"/]+/,
  atLeast1Number: /[0-9]+/,
} as const satisfies Record<string, RegExp>;

/**
 * Derived from the table's keys, so a new pattern extends it and a misspelt name fails to compile.
 */
export type ValidationName = keyof typeof validationRegExp;
