export { overLevel as default } from '../../../../tests/levels.ts';
