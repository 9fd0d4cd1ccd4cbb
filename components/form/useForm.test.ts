import { act, renderHook } from "@testing-library/react-native";

import { addressRules } from "./addressRules";
import { useForm } from "./useForm";
import { useIndianStateSelect } from "./useIndianStateSelect";

const validAddress = {
  firstName: "Asha",
  lastName: "Verlan",
  mobile: "9876543210",
  pincode: "110001",
  flatNo: "3",
  fullAddress: "Station Road",
  city: "Delhi",
  state: "Delhi",
};
type Options = Partial<Parameters<typeof useForm<typeof addressRules>>[0]>;
const renderForm = (options: Options = {}) =>
  renderHook((newOptions: Options) => useForm({ fields: addressRules, ...options, ...newOptions }), {
    initialProps: {},
  });

test.each([
  ["mobile", "98765a", "", ""],
  ["mobile", "98765", "98765", "Invalid mobile number"],
  ["mobile", "98765432101", "98765432101", "Invalid mobile number"],
  ["mobile", "98765432101234", "", ""],
  ["pincode", "11000", "11000", "Pincode should be 6 digits long"],
  ["pincode", "1100011", "", ""],
  ["pincode", "-11000", "", ""],
  ["firstName", "  ", "  ", ""],
  ["state", "Bombay", "Bombay", "Please select a valid state"],
] as const)("%s turns %j into %j, with the error %j", (name, typedText, value, error) => {
  const { result } = renderForm();
  act(() => result.current.fields[name].onChange(typedText));
  expect(result.current.fields[name]).toMatchObject({ value, error });
});

test("lets the user delete any character of a phone number, but not replace it with a word", () => {
  const { result } = renderForm({ prefilledValues: { mobile: "+91 9876543210" } });
  const changeMobile = (text: string) => {
    act(() => result.current.fields.mobile.onChange(text));
    return result.current.fields.mobile.value;
  };
  expect(changeMobile("Pune")).toBe("+91 9876543210");
  expect(changeMobile("+91 987654321")).toBe("+91 987654321");
  expect(changeMobile("987654321")).toBe("987654321");
  expect(changeMobile("Pune")).toBe("987654321");
});

test("shows the error of an empty field until the user types", () => {
  const { result } = renderForm();
  act(() => result.current.fields.firstName.onChange("  "));
  act(() => result.current.fields.firstName.onBlur());
  expect(result.current.fields.firstName).toMatchObject({ value: "", error: "Please enter first name" });
  act(() => result.current.fields.firstName.onChange("Asha "));
  expect(result.current.fields.firstName).toMatchObject({ value: "Asha ", error: "" });
});

test("submits valid values once, then shows the service's errors and focuses their field", async () => {
  const submitResolvers: ((errors: object) => void)[] = [];
  const onSubmit = jest.fn(() => new Promise<object>((resolve) => submitResolvers.push(resolve)));
  const { result } = renderForm({ prefilledValues: { ...validAddress, state: "", city: "" }, onSubmit });
  const [focusCity, focusState] = [jest.fn(), jest.fn()];
  result.current.fields.city.ref({ focus: focusCity });
  result.current.fields.state.ref({ focus: focusState });

  act(() => result.current.submit());
  expect(result.current.fields).toMatchObject({
    city: { error: "Please enter city", isErrorSilent: false },
    state: { error: "Please select state", isErrorSilent: true },
    firstName: { error: "" },
  });
  expect([focusCity.mock.calls.length, focusState.mock.calls.length, onSubmit.mock.calls.length]).toEqual([1, 0, 0]);

  act(() => result.current.fields.city.onChange(" Delhi "));
  act(() => result.current.fields.state.onChange("Delhi"));
  act(() => {
    result.current.submit();
    result.current.submit();
  });
  expect(onSubmit.mock.calls).toEqual([[{ ...validAddress, defaultAddress: false }]]);
  expect(result.current.isSubmitting).toBe(true);

  await act(async () => submitResolvers[0]?.({ message: "Not there", fields: { state: "Too far" } }));
  expect(result.current).toMatchObject({ isSubmitting: false, commonError: "Not there" });
  expect(result.current.fields.state.error).toBe("Too far");
  expect(focusState).toHaveBeenCalledTimes(1);
  act(() => result.current.fields.state.onChange("Goa"));
  expect([result.current.commonError, result.current.fields.state.error]).toEqual(["", ""]);
});

test("keeps typed text when the prefilled values are passed again, and only applies the changed ones", () => {
  const { result, rerender } = renderForm();
  rerender({ prefilledValues: { ...validAddress } });
  act(() => result.current.fields.city.onChange("Pune"));
  rerender({ prefilledValues: { ...validAddress } });
  expect(result.current.values.city).toBe("Pune");
  rerender({ prefilledValues: { ...validAddress, mobile: "+91 9876543210", defaultAddress: true } });
  expect(result.current.values).toMatchObject({ city: "Pune", mobile: "+91 9876543210", defaultAddress: true });
  act(() => expect(result.current.validate()).toBe(true));
});

test("ignores case when searching states, and shows all of them when the list opens", () => {
  const { result } = renderHook(() => useIndianStateSelect(useForm({ fields: addressRules }).fields.state));
  act(() => result.current.onSearch("pRadesh"));
  expect(result.current.list.map(({ code }) => code)).toEqual(["AP", "AR", "HP", "MP", "UP"]);
  act(() => result.current.onToggle());
  expect(result.current).toMatchObject({ showSelectState: true, searchKey: "pRadesh" });
  expect(result.current.list).toHaveLength(36);
  act(() => result.current.onSelect("Goa"));
  expect(result.current).toMatchObject({ showSelectState: false, value: "Goa", error: "" });
});
