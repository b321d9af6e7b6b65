/*
 * Reads static tables off component classes, found either by registered name or through the
 * constructor of a live component. What can't be found is logged, not thrown: a lookup by name
 * then answers undefined, and a lookup by components leaves that class out.
 */
import { assets, type Component } from '#engine';
import { Log } from '#framework';

type Pictures = Record<string, string>;

const getStaticPropertiesByJSFileNameAndKey = <T>(name: string, key: string): T | undefined => {
  const script = assets.classes.get(name);
  const value: T | undefined = script && Reflect.get(script, key);
  if (!script) Log.pLog('没找到这个脚本==>', name);
  else if (!value) Log.pLog('没找到静态属性 key==>', key, name);
  return value;
};

/** What the script of a board declares: its pictures and its words. It is known by name once its prefab has come. */
export const Level_CCC_ResFindUtils = {
  getStaticPropertiesByJSFileNameAndKey,
  getResUtilsByJSFileName: (name: string) => getStaticPropertiesByJSFileNameAndKey<Pictures>(name, 'resUtils'),
  getTextDataByJSFileName: (name: string) => getStaticPropertiesByJSFileNameAndKey(name, 'textData'),
  getResUtilsByComps: (components: readonly Component[]): Pictures[] =>
    components.flatMap<Pictures>(({ constructor: script }) => {
      const pictures: Pictures | undefined = Reflect.get(script, 'resUtils');
      if (!pictures) Log.log('没找到resUtils', script.name);
      return pictures ?? [];
    }),
  // Earlier tables win: for "a" in [{ b: "1" }, { a: "2" }, { a: "3" }] the answer is "2".
  getImgUrlByNodeName: (name: string, tables: readonly Pictures[]): string | undefined =>
    tables.find(table => table[name])?.[name],
};
