import { Component, loop } from '#engine';

class Farewell extends Component {
  readonly duties: (() => void)[] = [];

  onDestroy(): void {
    for (const duty of this.duties) duty();
  }
}

/** For what a level keeps outside its tree, where nothing else would end it: templates and spare nodes. */
export const atSceneEnd = (duty: () => void): void => {
  const { scene } = loop;
  if (scene) (scene.getComponent(Farewell) ?? scene.addComponent(Farewell)).duties.push(duty);
};
