// A page has nothing safer than its own storage.
export { keyValue as secureStore } from "./keyValue";
