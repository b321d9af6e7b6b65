import { loop, type Node, screen } from '#engine';
import { Loader2DUtils } from '../assets/Loader2DUtils.ts';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { BaseComponent } from './BaseComponent.ts';
import type { UIData } from './ViewInfo.ts';

/** Tells a view which row and arguments it was opened with. */
export class PopupInfo extends BaseComponent {
  uiData!: UIData;
  args: any = null;

  setUIData(row: UIData): void {
    this.uiData = row;
  }
  getUIData(): UIData {
    return this.uiData;
  }
  getViewUrl(): string {
    return this.uiData.path;
  }
  setArgs(args: unknown): void {
    this.args = args;
  }
  getArgs(): unknown {
    return this.args;
  }
}

/** The base of every screen and popup. */
export class BasePopup<Args = unknown> extends BaseComponent {
  /** What it was opened with; there from the start hooks on. */
  args!: Args;

  onStartBefore(): void {
    this.args = this.node.getComponent(PopupInfo)?.args;
  }
  onStartAfter(): void {}
  /** Both run when the view has come to rest. */
  onDisplay(): void {}
  onShow(): void {}
  /** Runs when closing begins, and `finalize` just before the view is gone. */
  onHide(): void {}
  finalize(): void {}

  onLoad(): void {
    // it is drawn once before it starts
    this.#fill();
    const close = this.getC('btnClose');
    if (close) this.onClick(close, this.closeSelf);
    super.onLoad();
  }
  start(): void {
    this.onStartBefore();
    super.start();
    this.onStartAfter();
    this.onAdapterUI();
  }
  end(): void {
    super.end();
    loop.events.offReceiver(this);
  }

  /** A view's prefab is drawn for the design's size and stands whole in every window, also when that changes. */
  onAdapterUI(): void {
    this.#fill();
    loop.events.on('resize', this.#fill, this);
  }
  #fill(): void {
    this.node.setSize(screen.width, screen.height);
  }

  closeSelf(): void {
    const row = this.isValid && this.node.getComponent(PopupInfo)?.uiData;
    if (row) qel.PopupLemb.closeView(row);
  }
  hide(): void {
    this.closeSelf();
  }
}

export interface PanelRow {
  name: string;
  bundleName: string;
  path: string;
  /** The script on the panel's root, where it differs from `name`. */
  componentName?: string;
}

interface Panel {
  pnlNode: Node;
  pnlComp: { initPnl?(arg: unknown): void } | null;
}

/** A view with panels that load when they are first needed. */
export class BasePopupView<Args = unknown> extends BasePopup<Args> {
  #panels = new Map<string, Panel>();
  #loading = new Set<string>();

  showPnl(row: PanelRow, arg: unknown = null): void {
    const { name, bundleName, path, componentName = name } = row;
    const panel = this.#panels.get(name);
    if (panel) {
      panel.pnlNode.active = true;
      panel.pnlComp?.initPnl?.(arg);
      return;
    }
    if (this.#loading.has(name)) return Log.pWarn(`MarketView >>>>> ${name} 正在加载, 请勿重复操作! `);
    this.#loading.add(name);
    const place = (pnlNode: Node) => {
      this.#loading.delete(name);
      (this.getC('pnlLayer') ?? this.node).addChild(pnlNode);
      pnlNode.position = { x: 0, y: 0 };
      const pnlComp = pnlNode.getComponent(componentName) as Panel['pnlComp'];
      this.#panels.set(name, { pnlNode, pnlComp });
      pnlComp?.initPnl?.(arg);
    };
    Loader2DUtils.loadPrefabSucCallbackNode(bundleName, path, place, this);
  }
  closePnl({ name }: PanelRow): void {
    const panel = this.#panels.get(name);
    if (panel) panel.pnlNode.active = false;
  }
}
