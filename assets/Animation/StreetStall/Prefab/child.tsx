/*
 * The child customer, with its bubble lower than the default 450.
 */
import { Customer } from '../parts/customer.tsx';

export default <Customer name="child" bubbleY={386} />;
