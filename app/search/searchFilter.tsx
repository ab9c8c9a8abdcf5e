export { SearchFilterScreen as default } from "@/screens/search-entry/filters/SearchFilterScreen";
