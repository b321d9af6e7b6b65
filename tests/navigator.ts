// PixiJS asks for a navigator as soon as it is imported; Node.js 20 has none
globalThis.navigator ??= { userAgent: 'node', platform: 'node', maxTouchPoints: 0 } as Navigator;
