/*
 * Reads boards and deals from the command line, has table.ts play them inside a Vite server
 * without a port, and turns its answer into the exit code.
 */
import { createServer } from 'vite';
import '../../tests/navigator.ts';

const [asked = '1-50', deals = '100'] = process.argv.slice(2);
if (!/^\d/.test(asked)) {
  console.log(`npm run fairness -- [boards] [deals]
How often a careful and a hasty player win the screw boards without a video. Boards are "7", "2-10" or "3,8,20-25"; by
default all fifty with 100 deals each.`);
  process.exit(asked === '--help' ? 0 : 1);
}
const boards = asked.split(',').flatMap(range => {
  // A single number is a range of one; "3,8,20-25" gives 3, 8 and 20 to 25, eight boards.
  const [first, last = first] = range.split('-').map(Number);
  return Array.from({ length: last - first + 1 }, (_, i) => first + i);
});

const server = await createServer({ logLevel: 'silent', server: { middlewareMode: true, ws: false, watch: null } });
const { printTable } = await server.ssrLoadModule('/tools/fairness/table.ts');
const isFair = await printTable(boards, Number(deals));
await server.close();
process.exit(isFair ? 0 : 1);
