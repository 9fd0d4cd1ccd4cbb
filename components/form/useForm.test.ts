import { act, renderHook } from "@testing-library/react-native";

import { addressRules } from "./addressRules";
import { useAddressStateSelect } from "./useAddressStateSelect";
import { useForm } from "./useForm";

const right = {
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
const open = (options: Options = {}) =>
  renderHook((changed: Options) => useForm({ fields: addressRules, ...options, ...changed }), { initialProps: {} });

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
] as const)("%s takes %j as %j and says %j", (name, typed, value, error) => {
  const { result } = open();
  act(() => result.current.fields[name].onChange(typed));
  expect(result.current.fields[name]).toMatchObject({ value, error });
});

test("a field left empty says so, and keeps its word until something is typed", () => {
  const { result } = open();
  act(() => result.current.fields.firstName.onChange("  "));
  act(() => result.current.fields.firstName.onBlur());
  expect(result.current.fields.firstName).toMatchObject({ value: "", error: "Please enter first name" });
  act(() => result.current.fields.firstName.onChange("Asha "));
  expect(result.current.fields.firstName).toMatchObject({ value: "Asha ", error: "" });
});

test("only what is right is sent, once, and what the service refuses is shown and led to", async () => {
  const answers: ((refusal: object) => void)[] = [];
  const send = jest.fn(() => new Promise<object>((resolve) => answers.push(resolve)));
  const { result } = open({ record: { ...right, state: "", city: "" }, onSubmit: send });
  const [city, state] = [jest.fn(), jest.fn()];
  result.current.fields.city.ref({ focus: city });
  result.current.fields.state.ref({ focus: state });

  act(() => result.current.submit());
  expect(result.current.fields).toMatchObject({
    city: { error: "Please enter city", isErrorSilent: false },
    state: { error: "Please select state", isErrorSilent: true },
    firstName: { error: "" },
  });
  expect([city.mock.calls.length, state.mock.calls.length, send.mock.calls.length]).toEqual([1, 0, 0]);

  act(() => result.current.fields.city.onChange(" Delhi "));
  act(() => result.current.fields.state.onChange("Delhi"));
  act(() => {
    result.current.submit();
    result.current.submit();
  });
  expect(send.mock.calls).toEqual([[{ ...right, defaultAddress: false }]]);
  expect(result.current.isSubmitting).toBe(true);

  await act(async () => answers[0]?.({ message: "Not there", fields: { state: "Too far" } }));
  expect(result.current).toMatchObject({ isSubmitting: false, commonError: "Not there" });
  expect(result.current.fields.state.error).toBe("Too far");
  expect(state).toHaveBeenCalledTimes(1);
  act(() => result.current.fields.state.onChange("Goa"));
  expect([result.current.commonError, result.current.fields.state.error]).toEqual(["", ""]);
});

test("what is being typed outlasts a record that arrives again, and gives way only to what changed in it", () => {
  const { result, rerender } = open();
  rerender({ record: { ...right } });
  act(() => result.current.fields.city.onChange("Pune"));
  rerender({ record: { ...right } });
  expect(result.current.values.city).toBe("Pune");
  rerender({ record: { ...right, mobile: "+91 9876543210", defaultAddress: true } });
  expect(result.current.values).toMatchObject({ city: "Pune", mobile: "+91 9876543210", defaultAddress: true });
  act(() => expect(result.current.validate()).toBe(true));
});

test("the states are searched in any case, and the list opens whole", () => {
  const { result } = renderHook(() => useAddressStateSelect(useForm({ fields: addressRules }).fields.state));
  act(() => result.current.onSearch("pRadesh"));
  expect(result.current.list.map(({ code }) => code)).toEqual(["AP", "AR", "HP", "MP", "UP"]);
  act(() => result.current.onToggle());
  expect(result.current).toMatchObject({ showSelectState: true, searchKey: "pRadesh" });
  expect(result.current.list).toHaveLength(36);
  act(() => result.current.onSelect("Goa"));
  expect(result.current).toMatchObject({ showSelectState: false, value: "Goa", error: "" });
});
