export const LevelQEL30PoWu_Const = {
  /** The names of clips by their keys, which are a word and up to four digits: `Tongyong435` is "435_Tongyong". */
  TypeAudio54: new Proxy<Record<string, string>>(
    {},
    { get: (_, key) => String(key).replace(/^(.*?)(\d{1,4})$/, '$2_$1') },
  ),
};
