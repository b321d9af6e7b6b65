/** Flags in records and tables. */
export const StdBool = { False: 0, True: 1 } as const;
export const StdConst = { Bool: StdBool };
