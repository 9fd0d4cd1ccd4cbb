import { PASSWORD_MIN_LENGTH } from "../../data/config/limits";
import { isEmptySpace, isValidNumber, validateEmail } from "../../data/utilities/validationPatterns";

/** Each tells what is wrong with a text, and "" when nothing is. */
export const checkName = (text: string) => (text ? "" : "Please enter your name");

export function checkEmail(text: string) {
  if (!text) return "Please enter your email";
  return validateEmail(text) ? "" : "Invalid email address";
}

/** How many digits a code has is the member service's business. */
export function checkCode(text: string) {
  if (!text) return "Please enter your OTP";
  return isValidNumber(text) ? "" : "Please enter a valid OTP";
}

const SPACES = "Spaces are not allowed in password";

export function checkPassword(text: string, request = "Please enter your password") {
  if (!text) return request;
  return isEmptySpace(text) ? "" : SPACES;
}

export function checkNewPassword(text: string, request?: string) {
  const isShort = text.length < PASSWORD_MIN_LENGTH;
  return (
    checkPassword(text, request) || (isShort ? `Password should be minimum ${PASSWORD_MIN_LENGTH} characters` : "")
  );
}

export const isMatching = (one: unknown, other: unknown) =>
  typeof one === "string" && typeof other === "string" && one.trim() === other.trim();

export const checkConfirmation = (text: string, password: unknown) =>
  checkPassword(text, "Please enter confirm password") ||
  (isMatching(text, password) ? "" : "Password & Confirm password do not match");

/** Only what reads as a number can be typed into a code's field. */
export const isNumeric = (text: string) => !Number.isNaN(Number(text));
