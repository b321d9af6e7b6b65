/*
 * Lays out the launch scene: the town with its title, falling snow, a logo, a spinner and a hint
 * line. The town is there twice from one picture and at one size, a blue-tinted copy below and the
 * full-coloured one above, so the two match point for point. Title and tagline are children of the
 * upper copy and go with it.
 */
import { Canvas, design, Label, Particles, Sprite, sceneRoot } from '#engine';
import { MainScene } from '#framework/launch';

/**
 * The three logos share one place and all start hidden, as do the three notices at y -648. Snow
 * starts along a strip at y 700 and heads within 20 degrees of straight down; at 70 to 130 for 12
 * to 16 seconds a flake covers 840 to 2080. Its opacity begins and ends at 0, so it never pops in
 * or out.
 */
export default (
  <node name="MainScene" {...sceneRoot}>
    <MainScene />
    <node name="Canvas" {...design}>
      <Canvas />
      <node name="nodeMain" {...design}>
        {/* a town by night, until its lights go on */}
        <node name="night" width={1000} height={1834} color={0x6f8ad8}>
          <Sprite frame="main/Launch/town" />
        </node>
        <node name="sprBg" width={1000} height={1834}>
          <Sprite frame="main/Launch/town" />
          <node name="labTitle" y={516}>
            <Label text="雪岭镇" size={132} spacing={14} outline={0x1c1c5c} outlineWidth={9} />
          </node>
          <node name="labLine" y={424} color={0xffe9a8}>
            <Label text="大雪封山，灯火不熄" size={34} spacing={6} outline={0x1c1c5c} outlineWidth={4} />
          </node>
          {['rz_tavik', 'rz_lunor'].map(name => (
            <node name={name} y={-648} active={false}>
              <Label size={22} outline={0x1c1c5c} outlineWidth={3} />
            </node>
          ))}
        </node>
        <node name="snow" y={700} width={1000} height={20}>
          <Particles
            frame="main/Launch/flake"
            rate={9}
            life={[12, 16]}
            speed={[70, 130]}
            direction={[-105, -70]}
            sizes={[9, 15]}
            opacities={[0, 230, 230, 0]}
            warm
          />
        </node>
        <node name="nodeLogo" x={-278} y={516}>
          {Object.entries({ logo_tavik: 'pine', logo_lunor: 'lantern', sprLogo: 'pine' }).map(([name, badge]) => (
            <node name={name} active={false}>
              <Sprite frame={`main/Launch/${badge}`} />
            </node>
          ))}
        </node>
        <node name="sprLoad" y={-540}>
          <Sprite frame="main/Launch/spinner" />
        </node>
        <node name="labHint" y={-610} color={0xf7fbff}>
          <Label text="正在扫开门前的雪……" size={28} outline={0x1c1c5c} outlineWidth={4} />
        </node>
        <node name="nodeRuanzhu" y={-648} active={false}>
          <node name="labRuanZhu">
            <Label size={20} />
          </node>
        </node>
      </node>
    </node>
  </node>
);
