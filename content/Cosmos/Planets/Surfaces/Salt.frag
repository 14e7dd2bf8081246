// A sea that dries up. Around it lie pools of brine in many colours, divided by crusts of salt. accentColour: the saltiest pools.
#include "Planets/Surfaces/Planet.glsl"

Surface surfaceAt(Place place)
{
    Grain grain = grainAt(place.at * 4.2, place.sun);
    float height = place.wide.r * 0.70 + place.fine.r * 0.30 + 0.03 - 0.11 * extra, pools = smoothstep(0.47, 0.49, height), level = height * 13.0;
    float depth = 1.0 - abs(fract(level) - 0.5) * 2.0, kind = hash(vec2(floor(level), floor(place.wide.b * 4.0)));
    vec3 brine = mix(highColour, kind > 0.55 ? accentColour : lowColour * 1.6, smoothstep(0.15, 0.75, depth));
    vec3 sea = mix(lowColour * 0.55, highColour, smoothstep(0.34, 0.49, height));
    float salt = pools * max(smoothstep(0.42, 0.20, depth + 0.25 * (grain.tiny.g - 0.5)), smoothstep(0.60, 0.64, height));
    Surface s = surfaceOf(mix(mix(sea, brine, pools), vec3(0.74, 0.71, 0.66) * (0.70 + 0.5 * grain.tiny.r), salt));
    s.relief = salt * 2.0 * grain.slope;
    s.gloss = 1.0 - salt;
    s.soil = 0.3 + 0.7 * pools;
    addClouds(s, place, skyAt(place), -0.14);
    return s;
}
