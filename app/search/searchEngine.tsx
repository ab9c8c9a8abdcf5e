export { SearchEngine as default } from "@/screens/search-entry/destination/SearchEngine";
