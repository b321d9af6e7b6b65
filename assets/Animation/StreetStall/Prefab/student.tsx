/*
 * The student customer, whose bubble keeps the default height of 450.
 */
import { Customer } from '../parts/customer.tsx';

export default <Customer name="student" />;
