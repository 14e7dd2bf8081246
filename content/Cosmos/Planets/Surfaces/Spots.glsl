// Round things that are scattered over the ground, such as craters and storms.
struct Spot
{
    vec2 way;     // from its middle, in radii
    float radius; // in cells
    float own;    // a random number from 0 to 1 that belongs to this spot
};

const mat2 nextGrid = mat2(1.5, 1.1, -1.1, 1.5); // Turns and scales a grid, for more and smaller spots.

// Each cell of the grid has one spot, somewhere near its middle.
Spot spotAt(vec2 grid, float smallest, float largest)
{
    vec2 cell = floor(grid);
    float own = hash(cell), radius = mix(smallest, largest, fract(own * 57.0));
    return Spot((fract(grid) - 0.5 - 0.38 * (vec2(fract(own * 91.0), fract(own * 37.0)) - 0.5)) / radius, radius, own);
}
