// the screens' scripts come with their prefabs; whoever opens a screen still asks for this bundle first
export {};
