export { getItem as getItemAsync, removeItem as deleteItemAsync, setItem as setItemAsync } from "../storage";
