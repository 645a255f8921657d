export { CreatePlovanScreen } from "./CreatePlovanScreen";
export { PlovanScreen } from "./PlovanScreen";
