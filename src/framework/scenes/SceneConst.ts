export interface ScenePlotRow {
  name: string;
  bundle: string;
  /** The folder with the pictures of its buttons. */
  iconInfo: { bundle: string; path: string };
  relyBundleList?: string[];
  /** False: it has no back button. */
  isShwoBack?: boolean;
}

const plot = (name: string, bundle: string, path: string): ScenePlotRow => ({
  name,
  bundle,
  iconInfo: { bundle: 'AllView', path: `AllPlotRes/${path}/` },
});

/** The scenes that tell a part of the story. */
export const ScenePlotConst = {
  StoryPlot1: { ...plot('StoryPlot1', 'StoryScene', 'Plot101/Image/Texture'), isShwoBack: false },
  // only a name: it has no scene
  StoryPlot2: { ...plot('StoryPlot2', 'AllView', 'Plot101/Image/Texture'), isShwoBack: false },
  StoryPlot201: plot('StoryPlot201', 'AllView', 'Plot201/Texture'),
  StoryPlot202: plot('StoryPlot202', 'AllView', 'Plot202/Texture/Image'),
};

export const SceneEvent = { SceneLoad: 'SceneLoad' } as const;

declare global {
  interface GameEvents {
    /** A new scene runs, with its layers; no view is open yet. */
    SceneLoad: [];
  }
}
