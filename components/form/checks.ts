import { PASSWORD_MIN_LENGTH } from "../../data/config/limits";
import { isEmptySpace, isValidNumber, mobileReg, validateEmail } from "../../data/utilities/validationPatterns";

/** Each tells what is wrong with a text that isn't empty, and "" when nothing is. */
export const checkEmail = (text: string) => (validateEmail(text) ? "" : "Invalid email address");

/** The same in words of the form's own, for forms that speak the reader's language. */
export const createEmailCheck = (wrong: string) => (text: string) => (validateEmail(text) ? "" : wrong);

export const checkMobile = (text: string) => (mobileReg.test(text) ? "" : "Invalid mobile number");

/** How many digits a code has is the member service's business. */
export const checkCode = (text: string) => (isValidNumber(text) ? "" : "Please enter a valid OTP");

export const checkPassword = (text: string) => (isEmptySpace(text) ? "" : "Spaces are not allowed in password");

export const checkNewPassword = (text: string) =>
  checkPassword(text) ||
  (text.length < PASSWORD_MIN_LENGTH ? `Password should be minimum ${PASSWORD_MIN_LENGTH} characters` : "");

export const isMatching = (one: unknown, other: unknown) =>
  typeof one === "string" && typeof other === "string" && one.trim() === other.trim();

export const checkConfirmation = (text: string, { password }: { password?: unknown }) =>
  checkPassword(text) || (isMatching(text, password) ? "" : "Password & Confirm password do not match");

/** Only what reads as a number can be typed into a code's field. */
export const isNumeric = (text: string) => !Number.isNaN(Number(text));

/** For numbers of a known length. */
export const isDigits = (text: string, maxLength: number) => text.length <= maxLength && /^\d*$/.test(text.trim());
