export { SearchDateScreen as default } from "@/screens/search-entry/date/SearchDateScreen";
