/*
 * Holds one board as data: three planks of one shape, smaller with each layer.
 */
import type { Layout } from '../layout.ts';

export default {
  title: 'fir tree',
  layers: [[['bough', 0, -165, 680, 410]], [['bough', 0, 15, 540, 350]], [['bough', 0, 205, 400, 310]]],
} satisfies Layout;
