/*
 * Builds a scene by hand with a scrolling list of 500 rows, a looping pager of five texts and a
 * button that takes touch components. It then puts info and step on window, so that the page's
 * console or a script can advance the loop and read the state.
 */
import { Canvas, Graphics, Label, loop, Mask, Node, PageView, ScrollView, design } from '#engine';
import { ComCloseToScreenLeftRightEdgeAtNoTouch, ComTouchMoveIsMoveMoreThanSomePix, ComPageViewHorizontalLoop, ScrollView2DUtils, qel, TimeLemb } from '#framework';
const box = (n: string, w: number, h: number, p: Node, y = 0) => { const x = new Node(n); x.setSize(w, h); x.y = y; p.addChild(x); return x; };
export const show = async () => {
  const scene = new Node('s'); const canvas = new Node('Canvas'); canvas.setSize(design.width, design.height); canvas.addComponent(Canvas); scene.addChild(canvas);
  loop.changeScene(() => scene);
  for (let i = 0; i < 3; i++) { loop.step(1 / 60); }
  qel.TimeLemb ??= TimeLemb.getInstance();
  const list = box('list', 700, 900, canvas, 150);
  const win = box('view', 700, 900, list); win.addComponent(Mask);
  // The anchor is at the top edge, and 450 is half the view's height of 900, so the list begins at
  // the top of the view.
  const content = box('content', 700, 190, win); content.setAnchor(0.5, 1); content.y = 450;
  const row = box('row', 700, 190, content);
  const bg = box('bg', 680, 180, row); bg.addComponent(Graphics); bg.color = 0x4466aa;
  box('lab', 0, 0, row).addComponent(Label, { text: '?', size: 40 });
  list.addComponent(ScrollView);
  // The callback finds the label by the name lab, so the row built above must keep a child of that
  // name.
  ScrollView2DUtils.loadAndShowInnerMask(list, Array.from({ length: 500 }, (_, i) => i), (r, i) => { r.child('lab')!.getComponent(Label)!.text = `第 ${i} 行`; });
  const ring = box('ring', 700, 200, canvas, -450);
  // Here the label sits on the item itself, where the callback below reads it.
  const rc = box('content', 700, 200, ring); const it = box('item', 200, 200, rc); it.addComponent(Label, { text: '', size: 60 });
  ring.addComponent(ComPageViewHorizontalLoop).initialize(['甲', '乙', '丙', '丁', '戊'], (n, t) => { n.getComponent(Label)!.text = t; });
  const b = box('btn', 100, 100, canvas, 0); b.addComponent(Label, { text: '●', size: 90 }); b.zIndex = 5;
  b.addComponent(ComTouchMoveIsMoveMoreThanSomePix).initialize(b, 30);
  b.addComponent(ComCloseToScreenLeftRightEdgeAtNoTouch).initialize(b, 2.5);
  // Values are read at each call; live can be compared with the 500 items given to the list.
  (window as any).info = () => ({ live: content.children.length, y: content.y, btn: b.worldPosition });
  (window as any).step = (n: number) => { for (let i = 0; i < n; i++) loop.step(1 / 60); };
  // 60 steps of 1/60 make one second of loop time before show resolves.
  (window as any).step(60);
};
