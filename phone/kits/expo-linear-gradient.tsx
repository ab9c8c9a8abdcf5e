export { View as LinearGradient } from "react-native";
