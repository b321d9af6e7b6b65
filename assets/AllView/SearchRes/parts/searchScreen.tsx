import { type Place, places } from '#activities/searches/places.ts';
import { design, type Element } from '#engine';
import { Badge, Btn, Figure, Screen } from '#skin';
import { ShoppingList } from '../../CommonRes/parts/shoppingList.tsx';

/** Pictures and figures of a place are drawn from the screen's upper left corner. */
export const corner = { x: -design.width / 2, y: design.height / 2 };

interface SearchProps extends Pick<Parameters<typeof Screen>[0], 'title' | 'header' | 'children'> {
  place: Place;
  ground: string;
  /** The figures that play along with a search, as node name → skeleton; the hindmost first. */
  stage: Record<string, string>;
  /** Comes with the shopping list. */
  note?: Element;
}

export const SearchScreen = ({ place, stage, note, children, ...screen }: SearchProps): Element => {
  const { one, five, rest, figure, hides } = places[place];
  return (
    <Screen
      {...screen}
      name={`${place}View`}
      note={
        <>
          <ShoppingList mgrName={`${place}Mgr`} />
          {note}
        </>
      }
      buttons={
        <>
          <Btn name={one.button} size="XL" text={one.text} />
          <Btn name={five.button} size="XL" kind="video" text={five.text}>
            <Badge x={40} y={64} angle={3} text="必出稀有物品" />
          </Btn>
        </>
      }
    >
      <node name="nodeStage" {...corner}>
        {Object.entries(stage).map(([name, skeleton]) => (
          <Figure name={name} skeleton={skeleton} animation={rest} active={!(hides && name === figure)} />
        ))}
      </node>
      {children}
    </Screen>
  );
};
