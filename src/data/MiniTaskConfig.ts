/*
 * Defines small tasks by a numeric `type` and its parameters, which are either texts or numbers,
 * never both. Three helpers build the tuples, so a row names only its id, type and parameters. The
 * ids run from 1 to 65 and go on at 1001, so a row's position does not give its id.
 */
import { rows } from './rows.ts';

export interface MiniTaskRow {
  id: number;
  /**
   * Rows of one type fill the same parameter cell: 75 carries one text, 52 one number, 54 one or
   * more numbers and 73 nothing.
   */
  type: number;
  /**
   * Texts of type 501 have the form of an `Amount`, where '2|12' is 2 × 10¹².
   */
  taskParamStr: string[] | null;
  taskParamNum: number[] | null;
  jumpView: string;
  taskDesc: string;
}

/**
 * The order must match the field list given to `rows`. The `''` types hold the last two cells to
 * empty text.
 */
type MiniTask = [id: number, type: number, texts: string[] | null, numbers: number[] | null, '', ''];
/**
 * Both parameter cells are null, not empty arrays.
 */
const plain = (id: number, type: number): MiniTask => [id, type, null, null, '', ''];
/**
 * The rest arguments become one array: `texts(13, 75, 'UnderWaterView')` gives `[13, 75,
 * ['UnderWaterView'], null, '', '']`.
 */
const texts = (id: number, type: number, ...list: string[]): MiniTask => [id, type, list, null, '', ''];
/**
 * Fills the fourth cell instead of the third: `numbers(6, 54, 502, 503)` gives `[6, 54, null,
 * [502, 503], '', '']`.
 */
const numbers = (id: number, type: number, ...list: number[]): MiniTask => [id, type, null, list, '', ''];

export const MiniTaskConfig = rows<MiniTaskRow>()(
  ['id', 'type', 'taskParamStr', 'taskParamNum', 'jumpView', 'taskDesc'],
  plain(1, 50),
  plain(2, 51),
  numbers(3, 52, 10001),
  plain(4, 53),
  numbers(5, 52, 10002),
  numbers(6, 54, 502, 503),
  numbers(7, 55, 4),
  numbers(8, 55, 5),
  numbers(9, 54, 504, 505, 506, 507),
  plain(10, 73),
  numbers(11, 54, 508),
  numbers(12, 52, 10003),
  texts(13, 75, 'UnderWaterView'),
  numbers(14, 55, 8),
  plain(15, 62),
  numbers(16, 52, 10004),
  numbers(17, 54, 513, 514, 515),
  numbers(18, 52, 10005),
  texts(19, 75, 'FishView'),
  plain(20, 67),
  numbers(21, 52, 10006),
  texts(22, 75, 'ThrowCircleView'),
  numbers(23, 52, 10010),
  numbers(24, 54, 517),
  plain(25, 73),
  numbers(26, 52, 10011),
  texts(27, 75, 'MarketView'),
  numbers(28, 52, 10012),
  numbers(29, 76, 1, 2, 3, 4, 5, 6, 7, 8),
  numbers(30, 52, 10008),
  plain(31, 78),
  numbers(32, 52, 10009),
  numbers(33, 55, 11),
  numbers(34, 52, 10007),
  texts(35, 75, 'FixCarView'),
  numbers(36, 52, 10013),
  numbers(37, 72, 1),
  numbers(38, 52, 10014),
  numbers(39, 54, 547, 548, 549, 550, 551, 552),
  numbers(40, 55, 20),
  numbers(41, 52, 10017),
  numbers(42, 54, 554, 555, 556, 557, 558, 559),
  numbers(43, 52, 10018),
  texts(44, 75, 'ComposeNumber'),
  plain(45, 92),
  numbers(46, 88, 10),
  numbers(47, 90, 20),
  numbers(48, 52, 10021),
  numbers(49, 101, 60),
  numbers(50, 52, 10019),
  numbers(51, 101, 100),
  numbers(52, 52, 10023),
  numbers(53, 201, 201),
  numbers(54, 52, 10022),
  texts(55, 75, 'GraduateSchool'),
  numbers(56, 95, 2),
  numbers(57, 52, 10024),
  numbers(58, 54, 565, 566, 567, 568, 569, 570, 571, 572),
  numbers(59, 52, 10025),
  texts(60, 75, 'GroupLiView'),
  numbers(61, 52, 10026),
  numbers(62, 111, 5),
  numbers(63, 52, 10027),
  numbers(64, 201, 202),
  numbers(65, 52, 10028),
  texts(1001, 501, '2|12'),
  texts(1002, 501, '5|12'),
  numbers(1003, 512, 30),
  numbers(1004, 88, 40),
  numbers(1005, 511, 20),
);
