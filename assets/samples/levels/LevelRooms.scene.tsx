/*
 * Describes two rooms for OfficeScene, which takes the script, answers and scenes as props.
 */
import { OfficeScene } from '../../LevelPirn1/parts/scene.tsx';
import { LevelRooms } from './parts/LevelRooms.ts';
import { Thing } from './parts/stage.tsx';

/**
 * The circleTip is 20 larger than the thing it surrounds.
 */
const Circled = ({ name, icon, x }: { name: string; icon: string; x: number }) => (
  <node name={name} x={x} y={200} width={130} height={130}>
    <Thing icon={icon} />
    <node name="circleTip" width={150} height={150} />
  </node>
);

/**
 * The answers match the circled things per room: phone and bag make 2, mail makes 1.
 */
export default (
  <OfficeScene
    script={<LevelRooms />}
    title="两个房间"
    answers={[2, 1]}
    scenes={[
      [
        <Circled name="phone" icon="phone" x={-200} />,
        <Circled name="bag" icon="bag" x={200} />,
        <Thing name="thing" icon="gift" y={-200} />,
        <Thing name="target" icon="crown" x={250} y={-200} />,
      ],
      <Circled name="mail" icon="mail" x={0} />,
    ]}
  />
);
