export const WriteLevel_NumberChangeText = {
  /** 123456 is "12万3": whole units, and the next digit behind them. */
  getDisplayNumText(n: number, unit: number): number | string {
    if (n < unit) return n;
    const [size, word] = n / unit < 10_000 ? [unit, '万'] : [unit * 10_000, '亿'];
    const whole = Math.floor(n / size);
    const digit = word === '万' && whole >= 1000 ? 0 : Math.floor((10 * (n % size)) / size);
    return `${whole}${word}${digit || ''}`;
  },
};
