import { EditBox, Label, type Node } from '#engine';
import { BaseComponent, qel, TipsUtils } from '#framework';

/** What a game with chapters has in its registry. This one has none, so that the layers' set-up fails here. */
interface ChapterServices {
  LevelCfg: { getGameIds(): number[] };
  LevelLemb: { getCurChapterSafeLastLevel(): number };
  LevelOrderManager: {
    getCurrentGameLevelCount(): number;
    getCurrentLevelOrderTitle(): string;
    getCurrentGameLastLevel(): number;
  };
  SceneLemb: {
    loadMarkSceneToChapter(chapter: number): void;
    loadMarkSceneToLevelByTwoId(chapter: number, level: number): void;
    loadSceneToLevelByIdx(level: number): void;
    loadSceneToHall(): void;
  };
}
export const services = qel as typeof qel & ChapterServices;

/** A layer that jumps to the number in its box. */
export class TestLayer extends BaseComponent {
  declare dd: Nodes<'TestLayer'>;
  protected chosen = 0;

  fload(): void {
    this.autoSearchNode();
  }

  protected append(label: Node, value: unknown): void {
    label.getComponent(Label)!.text += value;
  }
  /** Answers whether to go on. An empty box keeps what was chosen before. */
  protected choose(fits: (typed: number) => boolean, complaint: string): boolean {
    const typed = Number.parseInt(this.dd.EditBox.getComponent(EditBox)!.text, 10);
    if (Number.isNaN(typed)) return true;
    if (fits(typed)) this.chosen = typed;
    else TipsUtils.showTips(complaint);
    return fits(typed);
  }
}
