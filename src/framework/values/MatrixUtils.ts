/**
 * Transposes, visits and turns matrices. The column count comes from the first row, and an empty
 * matrix stays empty. T builds new rows, so the quarter turn can reverse them without touching its
 * input: [[1, 2], [3, 4]] becomes [[3, 1], [4, 2]].
 */
const T = <V>(matrix: V[][]): V[][] => (matrix[0] ?? []).map((_, column) => matrix.map(row => row[column]));

/** Arrays of rows. */
export const MatrixUtils = {
  T,
  foreach<V>(matrix: V[][], visit: (value: V, row: number, column: number) => void): void {
    for (const [row, cells] of matrix.entries())
      for (const [column, value] of cells.entries()) visit(value, row, column);
  },
  /** A quarter turn clockwise. */
  eyeMatToOpenGLMat: <V>(matrix: V[][]): V[][] => T(matrix).map(row => row.reverse()),
};
