/*
 * Turns JSON descriptions into nodes with components, beneath the node that carries the script.
 * createNodeInfo finds or makes a node by name, and initNodeInfo copies its own values, runs the
 * builders for its component entries and then descends to the children. Most builders are made by
 * small factories around `take`, which copies listed fields and renames some. Descriptions are
 * applied in turn, so a later one can update what an earlier one built.
 */
import {
  BlockInput,
  Button,
  Component,
  type DataAsset,
  Graphics,
  Label,
  Layout,
  Mask,
  Node,
  PageView,
  Particles,
  ProgressBar,
  ScrollView,
  Slider,
  Sprite,
  settings,
  Widget,
} from '#engine';
import { Body, BoxCollider, CircleCollider, type Collider, PolygonCollider } from '#engine/physics';
import { SlotSkeleton, TrackSkeleton } from '#engine/skeleton';
import { ComUtils, Log } from '#framework';

type Entry = Record<string, any>;
/** A node, and an entry for each of its components. Values are written as our components take them. */
export type Description = { Node: Entry & { name: string; children?: Description[] } } & Partial<Record<string, Entry>>;

/** A widget's side that is not aligned. */
const free = 999999;

/** `fields` lists what is copied: "fontSize:size" goes under another name. What our components lack is not listed. */
const take = (target: object, entry: Entry, fields: string): void => {
  for (const field of fields.split(' ')) {
    const [from, to = from] = field.split(':');
    // A field that is absent leaves the present value alone, which is what lets a short
    // description update a node. 0, false and null are copied.
    if (entry[from] !== undefined) Object.assign(target, { [to]: entry[from] });
  }
};

type Builder = (node: Node, entry: Entry, all: Description) => void;
/**
 * With no fields listed, the builder only sees to the component and copies nothing.
 */
const copies =
  (type: new () => Component, fields = ''): Builder =>
  (node, entry) =>
    take(ComUtils.touch(node, type), entry, fields);
/**
 * Looks at the description, not at the node: a Mask entry keeps Graphics away even where a Sprite
 * entry has kept the Mask itself from being built.
 */
const unless =
  (other: string, build: Builder): Builder =>
  (node, entry, all) =>
    all[other] || build(node, entry, all);
const collider =
  (type: new () => Collider, shape: string): Builder =>
  (node, entry, { RigidBody2D }) => {
    const made = ComUtils.touch(node, type);
    // A collider without a body entry is plain and takes only its tag, offset and shape; density,
    // friction and the like are copied only beside a RigidBody2D entry.
    made.plain = !RigidBody2D;
    take(made, entry, `tag offset ${shape}`);
    if (RigidBody2D) take(made, entry, 'density sensor friction restitution');
  };

const layoutFields = {
  row: 'resizeMode:resizes spacingX horizontalDirection:rightToLeft',
  column: 'spacingY verticalDirection:bottomToTop',
  grid: 'paddingTop paddingBottom spacingX spacingY horizontalDirection:rightToLeft verticalDirection:bottomToTop constraint:columns',
};

/** In the order in which they are applied. */
const builders: Record<string, Builder> = {
  Sprite(node, entry) {
    take(ComUtils.touch(node, Sprite), entry, 'sizeMode:fit type:mode');
    // The color belongs to the node here, not to the Sprite.
    take(node, entry, 'color');
  },
  Label: copies(
    Label,
    'color string:text verticalAlign horizontalAlign:align fontSize:size lineHeight overflow isWrap:wrap isBold:bold',
  ),
  LabelOutline: copies(Label, 'color:outline width:outlineWidth'),
  Button: copies(Button, 'zoomScale:zoom isButton:interactable'),
  Layout(node, entry) {
    // Only a layout that was on the node before and is enabled takes values; its own kind decides
    // which spacing and direction fields apply.
    const layout = node.getComponent(Layout);
    // the description doesn't tell its kind, so a new one arranges nothing
    if (!layout) node.addComponent(Layout, { enabled: false });
    else if (layout.enabled)
      take(layout, entry, `paddingLeft paddingRight affectedByScale:countsScale ${layoutFields[layout.kind]}`);
  },
  Mask: unless('Sprite', copies(Mask, 'type:ellipse inverted')),
  Graphics: unless('Mask', copies(Graphics, 'lineWidth lineJoin:join lineCap:cap fillColor strokeColor:lineColor')),
  ParticleSystem: copies(Particles),
  ScrollView: copies(ScrollView, 'isHorizontal:horizontal isVertical:vertical inertia elastic'),
  // A page view takes its inertia and elastic from the ScrollView entry unless its own entry names
  // them. Without a ScrollView entry it is logged and not built.
  PageView(node, entry, all) {
    if (!all.ScrollView) return Log.error('testJosnInfo PageView needs a ScrollView entry', node.name);
    take(
      ComUtils.touch(node, PageView),
      { ...all.ScrollView, ...entry },
      'pageTurningSpeed:turnSeconds inertia elastic',
    );
  },
  Slider: copies(Slider, 'direction:vertical progress'),
  ProgressBar: copies(ProgressBar, 'mode:vertical totalLength:length progress'),
  Skeleton: copies(TrackSkeleton),
  DragonBones: copies(SlotSkeleton),
  BlockInputEvents: copies(BlockInput),
  RigidBody2D: copies(
    Body,
    'bullet type gravityScale linearDamping angularDamping linearVelocity:velocity angularVelocity fixedRotation awakeOnLoad:awake',
  ),
  BoxCollider2D: collider(BoxCollider, 'size'),
  CircleCollider2D: collider(CircleCollider, 'radius'),
  PolygonCollider2D: collider(PolygonCollider, 'points'),
  Widget(node, entry) {
    const widget = ComUtils.touch(node, Widget);
    // Unlike `take`, this sets all four sides: one that the entry leaves out becomes null, even if
    // it was aligned before.
    for (const side of ['top', 'bottom', 'left', 'right'] as const)
      widget[side] = entry[side] === free ? null : (entry[side] ?? null);
  },
};

/** Builds nodes from descriptions in JSON; those that are there already, by name, are brought up to date. */
export class testJosnInfo extends Component {
  static settings = settings({ jsonInfoArr: 'json' });
  jsonInfoArr: (DataAsset<Description> | null)[] = [];

  onLoad(): void {
    Log.pLog('我现在在编辑器中运行 >>> testJosnInfo');
  }
  start(): void {
    for (const asset of this.jsonInfoArr) if (asset) this.createNodeInfo(this.node, asset.data);
  }

  createNodeInfo(parent: Node, description: Description): void {
    // Only direct children of the parent are searched, and the first match wins. Two siblings
    // described under one name therefore end up as a single node.
    const node = parent.children.find(child => child.name === description.Node.name) ?? new Node();
    this.initNodeInfo(node, description);
    // last, so that its components wake with their settings and children
    if (!node.parent) parent.addChild(node);
  }
  initNodeInfo(node: Node, description: Description): void {
    const { anchor, children = [] } = description.Node;
    take(node, description.Node, 'name active pos:position scale angle with:width height opacity zIndex');
    if (anchor) node.setAnchor(anchor.x, anchor.y);
    // Runs through the builders and not the description, so the order of keys in the JSON doesn't
    // matter, and an entry without a builder is passed over.
    for (const [name, build] of Object.entries(builders)) {
      const entry = description[name];
      if (entry) build(node, entry, description);
    }
    for (const child of children) this.createNodeInfo(node, child);
    // it is named, and stands among the children
    const handle = description.Slider?.handle;
    // Must follow the loop over the children, since a handle that the same description builds
    // doesn't exist before it.
    if (handle) ComUtils.touch(node, Slider).handle = node.find(handle);
  }
}
