// figures that tables name come here
export {};
