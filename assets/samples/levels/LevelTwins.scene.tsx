/*
 * Draws two copies of a grid of eight icons, one above the other, and lays a ring picture over the
 * places in the upper copy where the two lists disagree. Icons and rings take their positions from
 * one helper, so they stay in line.
 */
import { Board, Icon, Page, Text } from '#skin';
import { LevelTwins } from './parts/LevelTwins.ts';
import { Stage, Thing } from './parts/stage.tsx';

const upper = ['gift', 'sun', 'bag', 'phone', 'home', 'mail', 'trophy', 'locked'];
/**
 * Differs from upper at indices 1, 5 and 7, the three differences that the sentence promises.
 */
const lower = ['gift', 'moon', 'bag', 'phone', 'home', 'scroll', 'trophy', 'unlocked'];
/**
 * Four to a row: index 5 gives x = (1 - 1.5) * 150 = -75 and y = -70.
 */
const placeOf = (i: number) => ({ x: ((i % 4) - 1.5) * 150, y: i < 4 ? 80 : -70 });

export default (
  <Stage title="" on={<LevelTwins />}>
    <Board kind="dark" y={410} width={560} height={64}>
      <Text look="light" size={32} text="上下两幅图有三处不同，点出来" />
    </Board>
    <node name="bg" y={-45} width={690} height={820}>
      {[upper, lower].map((things, copy) => (
        <Page y={copy ? -205 : 205} width={690} height={396}>
          {things.map((icon, i) => (
            <Thing icon={icon} {...placeOf(i)} width={96} height={96} />
          ))}
        </Page>
      ))}
      <node name="touch" y={205}>
        {upper.map(
          (icon, i) =>
            icon !== lower[i] && (
              <node>
                <node {...placeOf(i)} width={140} height={140}>
                  <Icon frame="samples/levels/Ring/ring" side={140} />
                </node>
              </node>
            ),
        )}
      </node>
    </node>
  </Stage>
);
