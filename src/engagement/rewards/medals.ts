/*
 * Maps each tier name to its medal picture, for views to look up.
 */
import blue from '#/assets/images/Blue.png';
import gold from '#/assets/images/Gold.png';
import platinum from '#/assets/images/Platinium.png';
import silver from '#/assets/images/Silver.png';

export const medals = { Blue: blue, Silver: silver, Gold: gold, Platinum: platinum };
