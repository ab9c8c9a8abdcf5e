import * as storage from "../../storage";

export default storage;
