/** Where the guide's hand touches, from the upper left of its picture, and that picture's size. */
export const fingertip = { x: 28, y: 16, width: 156, height: 164 };
