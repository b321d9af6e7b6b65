import type { Layout } from '../layout.ts';

// The guide points at the last three screws of the lid.
export default {
  title: 'present',
  layers: [
    [['block', 0, -130, 420, 340, 0, '-135,60 135,60 -135,-30 135,-30']],
    [['block', 0, 70, 490, 130, 0, '-190,-5 -105,-5 105,-5 190,-5']],
    [['stub', 0, -80, 430, 100, 90, '-150,0 -20,0 110,0']],
    [
      ['ribbon', 0, 220, 400, 200, 0, '-115,35 115,35'],
      ['pebble', 235, -260, 190, 110, 20],
    ],
  ],
} satisfies Layout;
