// Old lava in long folds, with young lava between some of them. accentColour: the young lava.
#include "Planets/Surfaces/Planet.glsl"

const vec2 across = normalize(vec2(0.45, 0.89));

Surface surfaceAt(Place place)
{
    Grain grain = grainAt(place.at * 4.2, place.sun);
    float fold = dot(place.at, across) * 62.0 + (place.wide.r - 0.5) * 34.0 + (place.fine.r - 0.5) * 9.0;
    float crest = 0.5 + 0.5 * sin(fold), rough = smoothstep(0.32, 0.55, place.wide.b * 0.5 + place.fine.b * 0.5);
    float lava = smoothstep(0.16, 0.0, crest) * smoothstep(0.52, 0.72, place.fine.g * 0.6 + place.wide.g * 0.5);
    Surface s = surfaceOf(mix(lowColour, highColour, mix(0.5, crest, 0.5 + 0.5 * rough)) * (0.60 + 0.75 * grain.tiny.r));
    s.own = accentColour * lava * (1.4 + 1.6 * lava);
    s.relief = rough * cos(fold) * dot(across, place.sun) * 0.7 + 3.0 * grain.slope;
    s.gloss = 0.1;
    return s;
}
