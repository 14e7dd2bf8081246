// High plains, cut by branching canyons with steps in their walls. accentColour: the bottoms.
#include "Planets/Surfaces/Planet.glsl"

float depthAt(vec2 at) { return smoothstep(0.44, 0.84, noiseAt(at).g) * 0.85 + smoothstep(0.62, 0.90, noiseAt(at * 2.7).g) * 0.45; }

Surface surfaceAt(Place place)
{
    Grain grain = grainAt(place.at * 4.2, place.sun);
    vec2 at = place.at * 1.25 + (place.wide.rb - 0.5) * 0.25;
    float depth = depthAt(at), steps = floor(depth * 6.0 + 0.5 * place.fine.r) / 6.0;
    Surface s = surfaceOf(mix(highColour, lowColour, sat(steps * 1.1 + 1.6 * (0.5 - place.wide.b))) * (0.68 + 0.55 * grain.tiny.r));
    s.ground = mix(s.ground, accentColour, smoothstep(0.72, 0.95, depth));
    s.relief = 2.6 * (depthAt(at + place.sun * 0.012) - depth) + 2.2 * grain.slope;
    return s;
}
