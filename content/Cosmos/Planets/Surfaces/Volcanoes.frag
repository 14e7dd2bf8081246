// Black glass with volcanoes. Each has covered its surroundings with a ring of accentColour, and glows in airColour.
#include "Planets/Surfaces/Planet.glsl"
#include "Planets/Surfaces/Spots.glsl"

Surface surfaceAt(Place place)
{
    Grain grain = grainAt(place.at * 4.2, place.sun);
    Surface s = surfaceOf(mix(lowColour, highColour, smoothstep(0.35, 0.70, place.wide.r * 0.5 + place.fine.r * 0.5)) * (0.5 + grain.tiny.r));
    s.relief = 2.0 * grain.slope;
    s.gloss = 1.3;
    vec2 grid = place.at * 3.6 + (place.fine.rb - 0.5) * 0.20;
    for (int i = 0; i < 2; i++)
    {
        Spot volcano = spotAt(grid, 0.10, 0.30);
        float far = length(volcano.way), exists = step(0.30, volcano.own);
        float ash = exists * smoothstep(1.05, 0.45, far + 0.5 * (grain.tiny.g - 0.5)) * smoothstep(0.12, 0.50, far) * (0.35 + 0.7 * grain.tiny.r);
        s.ground = mix(s.ground, accentColour, sat(ash));
        s.gloss *= 1.0 - sat(ash);
        s.own += airColour * exists * (2.6 * smoothstep(0.20, 0.04, far) + 0.25 * smoothstep(0.45, 0.10, far));
        grid = nextGrid * grid + 5.3;
    }

    return s;
}
