import { Canvas, design, type Element, type NodeProps, Sprite, sceneRoot } from '#engine';
import { Header } from '../../../LevelPirn1/parts/header.tsx';

/** The scene of a small level: its script and whatever else stands on the canvas, and its main layer. */
export const Stage = ({ title, on, children }: { title: string; on: Element; children?: Element }): Element => (
  <node {...sceneRoot}>
    <node name="Canvas" {...design}>
      <Canvas />
      {on}
      <node name="level_background" />
      <node name="level_mainLayer" {...design}>
        <Header title={title} />
        {children}
      </node>
    </node>
  </node>
);

export const Thing = ({ icon, ...node }: NodeProps & { icon: string }): Element => (
  <node width={130} height={130} {...node}>
    <Sprite frame={`Texture/Things/${icon}`} />
  </node>
);
