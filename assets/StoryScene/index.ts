// the scenes of the story come here
export {};
