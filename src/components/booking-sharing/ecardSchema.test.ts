import { ecardSchema, type EcardValues } from "./ecardSchema";

const FILLED: EcardValues = {
  message: "",
  firstnameReceiver: " Anne-Lou d'Été ",
  lastnameReceiver: "李",
  emailReceiver: "anne@mail.example",
  nameSender: "Camille  Martin",
};

test.each<[string, Partial<EcardValues>, string[]]>([
  ["names of any script are fine, a message isn't needed", {}, []],
  ["a blank name is none", { firstnameReceiver: "  " }, ["tunnel.ecard.vday.field.error"]],
  ["a name has no full stop", { nameSender: "C. Martin" }, ["common.form.error.firstname.invalid"]],
  ["nor a digit", { lastnameReceiver: "Martin2" }, ["common.form.error.lastname.invalid"]],
  ["nobody to write to", { emailReceiver: "" }, ["tunnel.ecard.vday.field.error"]],
  ["half an address", { emailReceiver: "anne@mail" }, ["common.form.error.email.invalid"]],
])("%s", (_, values, expected) => {
  const { error } = ecardSchema.safeParse({ ...FILLED, ...values });
  const first = new Map(error?.issues.toReversed().map(({ path, message }) => [path[0], message]));
  expect([...first.values()]).toEqual(expected);
});
