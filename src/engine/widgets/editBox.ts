import { Component, settings } from '../component.ts';
import { Label } from '../display/label.ts';
import { loop } from '../loop.ts';
import { Node } from '../node.ts';
import { screen } from '../screen.ts';
import { touch } from '../touch.ts';

/** No box has room for more signs, and to lay out a pasted save takes seconds. */
const mostShown = 1000;

/**
 * A line, or with `multiline` a field, of text that the player writes with the device's own keyboard. Its node emits
 * "text-changed" with the text, "editing-return" and "editing-did-ended".
 */
export class EditBox extends Component {
  static settings = settings({ label: 'node' }, 'placeholder', 'maxLength', 'multiline', 'text');

  /** Shows the text while nobody writes; without one the first label inside, or a new one. */
  label: Node | null = null;
  maxLength = Number.POSITIVE_INFINITY;
  multiline = false;
  #placeholder = '';
  #text = '';
  #field: HTMLInputElement | HTMLTextAreaElement | null = null;

  get text(): string {
    return this.#text;
  }
  set text(text: string) {
    this.#text = text.slice(0, this.maxLength);
    if (this.#field && this.#field.value !== this.#text) this.#field.value = this.#text;
    this.#show();
  }
  get placeholder(): string {
    return this.#placeholder;
  }
  set placeholder(text: string) {
    this.#placeholder = text;
    this.#show();
  }

  onLoad(): void {
    this.label ??= this.node.getComponentInChildren(Label)?.node ?? this.#makeLabel();
    this.#show();
  }
  onEnable(): void {
    this.node.on('touch-end', this.edit, this);
    loop.events.on('resize', this.#place, this);
  }
  onDisable(): void {
    this.node.offReceiver(this);
    loop.events.offReceiver(this);
    this.#field?.blur();
  }

  /** As if the player wrote the text and pressed return. */
  type(text: string): void {
    this.#typed(text);
    this.#return();
  }

  /** Opens the keyboard; in a browser only within a tap. */
  edit(): void {
    if (!touch.element || this.#field) return;
    const field = document.createElement(this.multiline ? 'textarea' : 'input');
    this.#field = field;
    field.value = this.#text;
    field.placeholder = this.#placeholder;
    if (Number.isFinite(this.maxLength)) field.maxLength = this.maxLength;
    field.addEventListener('input', () => this.#typed(field.value));
    field.addEventListener('keydown', event => {
      // the game's own keys sleep meanwhile
      event.stopPropagation();
      const { key, isComposing, keyCode } = event as KeyboardEvent;
      // the return that picks a Chinese word is the keyboard's own; Safari tells it by the code alone
      if (key === 'Enter' && !isComposing && keyCode !== 229 && !this.multiline) this.#return();
    });
    field.addEventListener('blur', () => this.#close());
    touch.element.parentElement!.append(field);
    this.#place();
    this.#show();
    field.focus();
  }

  #typed(text: string): void {
    this.text = text;
    this.node.emit('text-changed', this.#text, this);
  }
  #return(): void {
    this.node.emit('editing-return', this);
    if (this.#field) this.#field.blur();
    else this.node.emit('editing-did-ended', this);
  }
  #close(): void {
    const field = this.#field;
    this.#field = null;
    field?.remove();
    this.#show();
    this.node.emit('editing-did-ended', this);
  }

  #show(): void {
    const label = this.label?.getComponent(Label);
    if (!label) return;
    label.text = this.#text.slice(0, mostShown) || this.#placeholder;
    label.node.opacity = this.#field ? 0 : this.#text ? 255 : 130;
  }

  /** Right over the node, in the label's own look. */
  #place(): void {
    if (!this.#field) return;
    const { x, y, width, height } = this.node.worldBox;
    const label = this.label!.getComponent(Label)!;
    const { scale } = screen;
    Object.assign(this.#field.style, {
      position: 'absolute',
      left: `${screen.left + x * scale}px`,
      top: `${screen.top + (screen.height - y - height) * scale}px`,
      width: `${width * scale}px`,
      height: `${height * scale}px`,
      boxSizing: 'border-box',
      padding: this.multiline ? '0.3em' : '0 0.3em',
      border: 'none',
      outline: 'none',
      resize: 'none',
      background: 'transparent',
      color: `#${label.color.toString(16).padStart(6, '0')}`,
      font: `${label.bold ? 'bold ' : ''}${label.size * scale}px system-ui, sans-serif`,
      textAlign: label.align,
    });
  }

  #makeLabel(): Node {
    const { width, height } = this.node;
    const node = new Node('text');
    node.setSize(width - 20, height);
    node.color = 0x602400;
    node.addComponent(Label, { align: 'left', overflow: 'clip', wrap: this.multiline });
    return this.node.addChild(node);
  }
}
