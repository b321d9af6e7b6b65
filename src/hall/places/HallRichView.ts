/*
 * Binds the doors and money bubbles of the district. Some doors depend on the story: at each tap
 * they look at the current main task and at whether a plot is finished, and then show an incident,
 * load a plot scene or open the place itself. These checks sit inside the callbacks, so progress
 * made after binding counts without binding again.
 */
import { MainTaskConst, PlotID, qel, ScenePlotConst, ViewInfo } from '#framework';
import { ShowFullVideo } from '#host';
import { type Bubble, MapPlace } from './MapPlace.ts';

const plot = { staff: PlotID.P100, back: PlotID.P201, strangers: PlotID.P202 };
const nothing = () => {};

/** The district of those who have made it. */
export class HallRichView extends MapPlace {
  declare dd: Nodes<'HallRichView'>;

  onStart(): void {
    ShowFullVideo();
    super.onStart();
  }

  bindDoors(): void {
    const { PopupLemb, SceneMgr, StoryPlotDataMgr } = qel;
    const { BackHomeGu, IdentifyEmployees, StaffTraining } = MainTaskConst.TaskId;
    const isCurrent = (task: number) => qel.MainTaskMgr.isCurTaskId(task);
    /** While the task waits for its part of the story, the door tells of that instead. */
    const unless = (task: number, plotId: number, desc: string, callback: () => void, open: () => void) => () =>
      isCurrent(task) && !StoryPlotDataMgr.isFinishPlot(plotId)
        ? PopupLemb.showView(ViewInfo.IncidentNoConditionView, { desc, callback })
        : open();

    // These two have a gate key but nothing of their own to open.
    this.bindDoor(this.dd.btnHill, 'HillView', nothing);
    this.bindDoor(this.dd.btnHouseLi, 'HouseLiView', nothing);
    // While IdentifyEmployees is the current task and P202 is unfinished, a tap shows the
    // incident, whose callback loads the plot scene. Once either no longer holds, the same tap
    // opens GroupLiView.
    this.bindDoor(
      this.dd.btnGroupLi,
      'GroupLiView',
      unless(
        IdentifyEmployees,
        plot.strangers,
        '投资公司来了几个陌生人，貌似大有来头！',
        () => SceneMgr.loadStoryPlotScene(ScenePlotConst.StoryPlot202),
        () => PopupLemb.showView(ViewInfo.GroupLiView),
      ),
    );
    // A finished P201 makes this a way home. Before that only the task BackHomeGu leads on, to its
    // plot scene; with another task the tap does nothing.
    this.bindDoor(this.dd.btnHouseGu, 'HouseGuView', () => {
      if (StoryPlotDataMgr.isFinishPlot(plot.back)) qel.HallViewMgr.requireBackHome();
      else if (isCurrent(BackHomeGu)) SceneMgr.loadStoryPlotScene(ScenePlotConst.StoryPlot201);
    });
    this.bindDoor(this.dd.btnGroupGu, 'GroupGuView', () => PopupLemb.showView(ViewInfo.GroupGuView));
    this.bindDoor(this.dd.btnExchange, 'ExchangeHallView', () => PopupLemb.showView(ViewInfo.ExchangeHallView));
    this.bindDoor(this.dd.btnElectronic, 'GraduateSchool', () => qel.GraduateSchoolMgr.requireGoToLevel());
    // The same check with StaffTraining and P100, but the incident leads to a training view
    // instead of a plot scene.
    this.bindDoor(
      this.dd.btnCompose,
      'ComposeNumber',
      unless(
        StaffTraining,
        plot.staff,
        '科研中心已经人去楼空了，需要重新招募人员',
        () => PopupLemb.showView(ViewInfo.DragMoneyStaffTrainingView),
        () => qel.ComposeNumberMgr.runToComposeNumberGame(),
      ),
    );
    // Bound by a plain click, without a gate key.
    this.onClick(this.dd.btnOldStuff, () => PopupLemb.showView(ViewInfo.OldStuffView));
  }

  bubbles(): Bubble[] {
    const { GroupGuMgr: GroupGu, GroupLiMgr: GroupLi } = qel;
    // The aliases double as bubble names, 'GroupGu' and 'GroupLi', so renaming one renames its
    // bubble.
    return Object.entries({ GroupGu, GroupLi }).map(([of, group]) => ({
      of,
      pot: () => group.getTotalSecIncome(),
      collect: () => group.requireAcceptTotalSecIncome(),
    }));
  }
}
