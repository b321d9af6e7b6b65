export const LevelQEL30PoWu_Const = {
  /** The names of clips by their keys, which are word and number: `Tongyong435` is "435_Tongyong". */
  TypeAudio54: new Proxy<Record<string, string>>({}, { get: (_, key) => String(key).replace(/^(.*?)(\d+)$/, '$2_$1') }),
};
