import { secretary } from '../../parts/secretary.tsx';

export default secretary('Animation1009');
