/*
 * Prints what the imported `measureCatalogs` resolves to.
 */
import { measureCatalogs } from "/work/main/tools/bench/catalogs";
console.log(await measureCatalogs());
