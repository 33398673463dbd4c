/** The server's identifier for an area of the map that no place stands for. */
export const UNNAMED_MAP_AREA = 'custom_polygon';
