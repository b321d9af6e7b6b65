import type { Node } from '#engine';
import { type BaseComponent, qel, SceneTransformMgr } from '#framework';

/** Shows the way to the treatment of cold feet while this task asks for it. */
export const offerLegWashing = (room: BaseComponent, button: Node, taskId: number): void => {
  const { Home3Mgr, MainTaskMgr, SceneMgr } = qel;
  button.active = MainTaskMgr.isCurTaskId(taskId) && !Home3Mgr.isFinishLegWashing();
  if (!button.active) return;
  SceneMgr.preloadScene('StoryScene', 'LegWashingScene');
  room.onClick(button, () =>
    SceneMgr.loadLegWashingScene(undefined, go => SceneTransformMgr.getInstance().loadBlackHoleTransform(go)),
  );
};
